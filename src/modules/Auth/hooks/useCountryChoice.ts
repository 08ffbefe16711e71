import {useCountryDrawerSelection} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import type {CountryData} from '@/data/countries/countryData';
import {getCountries} from '@/modules/core/country/getCountries';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {COUNTRIES} from '@/modules/core/tables/countries';

/** The drawer in which the user makes one of the countries that of the app. */
export function useCountryChoice(countries: CountryData[]) {
  const {t} = useTranslation();
  const {country, setCountry} = useGlobalContext();
  const {countryDrawerVisible, changeDrawerVisibility, changeSelectedCountry} = useCountryDrawerSelection({
    id: COUNTRIES.COLOMBIA,
    ...country,
  });

  return {
    toggleDrawer: changeDrawerVisibility,
    drawer: {
      isVisible: countryDrawerVisible,
      title: t('employees.form.selectCountry'),
      countries,
      onClose: changeDrawerVisibility,
      onSelectCountry(choice: CountryData) {
        const chosen = getCountries().find(({id}) => id === choice.id);
        if (chosen) setCountry(chosen);
        changeSelectedCountry(choice);
      },
    },
  };
}
