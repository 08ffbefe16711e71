import {useTranslation} from 'react-i18next';
import {apiPaymentsRepository} from '@/modules/Contact/repositories/apiPaymentsRepository';
import {deletePayment} from '@/modules/Contact/repositories/useCases';
import {useWrite} from '@/modules/core/writes/useWrite';
import type {DeletionOptions} from './useDeleteTransaction';

/** Deletes one payment of a debt and says how it went. */
export function useDeleteTransactionPayment() {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const {write, isWriting, isError} = useWrite({
    async run({paymentId}: {paymentId: string} & DeletionOptions, {remove}) {
      if (!paymentId) throw new Error('paymentId is mandatory for Delete');
      await remove('payment', (key) => deletePayment(apiPaymentsRepository)(paymentId, key));
    },
    refreshes: 'changePayments',
    successToast: t('success.delete'),
    failureToast: t('errors.delete'),
    onSuccess: (_answer, {onDeleteSucceeded}) => onDeleteSucceeded?.(),
  });

  return {
    deleteTransactionPayment: (paymentId: string, options?: DeletionOptions) => write({paymentId, ...options}),
    isLoading: isWriting,
    isError,
  };
}
