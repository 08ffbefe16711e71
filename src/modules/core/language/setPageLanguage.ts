/** On phones the system reads texts aloud in its own language. */
export function setPageLanguage(_language: string) {}
