import {useTranslation} from 'react-i18next';
import {useWrite} from '@/modules/core/writes/useWrite';
import {
  apiPosTransactionRepository,
  type DeletePosTransactionRequest,
} from '@/modules/Transactions/repositories/apiPosTransactionRepository';
import {deletePosTransaction} from '@/modules/Transactions/repositories/useCases';

/** Takes a charge back from the card terminal. */
export function useDeletePosTransaction({onDeleted}: {onDeleted: () => void}) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions.dataphoneTransactionSale.errors'});
  const {write, isWriting} = useWrite({
    run: (request: DeletePosTransactionRequest, {remove}) =>
      remove('charge', (key) => deletePosTransaction(apiPosTransactionRepository)(request, key)),
    refreshes: 'deleteTransaction',
    failureToast: t('cancel'),
    onSuccess: onDeleted,
  });

  return {deletePosTransaction: write, isDeleting: isWriting};
}
