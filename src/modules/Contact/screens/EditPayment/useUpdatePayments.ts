import {apiPaymentsRepository, type UpdatePaymentDto} from '@/modules/Contact/repositories/apiPaymentsRepository';
import {updatePayments} from '@/modules/Contact/repositories/useCases';
import {useWrite} from '@/modules/core/query/useWrite';

export function useUpdatePayments() {
  const {write, isWriting, isError} = useWrite({
    run: (payments: UpdatePaymentDto[], {update}) =>
      update('payments', (key) => updatePayments(apiPaymentsRepository)(payments, key)),
    refreshes: 'changePayments',
  });

  return {updatePayments: write, isLoading: isWriting, isError};
}
