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
import type {SaleFormState} from './useSaleForm';

/** A discount, typed as a percentage or in money; either one sets the other. */
export function DiscountInput({form}: {form: SaleFormState}) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {country} = useStoreCountry();
  const {amount, calculateDiscountFromPercentage, calculatePercentageFromDiscount} = form;
  const [percentage, discount] = useWatch({control: form.control, name: ['discountPercentage', 'discountAmount']});
  const isDisabled = !(amount > 0);

  return (
    <View style={style.container}>
      <Typography variant="s" fontWeight="800">
        {t('discount')}
      </Typography>
      <View style={style.row}>
        <DiscountField
          label={`${t('discount')} %`}
          value={percentage}
          onChange={calculateDiscountFromPercentage}
          isPercentage
          isDisabled={isDisabled}
          testID="discount-percentage-input"
        />
        <Typography variant="l" fontWeight="800">
          =
        </Typography>
        <DiscountField
          label={`${t('discount')} ${getCurrencySymbol(country)}`}
          value={discount}
          onChange={calculatePercentageFromDiscount}
          isDisabled={isDisabled}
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

interface DiscountFieldProps {
  label: string;
  value?: number;
  onChange: (value?: number) => void;
  isPercentage?: boolean;
  isDisabled: boolean;
  testID: string;
}

function DiscountField({label, value = NaN, onChange, isPercentage = false, isDisabled, testID}: DiscountFieldProps) {
  const {style} = useThemedStyleAdapter(createStyles);
  const {formatCurrency} = useFormatCurrency();
  const {country} = useStoreCountry();
  const [isFocused, setIsFocused] = useState(false);
  const input = useCurrencyFormatInput({
    value,
    externalValue: value,
    showCurrency: !isPercentage,
    numberOfDecimals: isPercentage ? 4 : 2,
    allowNegative: false,
    onChange: (text) => onChange(text === undefined ? undefined : Number(text)),
  });

  const typePercentage = (text: string) => {
    // Up to 100 there are no thousands, so either mark stands before the decimals.
    const percentage = text.replaceAll('%', '').replace(/[.,]/, getSeparators(country.locale).decimal);
    if (Number(readMoney(percentage, {locale: country.locale})) <= 100) input.onChange(percentage);
  };

  const unit = isPercentage && !isFocused && input.formattedValue ? '%' : '';

  return (
    <InputV2
      accessibilityLabel={label}
      placeholder={isPercentage ? '0%' : formatCurrency(0)}
      value={input.formattedValue + unit}
      disabled={isDisabled}
      keyboardType="decimal-pad"
      returnKeyType="done"
      clearTextOnFocus={false}
      selectTextOnFocus
      onChangeText={isPercentage ? typePercentage : input.onChange}
      onFocus={() => {
        setIsFocused(true);
        input.onFocus();
      }}
      onBlur={() => {
        setIsFocused(false);
        input.onBlur();
      }}
      containerStyle={style.field}
      testID={testID}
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
