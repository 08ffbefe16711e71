/*
 * Writes edited payments one at a time, each as a change step with its own key, and then refreshes
 * what depends on payments.
 */
import {apiPaymentsRepository, type UpdatePaymentDto} from '@/modules/Contact/repositories/apiPaymentsRepository';
import {updatePayments} from '@/modules/Contact/repositories/useCases';
import type {Edited} from '@/modules/core/writes/Edited';
import {useWrite} from '@/modules/core/writes/useWrite';
import {useDescribeFields} from '@/modules/Transactions/hooks/useDescribeFields';

export function useUpdatePayments() {
  const describe = useDescribeFields();

  const {write, isWriting, isError} = useWrite({
    async run(payments: Edited<UpdatePaymentDto>[], {change}) {
      // A failure leaves the loop: if the second of three fails, the third isn't sent. The id in
      // the step's name tells the payments apart.
      for (const {before, after} of payments) {
        // The back end takes the method as a text, but lists have its number.
        await change(`payment ${after.id}`, {before, after, describe}, (payment, key) =>
          updatePayments(apiPaymentsRepository)([{...payment, paymentTypeId: String(payment.paymentTypeId)}], key),
        );
      }
    },
    refreshes: 'changePayments',
  });

  return {updatePayments: write, isLoading: isWriting, isError};
}
