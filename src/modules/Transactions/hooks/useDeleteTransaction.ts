import {useTranslation} from 'react-i18next';
import {useWrite} from '@/modules/core/query/useWrite';
import {apiTransactionsRepository} from '@/modules/Transactions/repositories/apiTransactionsRepository';
import {deleteTransaction} from '@/modules/Transactions/repositories/useCases';

export interface DeletionOptions {
  onDeleteSucceeded?: () => void;
}

/** Deletes a sale or an expense and says how it went. */
export function useDeleteTransaction(transactionId: string) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const {write, isWriting, isError, isSuccess, error} = useWrite({
    mutationKey: ['delete-transaction'],
    run: (_options: DeletionOptions, {remove}) =>
      remove('transaction', (key) => deleteTransaction(apiTransactionsRepository)(transactionId, key)),
    refreshes: 'deleteTransaction',
    successToast: t('success.delete'),
    failureToast: t('errors.delete'),
    onSuccess: (_answer, {onDeleteSucceeded}) => onDeleteSucceeded?.(),
  });

  return {
    deleteTransaction: (options: DeletionOptions = {}) => write(options),
    isLoading: isWriting,
    isError,
    success: isSuccess,
    error,
  };
}
