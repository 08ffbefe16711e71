import {useTranslation} from 'react-i18next';
import {useCreatePayments} from '@/modules/Contact/hooks/useCreatePayments';
import {useSession} from '@/modules/core/session/SessionContext';
import {useWrite} from '@/modules/core/writes/useWrite';
import {nameByTime} from '@/modules/Transactions/utils/nameByTime';
import {toMilliseconds, type Instant} from '@/modules/Transactions/utils/toMilliseconds';

interface FirstPayment {
  transactionId: string;
  amount: number;
  date: Instant;
  paymentTypeId: number;
}

/** Records what a client pays at once of a sale on credit. */
export function useTransactionPayment() {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const {user} = useSession();
  const {createPayments} = useCreatePayments();

  const {write, isWriting} = useWrite({
    run: ({transactionId, amount, date, paymentTypeId}: FirstPayment, steps) =>
      steps.run(createPayments, [
        {
          value: amount,
          transactionId,
          date: toMilliseconds(date),
          userId: user.id,
          description: nameByTime(t('payment')),
          paymentTypeId,
          isOffline: false,
        },
      ]),
    refreshes: 'changePayments',
  });

  return {createTransactionPayment: write, isLoading: isWriting};
}
