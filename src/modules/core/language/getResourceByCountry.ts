/** The language of the texts for the locale of a country. */
export const getResourceByCountry = (locale: string | undefined) => (locale === 'pt-BR' ? 'pt' : 'es');
