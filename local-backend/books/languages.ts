import {COUNTRIES_V2} from '@/modules/core/tables/countries';

/** The language that the app speaks in a country. */
export const getLanguage = (countryId: number | null) =>
  COUNTRIES_V2.find(({id}) => id === countryId)?.locale.startsWith('pt') ? 'pt' : 'es';
