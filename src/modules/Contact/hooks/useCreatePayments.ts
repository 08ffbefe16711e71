import {useMutation, useQueryClient} from '@tanstack/react-query';
import {apiPaymentsRepository, type NewPayment} from '@/modules/Contact/repositories/apiPaymentsRepository';
import {createPayments} from '@/modules/Contact/repositories/useCases';
import {useSubmitKey} from '@/modules/core/http/useSubmitKey';
import {refreshAfter} from '@/modules/core/query/staleFamilies';

export function useCreatePayments() {
  const queryClient = useQueryClient();
  const submit = useSubmitKey();
  const {mutateAsync, isPending, isError} = useMutation({
    networkMode: 'always',
    mutationFn: (payments: NewPayment[]) =>
      submit(payments, (submitKey) => createPayments(apiPaymentsRepository)(payments, submitKey)),
    onSuccess: () => refreshAfter('changePayments', queryClient),
  });

  return {createPayments: mutateAsync, isLoading: isPending, isError};
}
