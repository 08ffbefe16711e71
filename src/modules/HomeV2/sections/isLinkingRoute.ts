/** Whether a text of the layout is a link that the platform opens. */
export const isLinkingRoute = (text?: string) => /^(tallimo|https?):\/\//.test(text ?? '');
