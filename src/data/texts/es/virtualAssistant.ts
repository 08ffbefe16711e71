/**
 * Holds a single Spanish title, which reads "business plan".
 */
export const virtualAssistant = {
  title: 'Plan de negocio',
};
