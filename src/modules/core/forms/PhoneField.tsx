import {DrawerCountryList, InputPhone} from 'native-ui-kit';
import {useState, type ComponentProps} from 'react';
import {useTranslation} from 'react-i18next';
import type {CountryData} from '@/data/countries/countryData';
import {sortCountriesByOrder} from '@/modules/core/country/sortCountriesByOrder';
import {useCountriesData} from '@/modules/core/country/useCountriesData';

interface PhoneFieldProps extends Omit<ComponentProps<typeof InputPhone>, 'countries' | 'onPressButton'> {
  onSelectCountry: (country: CountryData) => void;
}

/** A phone number and the country whose dial code it has. */
export function PhoneField({onSelectCountry, ...inputProps}: PhoneFieldProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'employees.form'});
  const countries = sortCountriesByOrder([...useCountriesData()]);
  const [isDrawerOpen, setIsDrawerOpen] = useState(false);

  return (
    <>
      <InputPhone
        required
        clearTextOnFocus={false}
        testID="phone-input"
        {...inputProps}
        countries={countries}
        onPressButton={() => setIsDrawerOpen(true)}
      />
      <DrawerCountryList
        isVisible={isDrawerOpen}
        title={t('selectCountry')}
        countries={countries}
        onSelectCountry={(country) => {
          onSelectCountry(country);
          setIsDrawerOpen(false);
        }}
        onClose={() => setIsDrawerOpen(false)}
      />
    </>
  );
}
