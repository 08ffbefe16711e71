/*
 * Saves a payment in an outer write that owns the toasts and the navigation, while updatePayments
 * runs as a step inside it. Success goes back; a refusal because the amount is above what is
 * pending reloads the data and sets isOvertaken.
 */
import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import type {
  RegisterPaymentInput,
  RegisterPaymentValues,
} from '@/modules/Contact/components/RegisterPaymentForm/getValidationSchema';
import type {TransactionPayment} from '@/modules/Contact/types';
import {isMoreThanPending} from '@/modules/Contact/utils/isMoreThanPending';
import {useWrite} from '@/modules/core/writes/useWrite';
import {useUpdatePayments} from './useUpdatePayments';

interface ChangePaymentOptions {
  payment: TransactionPayment;
  /** The payment as the user saw it before he changed anything. */
  seen: RegisterPaymentInput;
  refetch: () => Promise<unknown>;
}

/** Saves the changes of a payment, then goes back. */
export function useChangePayment({payment, seen, refetch}: ChangePaymentOptions) {
  const {t} = useTranslation();
  const navigation = useNavigation();
  const {updatePayments} = useUpdatePayments();
  const [isOvertaken, setIsOvertaken] = useState(false);
  const {id, transactionId, userId} = payment;

  // Shapes both sides alike, so that before and after can be compared: a missing date falls back
  // to that of the payment, and a method '2' becomes 2.
  const toDto = ({value, date, description = '', paymentTypeId}: RegisterPaymentInput | RegisterPaymentValues) => ({
    id,
    transactionId,
    userId,
    value,
    description,
    date: date?.getTime() ?? payment.date,
    paymentTypeId: Number(paymentTypeId),
  });

  const {write, isWriting, hasFailed} = useWrite({
    run: (changed: RegisterPaymentValues, steps) =>
      steps.run(updatePayments, [{before: toDto(seen), after: toDto(changed)}]),
    refreshes: 'changePayments',
    successToast: t('payments.updatePaymentSuccess'),
    // No general toast for an overtaken payment, as the form shows a message of its own.
    failureToast: (error) =>
      isMoreThanPending(error) ? undefined : {title: t('commons.toast.error'), description: t('commons.tryAgain')},
    onSuccess: () => navigation.goBack(),
    async onFailure(error) {
      if (!isMoreThanPending(error)) return;
      // Must finish before the flag is set, since the message names the limit, which comes from
      // the reloaded data.
      await refetch();
      setIsOvertaken(true);
    },
  });

  return {
    changePayment(changed: RegisterPaymentValues) {
      // Takes away the message of the last attempt before a new one starts.
      setIsOvertaken(false);
      return write(changed);
    },
    isChanging: isWriting,
    hasFailed,
    /** Somebody else has paid what this payment was to be raised by. */
    isOvertaken,
  };
}
