/** Screen readers and the browser's own translation go by it. */
export function setPageLanguage(language: string) {
  document.documentElement.lang = language === 'pt' ? 'pt-BR' : language;
}
