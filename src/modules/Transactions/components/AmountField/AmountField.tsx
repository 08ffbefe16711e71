import type {FieldValues} from 'react-hook-form';
import {useField, type FieldOf} from '@/modules/core/forms/useField';
import {AmountCalculator, type AmountCalculatorProps} from './AmountCalculator';

type AmountFieldProps = Pick<AmountCalculatorProps, 'label' | 'resultLabel' | 'defaultValue'> & {
  /** Sets the amount in place of the field, for a form in which other values follow it. */
  onChange?: (amount: number) => void;
};

/** The amount of money in a form, which says itself what is wrong with it. */
export function AmountField<Values extends FieldValues, Output>({
  control,
  name,
  onChange,
  ...texts
}: AmountFieldProps & FieldOf<number | undefined, Values, Output>) {
  const {ref, value, error, onBlur, ...field} = useField({control, name});

  return (
    <AmountCalculator
      ref={ref}
      {...texts}
      value={value}
      error={error}
      onChange={onChange ?? field.onChange}
      onBlur={onBlur}
    />
  );
}
