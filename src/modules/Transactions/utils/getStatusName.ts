import type {DetailedTransaction} from '@/modules/Transactions/types';

type Recorded = Pick<DetailedTransaction, 'isPaid' | 'isExpense' | 'isPending'>;

/** The name, under "transactions.transactionStatus", of the text that says whether a sale or an expense is paid. */
export function getStatusName({isPaid, isExpense, isPending}: Recorded) {
  if (isPaid) return isExpense ? 'paidMasculine' : 'paid';
  return isExpense || isPending ? 'pending' : 'debt';
}
