/*
 * Sends changed payments through a mutation that runs even without a connection instead of being
 * paused. Only a success calls refreshAfter; a failure rejects the promise that updatePayments
 * returns.
 */
import {useMutation, useQueryClient} from '@tanstack/react-query';
import {apiPaymentsRepository} from '@/modules/Contact/repositories/apiPaymentsRepository';
import {updatePayments} from '@/modules/Contact/repositories/useCases';
import {refreshAfter} from '@/modules/core/query/staleFamilies';

export function useUpdatePayments() {
  const queryClient = useQueryClient();
  const {mutateAsync, isPending, isError} = useMutation({
    networkMode: 'always',
    mutationFn: updatePayments(apiPaymentsRepository),
    onSuccess: () => refreshAfter('changePayments', queryClient),
  });

  return {updatePayments: mutateAsync, isLoading: isPending, isError};
}
