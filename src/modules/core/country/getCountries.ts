import {COUNTRIES_V2_BY_ENV} from '@/modules/core/config/constants';
import {COUNTRIES_V2, type Country} from '@/modules/core/tables/countries';
import {remoteConfig} from '@/platform/remoteConfig';

function readRemoteCountries(): Country[] {
  try {
    const countries = JSON.parse(remoteConfig.getText(COUNTRIES_V2_BY_ENV) || '[]');
    return Array.isArray(countries) ? countries : [];
  } catch {
    return [];
  }
}

const isEnabled = (country: Country | null) => country?.enable === true;

/** The countries that the app offers. A remote table that leaves none is ignored, or nobody could sign in. */
export function getCountries(): Country[] {
  const remoteCountries = readRemoteCountries().filter(isEnabled);
  return remoteCountries.length > 0 ? remoteCountries : structuredCloneOf(COUNTRIES_V2.filter(isEnabled));
}

const structuredCloneOf = (countries: readonly Country[]): Country[] => JSON.parse(JSON.stringify(countries));
