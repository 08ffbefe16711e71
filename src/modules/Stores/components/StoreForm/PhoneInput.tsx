import {DrawerCountryList, InputPhone} from 'native-ui-kit';
import {useState} from 'react';
import {useController} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {sortCountriesByOrder} from '@/modules/core/country/sortCountriesByOrder';
import {useCountriesData} from '@/modules/core/country/useCountriesData';
import {useSplitIO} from '@/modules/core/featureFlags/useSplitIO';
import type {StoreFormState} from './useStoreForm';

export function PhoneInput({control}: Pick<StoreFormState, 'control'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'stores.fields'});
  const {t: tForm} = useTranslation('translation', {keyPrefix: 'employees.form'});
  const {clientStateOn: isCountryLocked} = useSplitIO('country_lock_by_split');
  const {field: phone, fieldState: phoneState} = useController({control, name: 'phone'});
  const {field: country, fieldState: countryState} = useController({control, name: 'phoneCountryId'});
  const countries = sortCountriesByOrder([...useCountriesData()]);
  const [isDrawerOpen, setIsDrawerOpen] = useState(false);

  return (
    <>
      <InputPhone
        required
        label={t('phone')}
        countries={countries}
        selectedCountry={country.value}
        clearTextOnFocus={false}
        value={phone.value ?? ''}
        error={phoneState.error?.message ?? countryState.error?.message}
        disabled={isCountryLocked}
        testID="phone-input"
        onChangeText={phone.onChange}
        onBlur={phone.onBlur}
        onPressButton={() => setIsDrawerOpen(true)}
      />
      <DrawerCountryList
        isVisible={isDrawerOpen}
        title={tForm('selectCountry')}
        countries={countries}
        onSelectCountry={({id}) => {
          country.onChange(id);
          setIsDrawerOpen(false);
        }}
        onClose={() => setIsDrawerOpen(false)}
      />
    </>
  );
}
