import type {Control, FieldValues} from 'react-hook-form';
import {formatCurrencyValue} from '@/modules/core/format/formatCurrencyValue';
import {useStoreCountry} from '@/modules/core/format/useStoreCountry';
import {DecimalInput, type DecimalInputProps} from '@/modules/core/forms/DecimalInput';
import {useField, type FieldOf} from '@/modules/core/forms/useField';

interface DecimalFieldProps extends Pick<
  DecimalInputProps,
  | 'label'
  | 'placeholder'
  | 'required'
  | 'disabled'
  | 'accessibilityLabel'
  | 'testID'
  | 'showCurrency'
  | 'numberOfDecimals'
> {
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
  errorMessage,
  onLeave,
  ...inputProps
}: DecimalFieldProps & FieldOf<number | undefined, Values, Output>) {
  const {value, error, onChange, onBlur, ref} = useField({control, name});
  const {country} = useStoreCountry();

  const leave = () => {
    onBlur();
    onLeave?.(value);
  };

  return (
    <DecimalInput
      placeholder={showCurrency ? formatCurrencyValue({country, value: 0}) : undefined}
      {...inputProps}
      ref={ref}
      showCurrency={showCurrency}
      value={value}
      error={errorMessage ?? error?.message}
      onChange={onChange}
      onBlur={leave}
    />
  );
}
