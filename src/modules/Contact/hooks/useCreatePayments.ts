import {apiPaymentsRepository, type NewPayment} from '@/modules/Contact/repositories/apiPaymentsRepository';
import {createPayments, restorePayments, updatePayments} from '@/modules/Contact/repositories/useCases';
import {isMoreThanPending} from '@/modules/Contact/utils/isMoreThanPending';
import {useWrite} from '@/modules/core/writes/useWrite';

export function useCreatePayments() {
  const {write, isWriting, isError} = useWrite({
    run(payments: NewPayment[], {create}) {
      const [payment, ...others] = payments;
      return create('payments', (key) => createPayments(apiPaymentsRepository)(payments, key), {
        body: payment,
        async change(stored, key, was) {
          if (!payment || !stored[0] || others.length > 0 || stored.length > 1) {
            // How several debts were paid can't be told from how they would be paid now.
            await restorePayments(apiPaymentsRepository)(stored, key);
            return false;
          }
          try {
            return await updatePayments(apiPaymentsRepository)([{...payment, id: stored[0].id, was}], key);
          } catch (error) {
            // After a failure the form goes on with what is left beside the stored payment, and would lower it to that.
            if (isMoreThanPending(error)) return false;
            throw error;
          }
        },
      });
    },
    refreshes: 'changePayments',
  });

  return {createPayments: write, isLoading: isWriting, isError};
}
