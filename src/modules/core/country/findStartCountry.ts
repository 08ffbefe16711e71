import type {Country} from '@/modules/core/tables/countries';
import {device} from '@/platform/device';
import {keyValueStorage} from '@/platform/keyValueStorage';
import {getCountries} from './getCountries';

/** Where the country that the user has chosen is kept. */
export const COUNTRY_KEY = '@country';

async function readChosenCountry(): Promise<Partial<Country> | null> {
  try {
    return JSON.parse((await keyValueStorage.getItem(COUNTRY_KEY)) ?? 'null');
  } catch {
    return null;
  }
}

/** The country found by the IP address, else the chosen one, else that of the device, else the first. */
export async function findStartCountry(countryByIp?: Country | null): Promise<Partial<Country>> {
  const countries = getCountries();
  const chosen = countryByIp ? null : await readChosenCountry();

  const country =
    countryByIp ??
    (chosen && (countries.find(({id}) => id === chosen.id) ?? chosen)) ??
    countries.find(({acronym}) => acronym === device.regionCode()) ??
    countries[0]!;

  return {...country, digits: country.digits ?? [11]};
}
