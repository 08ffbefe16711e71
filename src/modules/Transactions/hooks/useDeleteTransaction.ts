import {useMutation, useQueryClient} from '@tanstack/react-query';
import {useTranslation} from 'react-i18next';
import {refreshAfter} from '@/modules/core/query/staleFamilies';
import {ToastType, useToast} from '@/modules/core/toast/useToast';
import {apiTransactionsRepository} from '@/modules/Transactions/repositories/apiTransactionsRepository';
import {deleteTransaction as remove} from '@/modules/Transactions/repositories/useCases';

/** Deletes a sale or an expense and says how it went. A failure rejects. */
export function useDeleteTransaction(transactionId: string) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const {showToast} = useToast();
  const queryClient = useQueryClient();
  const {mutateAsync, isPending, isError, isSuccess, error} = useMutation({
    mutationKey: ['delete-transaction'],
    networkMode: 'always',
    mutationFn: () => remove(apiTransactionsRepository)(transactionId),
    onSuccess: () => {
      refreshAfter('deleteTransaction', queryClient);
      showToast({title: t('success.delete'), type: ToastType.success});
    },
    onError: () => showToast({title: t('errors.delete'), type: ToastType.danger}),
  });

  async function deleteTransaction({onDeleteSucceeded}: {onDeleteSucceeded?: () => void} = {}) {
    await mutateAsync();
    onDeleteSucceeded?.();
  }

  return {deleteTransaction, isLoading: isPending, isError, success: isSuccess, error};
}
