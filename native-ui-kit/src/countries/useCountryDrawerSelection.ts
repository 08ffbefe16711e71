import {useCallback, useState} from 'react';
import type {CountryData} from './countries';

/** Which country is chosen and whether its drawer is open; choosing one also flips the drawer. */
export function useCountryDrawerSelection(country: {id?: number}) {
  const [countryDrawerVisible, setCountryDrawerVisible] = useState(false);
  const [seletedCountry, setSelectedCountry] = useState(country.id);

  // Screens list both in the dependencies of their effects, so they keep their identity.
  const changeDrawerVisibility = useCallback(() => setCountryDrawerVisible((isVisible) => !isVisible), []);
  const changeSelectedCountry = useCallback(({countryCode}: CountryData) => {
    setSelectedCountry(countryCode);
    setCountryDrawerVisible((isVisible) => !isVisible);
  }, []);

  return {countryDrawerVisible, seletedCountry, changeDrawerVisibility, changeSelectedCountry};
}
