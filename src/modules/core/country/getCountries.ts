import {COUNTRIES_V2_BY_ENV} from '@/modules/core/config/constants';
import {COUNTRIES_V2, type Country} from '@/modules/core/tables/countries';
import {remoteConfig} from '@/platform/remoteConfig';

const isEnabled = (country: Country | null) => country?.enable === true;

function readCountryTable(text: string): Country[] {
  try {
    const countries = JSON.parse(text);
    // Without a country on offer nobody could sign in.
    if (Array.isArray(countries) && countries.some(isEnabled)) return countries.filter(Boolean);
  } catch {}
  return COUNTRIES_V2;
}

let lastRead = {text: '', countries: COUNTRIES_V2};

/** Every country that the app knows. The remote table, if it is usable, stands in for the built-in one. */
export function getCountryTable(): readonly Country[] {
  const text = remoteConfig.getText(COUNTRIES_V2_BY_ENV);
  if (text !== lastRead.text) lastRead = {text, countries: readCountryTable(text)};
  return lastRead.countries;
}

/** The countries that the app offers, as copies that the caller may change. */
export const getCountries = (): Country[] =>
  getCountryTable()
    .filter(isEnabled)
    .map((country) => ({...country}));
