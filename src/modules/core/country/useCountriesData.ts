import {useState} from 'react';
import {countryToCountriesData} from '@/data/countries/countryData';
import {getCountries} from '@/modules/core/country/getCountries';

/** The countries on offer, as the kit's controls take them; the list of a screen stays the same while it is open. */
export function useCountriesData() {
  const [countries] = useState(() => getCountries().map(countryToCountriesData));
  return countries;
}
