import {InputV2, resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {Flag} from 'native-ui-kit/countries/Flag';
import type {InputV2Props} from 'native-ui-kit/fields/InputV2';
import {StyleSheet, View} from 'react-native';
import {CountriesFlagMap} from '@/data/countries/countryFlags';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';

interface InputPhoneProps extends Omit<InputV2Props, 'required'> {
  isRequired?: boolean;
}

/** A phone number of the app's country. */
export function InputPhone({isRequired, ...inputProps}: InputPhoneProps) {
  const {country} = useGlobalContext();
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <InputV2
      keyboardType="number-pad"
      autoComplete="tel"
      clearTextOnFocus={false}
      {...inputProps}
      required={isRequired}
      prefixComponent={
        <View style={style.country}>
          <Flag flag={CountriesFlagMap[country.id ?? 0]} size={24} />
        </View>
      }
    />
  );
}

const createStyles = ({colors}: TallimoTheme) =>
  StyleSheet.create({
    country: {
      width: resPx(56),
      height: '100%',
      alignItems: 'center',
      justifyContent: 'center',
      borderRightWidth: 2,
      borderColor: colors.neutrals.gray_500,
    },
  });
