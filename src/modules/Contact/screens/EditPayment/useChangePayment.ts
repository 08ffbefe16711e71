import {useNavigation} from '@react-navigation/native';
import {useTranslation} from 'react-i18next';
import type {RegisterPaymentValues} from '@/modules/Contact/components/RegisterPaymentForm/getValidationSchema';
import type {TransactionPayment} from '@/modules/Contact/types';
import {isRefused} from '@/modules/core/http/readStatus';
import {useWrite} from '@/modules/core/query/useWrite';
import {useUpdatePayments} from './useUpdatePayments';

interface ChangePaymentOptions {
  payment: TransactionPayment;
  refetch: () => Promise<unknown>;
}

/** Saves the changes of a payment, then goes back. */
export function useChangePayment({payment: {id, transactionId, userId}, refetch}: ChangePaymentOptions) {
  const {t} = useTranslation();
  const navigation = useNavigation();
  const {updatePayments} = useUpdatePayments();

  const {write, isWriting, isError} = useWrite({
    run: ({date, description = '', ...changes}: RegisterPaymentValues, steps) =>
      steps.run(updatePayments, [{...changes, id, transactionId, userId, date: date.getTime(), description}]),
    refreshes: 'changePayments',
    successToast: t('payments.updatePaymentSuccess'),
    failureToast: {title: t('commons.toast.error'), description: t('commons.tryAgain')},
    onSuccess: () => navigation.goBack(),
    onFailure: (error) => (isRefused(error) ? refetch() : undefined),
  });

  return {changePayment: write, isChanging: isWriting, hasFailed: isError};
}
