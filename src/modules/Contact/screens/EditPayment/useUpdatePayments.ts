import {apiPaymentsRepository, type UpdatePaymentDto} from '@/modules/Contact/repositories/apiPaymentsRepository';
import {updatePayments} from '@/modules/Contact/repositories/useCases';
import {useWrite} from '@/modules/core/query/useWrite';
import {useDescribeFields} from '@/modules/Transactions/hooks/useDescribeFields';

interface ChangedPayment {
  /** As the user saw it before he changed anything. */
  before: UpdatePaymentDto;
  after: UpdatePaymentDto;
}

export function useUpdatePayments() {
  const describe = useDescribeFields();

  const {write, isWriting, isError} = useWrite({
    async run(payments: ChangedPayment[], {change}) {
      for (const {before, after} of payments) {
        await change(`payment ${after.id}`, {before, after, describe}, (payment, key) =>
          updatePayments(apiPaymentsRepository)([payment], key),
        );
      }
    },
    refreshes: 'changePayments',
  });

  return {updatePayments: write, isLoading: isWriting, isError};
}
