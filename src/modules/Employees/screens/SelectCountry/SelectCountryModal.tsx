import {CountryList} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useCountriesData} from '@/modules/core/country/useCountriesData';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';

/** Whose dial code an employee's number has. */
export function SelectCountryModal({navigation}: ScreenProps<'selectCountry'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'employees.form'});
  const countries = useCountriesData();
  const {bottom: paddingBottom} = useSafeAreaInsets();

  return (
    <ModalBottomSheet title={t('selectCountry')} allowScroll={false} onClose={navigation.goBack}>
      <CountryList
        countries={countries}
        contentContainerStyle={{paddingBottom}}
        onSelectCountry={({code}) =>
          navigation.navigate('employeeDetail', {selectCountry: code}, {pop: true, merge: true})
        }
      />
    </ModalBottomSheet>
  );
}
