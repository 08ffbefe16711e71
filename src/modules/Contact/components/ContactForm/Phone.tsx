import type {CountryData} from '@/data/countries/countryData';
import {documentTypesMap} from '@/data/documents/documents';
import {useContactTexts} from '@/modules/Contact/hooks/useContactTexts';
import {useCountriesData} from '@/modules/core/country/useCountriesData';
import {PhoneField} from '@/modules/core/forms/PhoneField';
import {useController} from '@/modules/core/forms/useController';
import type {ContactFormState} from './useContactForm';

interface PhoneProps {
  control: ContactFormState['control'];
  contactTypeId: number;
}

/** The phone and its country, which also says what documents there are. */
export function Phone({control, contactTypeId}: PhoneProps) {
  const {t} = useContactTexts(contactTypeId);
  const {field: phone, fieldState: phoneState} = useController({control, name: 'phone'});
  const {field: country} = useController({control, name: 'countryId'});
  const {field: documentType} = useController({control, name: 'documentTypeId'});
  const isOffered = useCountriesData().some(({id}) => id === country.value);

  const chooseCountry = ({id}: CountryData) => {
    country.onChange(id);
    const isKnownThere = documentTypesMap.get(id)?.some((type) => type.id === documentType.value);
    if (!isKnownThere) documentType.onChange(undefined);
  };

  return (
    <PhoneField
      label={t('contactForm.phone')}
      selectedCountry={isOffered ? country.value : undefined}
      autoComplete="off"
      value={phone.value}
      error={phoneState.error?.message}
      onChangeText={phone.onChange}
      onBlur={phone.onBlur}
      onSelectCountry={chooseCountry}
    />
  );
}
