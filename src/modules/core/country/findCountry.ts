import {COUNTRIES_V2} from '@/modules/core/tables/countries';
import {getCountryTable} from './getCountries';

/** Finds a country by its id, also one that is no longer offered: its stores still keep their money. */
export function findCountry(id?: number | null) {
  const hasId = (country: {id: number}) => country.id === id;
  return getCountryTable().find(hasId) ?? COUNTRIES_V2.find(hasId);
}
