import {Calculator, useCalculator, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {decimalText} from 'native-ui-kit/money/decimalText';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';
import {LARGEST_AMOUNT} from '@/modules/core/format/moneyLimits';
import {roundMoney} from '@/modules/core/format/roundMoney';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';

export interface AmountCalculatorProps {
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
export function AmountCalculator({value = 0, onChange, ...props}: AmountCalculatorProps) {
  const [known, setKnown] = useState({value, change: 0});
  // The keypad keeps what was typed, such as "1500 + 20", until the amount is set from elsewhere.
  if (!Object.is(value, known.value)) setKnown({value, change: known.change + 1});

  const report = (amount: number) => {
    setKnown({...known, value: amount});
    onChange(amount);
  };

  return <Keypad key={known.change} {...props} value={value} onChange={report} />;
}

function Keypad({
  label,
  resultLabel,
  value,
  onChange,
  onBlur,
  defaultValue = 0,
  error,
}: AmountCalculatorProps & {value: number}) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions.validations'});
  const {formatCurrency} = useFormatCurrency();
  const isTooHigh = value > LARGEST_AMOUNT;
  const {color} = useThemedStyleAdapter(createStyles, {hasError: isTooHigh || Boolean(error)}).style.text;

  const {numberText, methods} = useCalculator({
    prevNumber: decimalText(value).replace('.', ','),
    decimalSeparator: ',',
    thousandSeparator: '.',
    handleValueChange(result) {
      const amount = roundMoney(result) || defaultValue;
      // Opening and closing the keypad changes nothing, also where an old amount has more decimals.
      if (amount !== roundMoney(value)) onChange(amount);
    },
  });

  return (
    <Calculator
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
