import {jsonStorage} from '@/modules/core/storage/jsonStorage';
import {STORAGE_KEYS} from '@/modules/core/storage/storageKeys';
import type {Country} from '@/modules/core/tables/countries';
import {device} from '@/platform/device';
import {getCountries} from './getCountries';
import {isInRegion} from './isInRegion';

const readChosenCountry = () => jsonStorage.getItem<Partial<Country>>(STORAGE_KEYS.country).catch(() => null);

/** The country found by the IP address, else the chosen one, else that of the device, else the first. */
export async function findStartCountry(countryByIp?: Country | null): Promise<Partial<Country>> {
  const countries = getCountries();
  const chosen = countryByIp ? null : await readChosenCountry();

  const country =
    countryByIp ??
    (chosen && (countries.find(({id}) => id === chosen.id) ?? chosen)) ??
    countries.find((listed) => isInRegion(listed, device.regionCode())) ??
    countries[0]!;

  return {...country, digits: country.digits ?? [11]};
}
