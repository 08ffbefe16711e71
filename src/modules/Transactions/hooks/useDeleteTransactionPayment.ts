import {useMutation, useQueryClient} from '@tanstack/react-query';
import {useTranslation} from 'react-i18next';
import {apiPaymentsRepository} from '@/modules/Contact/repositories/apiPaymentsRepository';
import {deletePayment} from '@/modules/Contact/repositories/useCases';
import {refreshAfter} from '@/modules/core/query/staleFamilies';
import {ToastType, useToast} from '@/modules/core/toast/useToast';

/** Deletes one payment of a debt and says how it went. A failure rejects. */
export function useDeleteTransactionPayment() {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const {showToast} = useToast();
  const queryClient = useQueryClient();
  const {mutateAsync, isPending, isError} = useMutation({
    networkMode: 'always',
    mutationFn: async (paymentId: string) => {
      if (!paymentId) throw new Error('paymentId is mandatory for Delete');
      await deletePayment(apiPaymentsRepository)(paymentId);
    },
    onSuccess: () => {
      showToast({title: t('success.delete'), type: ToastType.success});
      refreshAfter('changePayments', queryClient);
    },
    onError: () => showToast({title: t('errors.delete'), type: ToastType.danger}),
  });

  return {deleteTransactionPayment: mutateAsync, isLoading: isPending, isError};
}
