import type {ImageSourcePropType} from 'react-native';
import type {Country} from '@/modules/core/tables/countries';
import {CountriesFlagMap} from './countryFlags';

/** A country as the kit's country button, list and phone input take it. */
export interface CountryData extends Omit<Country, 'flag'> {
  countryCode: number;
  countryName: string;
  flag?: ImageSourcePropType;
}

export const countryToCountriesData = (country: Country): CountryData => ({
  ...country,
  countryCode: country.id,
  countryName: country.name,
  flag: CountriesFlagMap[country.id],
});
