import {useQueryClient} from '@tanstack/react-query';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {apiPaymentsRepository} from '@/modules/Contact/repositories/apiPaymentsRepository';
import {getPaymentByTransactionId} from '@/modules/Contact/repositories/useCases';
import type {TransactionPayment} from '@/modules/Contact/types';
import {roundMoney} from '@/modules/core/format/roundMoney';
import {isRefusedFor} from '@/modules/core/http/readStatus';
import {useWrite} from '@/modules/core/writes/useWrite';
import {apiTransactionsRepository} from '@/modules/Transactions/repositories/apiTransactionsRepository';
import {deleteTransaction} from '@/modules/Transactions/repositories/useCases';

const DELETION_ERRORS = {PAID_MEANWHILE: 'PAID_MEANWHILE'} as const;

const isPaidMeanwhile = (error: unknown) => isRefusedFor(DELETION_ERRORS.PAID_MEANWHILE, error);

export interface DeletionOptions {
  onDeleteSucceeded?: () => void;
}

/** Deletes a sale or an expense and says how it went. */
export function useDeleteTransaction(transactionId: string) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const queryClient = useQueryClient();
  const queryKey = ['get-transaction-payment', transactionId] as const;
  // Those that the user knew of when he was asked; more may come in unseen.
  const [payments, setPayments] = useState(() => queryClient.getQueryData<TransactionPayment[]>(queryKey));
  const [newPayments, setNewPayments] = useState<TransactionPayment[]>();

  async function askAgain() {
    const queryFn = () => getPaymentByTransactionId(apiPaymentsRepository)(transactionId);
    const current = await queryClient.fetchQuery({queryKey, queryFn});
    const isKnown = ({id, value}: TransactionPayment) =>
      payments?.some((payment) => payment.id === id && payment.value === value);
    setNewPayments(current.filter((payment) => !isKnown(payment)));
    setPayments(current);
  }

  const {write, isWriting, isError, isSuccess, error} = useWrite({
    mutationKey: ['delete-transaction'],
    async run({paid}: DeletionOptions & {paid?: number}, {remove}) {
      try {
        await remove('transaction', (key) => deleteTransaction(apiTransactionsRepository)(transactionId, key, paid));
      } catch (failure) {
        if (isPaidMeanwhile(failure)) await askAgain();
        throw failure;
      }
    },
    refreshes: 'deleteTransaction',
    shows: () => ({id: transactionId, record: null}),
    successToast: t('success.delete'),
    failureToast: (failure) => (isPaidMeanwhile(failure) ? undefined : t('errors.delete')),
    onSuccess: (_answer, {onDeleteSucceeded}) => onDeleteSucceeded?.(),
  });

  return {
    deleteTransaction: (options: DeletionOptions = {}) =>
      write({...options, paid: payments && roundMoney(payments.reduce((sum, {value}) => sum + value, 0))}),
    /** What somebody else has paid of it since the user was asked. He has to be asked again. */
    newPayments,
    isLoading: isWriting,
    isError,
    success: isSuccess,
    error,
  };
}
