/*
 * Sets up the payment form with its schema and starting values, and adds flags that are right
 * after each keystroke. The form validates for its messages when a field is left; `isValid` and
 * `isDirty` are worked out from the watched values on each render instead.
 */
import {zodResolver} from '@hookform/resolvers/zod';
import {useForm, useWatch} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {isChanged} from '@/modules/core/forms/isChanged';
import {TransactionPaymentType} from '@/modules/Transactions/transactionEnumerations';
import {getValidationSchema, type RegisterPaymentInput, type RegisterPaymentValues} from './getValidationSchema';

/** The form that registers or changes a payment; `amount` is what it starts with. */
export function useRegisterPaymentForm(amount?: number | string) {
  const {t} = useTranslation('translation', {keyPrefix: 'debts'});
  const schema = getValidationSchema(t);
  // '70.5' starts as 70.5. A missing amount gives NaN and '0' gives 0, and both become undefined,
  // so the field starts empty.
  const {formState, ...form} = useForm<RegisterPaymentInput, unknown, RegisterPaymentValues>({
    mode: 'onBlur',
    resolver: zodResolver(schema),
    defaultValues: {
      value: Number(amount) || undefined,
      date: undefined,
      paymentTypeId: TransactionPaymentType.CASH,
    },
  });
  // Renders again on each change, which keeps both flags current.
  const values = useWatch({control: form.control});
  const {isSubmitting, defaultValues} = formState;
  // The form's own flag waits until a field is left.
  const isValid = schema.safeParse(values).success;

  // The flags at the top level are the ones to read. `formState` still carries the form's own
  // `isValid` and `isDirty`, which can differ.
  return {...form, formState, isValid, isSubmitting, isDirty: isChanged(values, defaultValues), defaultValues};
}

export type RegisterPaymentFormState = ReturnType<typeof useRegisterPaymentForm>;
