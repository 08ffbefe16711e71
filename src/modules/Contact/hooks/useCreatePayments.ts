import {apiPaymentsRepository, type NewPayment} from '@/modules/Contact/repositories/apiPaymentsRepository';
import {createPayments, updatePayments} from '@/modules/Contact/repositories/useCases';
import {useWrite} from '@/modules/core/writes/useWrite';

export function useCreatePayments() {
  const {write, isWriting, isError} = useWrite({
    run: (payments: NewPayment[], {create}) =>
      create('payments', (key) => createPayments(apiPaymentsRepository)(payments, key), {
        change(stored, key) {
          const [payment, ...others] = payments;
          // How several debts were paid can't be told from how they would be paid now.
          if (!payment || !stored[0] || others.length > 0 || stored.length > 1) return false;
          return updatePayments(apiPaymentsRepository)([{...payment, id: stored[0].id}], key);
        },
      }),
    refreshes: 'changePayments',
  });

  return {createPayments: write, isLoading: isWriting, isError};
}
