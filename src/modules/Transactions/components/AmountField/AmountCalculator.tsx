import {Calculator, useCalculator, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {decimalText} from 'native-ui-kit/money/decimalText';
import {useState, type ComponentProps} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';
import {getSeparators} from '@/modules/core/format/getSeparators';
import {LARGEST_AMOUNT} from '@/modules/core/format/moneyLimits';
import {roundMoney} from '@/modules/core/format/roundMoney';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {useStoreCountry} from '@/modules/core/format/useStoreCountry';

export interface AmountCalculatorProps extends Pick<ComponentProps<typeof Calculator>, 'ref'> {
  label: string;
  resultLabel: string;
  value?: number;
  onChange: (value: number) => void;
  /** The keypad was closed. */
  onBlur?: () => void;
  /** What a recorded transaction had; it comes back when the keypad is left at zero. */
  defaultValue?: number;
  error?: {message?: string};
}

/** An amount of money that is typed on a calculator. */
export function AmountCalculator({
  ref,
  label,
  resultLabel,
  value = 0,
  onChange,
  onBlur,
  defaultValue = 0,
  error,
}: AmountCalculatorProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions.validations'});
  const {formatCurrency} = useFormatCurrency();
  const {country} = useStoreCountry();
  const {decimal, thousand} = getSeparators(country.locale);
  const isTooHigh = value > LARGEST_AMOUNT;
  const {color} = useThemedStyleAdapter(createStyles, {hasError: isTooHigh || Boolean(error)}).style.text;

  const writeAmount = (amount: number) => decimalText(roundMoney(amount)).replace('.', decimal);

  /** What the text on the keypad comes to. */
  const [typedAmount, setTypedAmount] = useState(value);
  const {numberText, methods, startFrom} = useCalculator({
    prevNumber: writeAmount(value),
    decimalSeparator: decimal,
    thousandSeparator: thousand,
    // Venezuela's money has none here, but is dollars, so that a kilo costs no thousands.
    hasCents: country.decimals || country.currency === 'USD',
    handleValueChange(result) {
      const amount = roundMoney(result) || defaultValue;
      setTypedAmount(roundMoney(result));
      // Opening and closing the keypad changes nothing, also where an old amount has more decimals.
      if (amount !== roundMoney(value)) onChange(amount);
    },
  });

  // A text such as "1500 + 20" stays until the amount is set from elsewhere, which lets those who are typing go on.
  if (methods.startsAnew && !Object.is(value, typedAmount)) {
    setTypedAmount(value);
    startFrom(writeAmount(value));
  }

  return (
    <Calculator
      ref={ref}
      methods={methods}
      numberText={numberText}
      resultText={formatCurrency(value)}
      inputLabel={label}
      labelResult={resultLabel}
      infoText={isTooHigh ? t('amountMax') : error?.message}
      inputTextColor={color}
      inputResultColor={color}
      labelResultColor={color}
      inputTextInfoColor={color}
      onClose={onBlur}
    />
  );
}

const createStyles = ({colors, hasError}: TallimoTheme & {hasError: boolean}) =>
  StyleSheet.create({
    text: {color: hasError ? colors.semantic.danger.danger_500 : colors.secondary.secondary_700},
  });
