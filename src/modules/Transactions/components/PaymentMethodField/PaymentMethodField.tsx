import type {FieldValues} from 'react-hook-form';
import {useField, type FieldOf} from '@/modules/core/forms/useField';
import {usePaymentMethods} from '@/modules/Transactions/hooks/usePaymentMethods';
import {PaymentMethodSelector} from './PaymentMethodSelector';

/** How something was paid, in its form: one of the ways that the store's country has. */
export function PaymentMethodField<Values extends FieldValues, Output>({
  control,
  name,
  title,
}: {title: string} & FieldOf<number, Values, Output>) {
  const {value, onChange} = useField({control, name});
  const paymentMethods = usePaymentMethods();

  return (
    <PaymentMethodSelector
      isRequired
      title={title}
      items={paymentMethods}
      selectedItem={value}
      onItemPress={onChange}
    />
  );
}
