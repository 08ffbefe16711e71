import {DrawerCountryList, InputPhone} from 'native-ui-kit';
import {useState} from 'react';
import {useController} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import type {CountryData} from '@/data/countries/countryData';
import {documentTypesMap} from '@/data/documents/documents';
import {useContactTexts} from '@/modules/Contact/hooks/useContactTexts';
import {sortCountriesByOrder} from '@/modules/core/country/sortCountriesByOrder';
import {useCountriesData} from '@/modules/core/country/useCountriesData';
import type {ContactFormState} from './useContactForm';

interface PhoneProps {
  control: ContactFormState['control'];
  contactTypeId: number;
}

/** The phone and its country, which also says what documents there are. */
export function Phone({control, contactTypeId}: PhoneProps) {
  const {t} = useContactTexts(contactTypeId);
  const {t: tForm} = useTranslation('translation', {keyPrefix: 'employees.form'});
  const {field: phone, fieldState: phoneState} = useController({control, name: 'phone'});
  const {field: country} = useController({control, name: 'countryId'});
  const {field: documentType} = useController({control, name: 'documentTypeId'});
  const countries = sortCountriesByOrder([...useCountriesData()]);
  const [isDrawerOpen, setIsDrawerOpen] = useState(false);
  const isOffered = countries.some(({id}) => id === country.value);

  const chooseCountry = ({id}: CountryData) => {
    country.onChange(id);
    const isKnownThere = documentTypesMap.get(id)?.some((type) => type.id === documentType.value);
    if (!isKnownThere) documentType.onChange(undefined);
    setIsDrawerOpen(false);
  };

  return (
    <>
      <InputPhone
        required
        label={t('contactForm.phone')}
        countries={countries}
        selectedCountry={isOffered ? country.value : undefined}
        clearTextOnFocus={false}
        autoComplete="off"
        value={phone.value}
        error={phoneState.error?.message}
        onChangeText={phone.onChange}
        onBlur={phone.onBlur}
        onPressButton={() => setIsDrawerOpen(true)}
        testID="phone-input"
      />
      <DrawerCountryList
        isVisible={isDrawerOpen}
        title={tForm('selectCountry')}
        countries={countries}
        onSelectCountry={chooseCountry}
        onClose={() => setIsDrawerOpen(false)}
      />
    </>
  );
}
