import {zodResolver} from '@hookform/resolvers/zod';
import {useForm} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {TransactionPaymentType} from '@/modules/Transactions/transactionEnumerations';
import {getValidationSchema, type RegisterPaymentInput, type RegisterPaymentValues} from './getValidationSchema';

/** The form that registers or changes a payment; `amount` is what it starts with. */
export function useRegisterPaymentForm(amount?: number | string) {
  const {t} = useTranslation('translation', {keyPrefix: 'debts'});
  const {formState, ...form} = useForm<RegisterPaymentInput, unknown, RegisterPaymentValues>({
    mode: 'onBlur',
    resolver: zodResolver(getValidationSchema(t)),
    defaultValues: {
      value: Number(amount) || undefined,
      date: new Date(),
      paymentTypeId: TransactionPaymentType.CASH,
    },
  });
  const {isValid, isSubmitting, isDirty, defaultValues} = formState;

  return {...form, isValid, isSubmitting, isDirty, defaultValues};
}
