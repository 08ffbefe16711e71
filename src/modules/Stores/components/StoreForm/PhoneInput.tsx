import {useTranslation} from 'react-i18next';
import {useSplitIO} from '@/modules/core/featureFlags/useSplitIO';
import {PhoneField} from '@/modules/core/forms/PhoneField';
import {useController} from '@/modules/core/forms/useController';
import type {StoreFormState} from './useStoreForm';

export function PhoneInput({control}: Pick<StoreFormState, 'control'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'stores'});
  const {clientStateOn: isCountryLocked} = useSplitIO('country_lock_by_split');
  const {field: phone, fieldState: phoneState} = useController({control, name: 'phone'});
  const {field: country, fieldState: countryState} = useController({control, name: 'phoneCountryId'});

  // A store's phone has no country of its own.
  const hint = countryState.isDirty ? t('validation.phoneCodeNotSaved') : undefined;

  return (
    <PhoneField
      label={t('fields.phone')}
      selectedCountry={country.value}
      value={phone.value ?? ''}
      error={phoneState.error?.message ?? countryState.error?.message ?? hint}
      disabled={isCountryLocked}
      onChangeText={phone.onChange}
      onBlur={phone.onBlur}
      onSelectCountry={({id}) => country.onChange(id)}
    />
  );
}
