import {InputV2} from 'native-ui-kit';
import type {InputV2Props} from 'native-ui-kit/fields/InputV2';
import type {Control, FieldValues} from 'react-hook-form';
import {formatCurrencyValue} from '@/modules/core/format/formatCurrencyValue';
import {useCurrencyFormatInput} from '@/modules/core/format/useCurrencyFormatInput';
import {useStoreCountry} from '@/modules/core/format/useStoreCountry';
import {useField, type FieldOf} from '@/modules/core/forms/useField';

interface DecimalFieldProps extends Pick<
  InputV2Props,
  'label' | 'placeholder' | 'required' | 'disabled' | 'accessibilityLabel' | 'testID'
> {
  showCurrency?: boolean;
  numberOfDecimals?: number;
  /** Stands in place of the form's own message. */
  errorMessage?: string;
  /** The user is done here; the value is absent where the field is empty. */
  onLeave?: (value?: number) => void;
}

/** A number of the inventory's forms. Each has its usual field and texts, which a form can replace. */
export interface NumberInputProps<Values extends FieldValues, Output> extends Pick<
  DecimalFieldProps,
  'label' | 'placeholder' | 'required' | 'errorMessage' | 'testID'
> {
  control: Control<Values, unknown, Output>;
  fieldName?: FieldOf<number | undefined, Values, Output>['name'];
}

/** A price, a cost or a stock in a form, written as the store's country does. */
export function DecimalField<Values extends FieldValues, Output>({
  control,
  name,
  showCurrency = true,
  numberOfDecimals,
  errorMessage,
  onLeave,
  ...inputProps
}: DecimalFieldProps & FieldOf<number | undefined, Values, Output>) {
  const {value, error, onChange, onBlur, ref} = useField({control, name});
  const {country} = useStoreCountry();
  const number = value ?? NaN;
  const {formattedValue, ...input} = useCurrencyFormatInput({
    value: number,
    externalValue: number,
    showCurrency,
    numberOfDecimals,
    onChange: (text) => onChange(text === undefined ? undefined : Number(text)),
  });

  const leave = () => {
    input.onBlur();
    onBlur();
    onLeave?.(value);
  };

  return (
    <InputV2
      placeholder={showCurrency ? formatCurrencyValue({country, value: 0}) : undefined}
      {...inputProps}
      ref={ref}
      keyboardType="decimal-pad"
      returnKeyType="done"
      clearTextOnFocus={false}
      selectTextOnFocus
      value={formattedValue}
      error={errorMessage ?? error?.message}
      onChangeText={input.onChange}
      onFocus={input.onFocus}
      onBlur={leave}
    />
  );
}
