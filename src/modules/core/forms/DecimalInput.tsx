import {InputV2} from 'native-ui-kit';
import type {InputV2Props} from 'native-ui-kit/fields/InputV2';
import {useCurrencyFormatInput} from '@/modules/core/format/useCurrencyFormatInput';

export interface DecimalInputProps extends Omit<InputV2Props, 'value' | 'onChange' | 'onChangeText'> {
  value?: number;
  /** Gets the number at each key, or nothing where the field is empty. */
  onChange: (value?: number) => void;
  showCurrency?: boolean;
  numberOfDecimals?: number;
  allowNegative?: boolean;
}

/** Money or another number with decimals, written as the store's country does. */
export function DecimalInput({
  value = NaN,
  onChange,
  showCurrency,
  numberOfDecimals,
  allowNegative,
  onFocus,
  onBlur,
  ...inputProps
}: DecimalInputProps) {
  const input = useCurrencyFormatInput({
    value,
    externalValue: value,
    showCurrency,
    numberOfDecimals,
    allowNegative,
    onChange: (text) => onChange(text === undefined ? undefined : Number(text)),
  });

  return (
    <InputV2
      keyboardType="decimal-pad"
      returnKeyType="done"
      clearTextOnFocus={false}
      selectTextOnFocus
      {...inputProps}
      value={input.formattedValue}
      onChangeText={input.onChange}
      onFocus={(event) => {
        input.onFocus();
        onFocus?.(event);
      }}
      onBlur={(event) => {
        input.onBlur();
        onBlur?.(event);
      }}
    />
  );
}
