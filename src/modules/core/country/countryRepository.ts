/*
 * Asks a lookup service which country the device's IP address belongs to and matches the answer
 * against the countries on offer.
 */
import {getENV} from '@/modules/core/config/env';
import {ApiConfig} from '@/modules/core/http/ApiConfig';
import type {Country} from '@/modules/core/tables/countries';
import {getCountries} from './getCountries';
import {isInRegion} from './isInRegion';

// An outside service: it gets none of the headers meant for our back ends.
const ipLookup = ApiConfig.create({baseURL: getENV().IP_LOOKUP_URL});

export const countryRepository = {
  async getCountryByIp() {
    const {data} = await ipLookup.get<{country_code?: string; country_name?: string}>('json/');
    // Either the region code or the exact name is enough.
    const isFound = (country: Country) => isInRegion(country, data.country_code) || country.name === data.country_name;
    // Null means that no offered country matched; a failed request rejects instead.
    return getCountries().find(isFound) ?? null;
  },
};

type CountryRepository = typeof countryRepository;

export const getCountryByIp = (repository: CountryRepository) => () => repository.getCountryByIp();
