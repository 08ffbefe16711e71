import {InputV2, SpokenText, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useState} from 'react';
import {useWatch} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {getCurrencySymbol} from '@/modules/core/format/getCurrencySymbol';
import {getSeparators} from '@/modules/core/format/getSeparators';
import {readMoney} from '@/modules/core/format/readMoney';
import {useCurrencyFormatInput} from '@/modules/core/format/useCurrencyFormatInput';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {useStoreCountry} from '@/modules/core/format/useStoreCountry';
import {DecimalInput, type DecimalInputProps} from '@/modules/core/forms/DecimalInput';
import type {SaleFormState} from './useSaleForm';

/** A discount, typed as a percentage or in money; either one sets the other. */
export function DiscountInput({form}: {form: SaleFormState}) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {country} = useStoreCountry();
  const {formatCurrency} = useFormatCurrency();
  const {amount, calculateDiscountFromPercentage, calculatePercentageFromDiscount} = form;
  const [percentage, discount] = useWatch({control: form.control, name: ['discountPercentage', 'discountAmount']});
  const isDisabled = !(amount > 0);

  return (
    <View style={style.container}>
      <Typography variant="s" fontWeight="800">
        {t('discount')}
      </Typography>
      <View style={style.row}>
        <PercentageInput
          accessibilityLabel={`${t('discount')} %`}
          value={percentage}
          onChange={calculateDiscountFromPercentage}
          disabled={isDisabled}
          containerStyle={style.field}
          testID="discount-percentage-input"
        />
        <Typography variant="l" fontWeight="800">
          =
        </Typography>
        <DecimalInput
          accessibilityLabel={`${t('discount')} ${getCurrencySymbol(country)}`}
          placeholder={formatCurrency(0)}
          numberOfDecimals={2}
          allowNegative={false}
          value={discount}
          onChange={calculatePercentageFromDiscount}
          disabled={isDisabled}
          containerStyle={style.field}
          testID="discount-amount-input"
        />
      </View>
      {!isDisabled && Number(discount) > amount && (
        <SpokenText variant="s" color={style.error.color}>
          {t('validations.discountExceedsTotal')}
        </SpokenText>
      )}
    </View>
  );
}

type PercentageInputProps = Pick<
  DecimalInputProps,
  'accessibilityLabel' | 'value' | 'onChange' | 'disabled' | 'containerStyle' | 'testID'
>;

function PercentageInput({value = NaN, onChange, ...inputProps}: PercentageInputProps) {
  const {country} = useStoreCountry();
  const [isFocused, setIsFocused] = useState(false);
  const input = useCurrencyFormatInput({
    value,
    externalValue: value,
    showCurrency: false,
    allowNegative: false,
    onChange: (text) => onChange(text === undefined ? undefined : Number(text)),
  });

  const type = (text: string) => {
    // Up to 100 there are no thousands, so either mark stands before the decimals.
    const percentage = text.replaceAll('%', '').replace(/[.,]/, getSeparators(country.locale).decimal);
    if (Number(readMoney(percentage, {locale: country.locale})) <= 100) input.onChange(percentage);
  };

  return (
    <InputV2
      {...inputProps}
      placeholder="0%"
      value={input.formattedValue + (!isFocused && input.formattedValue ? '%' : '')}
      keyboardType="decimal-pad"
      returnKeyType="done"
      clearTextOnFocus={false}
      selectTextOnFocus
      onChangeText={type}
      onFocus={() => {
        setIsFocused(true);
        input.onFocus();
      }}
      onBlur={() => {
        setIsFocused(false);
        input.onBlur();
      }}
    />
  );
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    container: {gap: spacing.xs},
    row: {flexDirection: 'row', alignItems: 'center', gap: spacing.s},
    field: {flex: 1},
    error: {color: colors.semantic.danger.danger_500},
  });
