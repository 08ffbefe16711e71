import {DrawerCountryList, InputPhone} from 'native-ui-kit';
import {useState, type ComponentProps} from 'react';
import {useTranslation} from 'react-i18next';
import type {CountryData} from '@/data/countries/countryData';
import {hasTooManyDigits, splitPhone} from '@/modules/core/country/phoneNumbers';
import {sortCountriesByOrder} from '@/modules/core/country/sortCountriesByOrder';
import {useCountriesData} from '@/modules/core/country/useCountriesData';

interface PhoneFieldProps extends Omit<ComponentProps<typeof InputPhone>, 'countries' | 'onPressButton'> {
  onChangeText: (phone: string) => void;
  onSelectCountry: (country: CountryData) => void;
}

/** A phone number and the country whose dial code it has, which a pasted number may bring along. */
export function PhoneField({onChangeText, onSelectCountry, ...inputProps}: PhoneFieldProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'employees.form'});
  const countries = sortCountriesByOrder([...useCountriesData()]);
  const [isDrawerOpen, setIsDrawerOpen] = useState(false);

  const ownCode = countries.find(({id}) => id === inputProps.selectedCountry)?.code;
  // Only a hint, as some numbers bring an extension.
  const hint = hasTooManyDigits(ownCode, inputProps.value ?? '') ? t('phoneTooLong') : undefined;

  const changePhone = (text: string) => {
    const {phoneCode, numberPhone} = splitPhone(text, ownCode);
    // Two countries share "+1", and the chosen one may be either.
    const foreign = phoneCode === ownCode ? undefined : countries.find(({code}) => code === phoneCode);
    if (foreign) onSelectCountry(foreign);
    onChangeText(numberPhone);
  };

  return (
    <>
      <InputPhone
        required
        clearTextOnFocus={false}
        testID="phone-input"
        {...inputProps}
        error={inputProps.error ?? hint}
        countries={countries}
        onChangeText={changePhone}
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
