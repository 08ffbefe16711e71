import {COUNTRIES_V2} from '@/modules/core/tables/countries';

export const readLanguage = (locale = '') => (locale.startsWith('pt') ? 'pt' : 'es');

/** The language that the app speaks in a country. */
export const getLanguage = (countryId: number | null) =>
  readLanguage(COUNTRIES_V2.find(({id}) => id === countryId)?.locale);
