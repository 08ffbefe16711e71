/*
 * Sorts a transaction into one of six kinds of summary. useTransactionDetailAdapter takes the
 * returned key to look up the strategy that builds the summary.
 */
import type {DetailedTransaction} from '@/modules/Transactions/types';

export const TransactionDetailViewType = {
  SALE_PAID: 'SALE_PAID',
  SALE_CREDIT: 'SALE_CREDIT',
  SALE_PAYMENT: 'SALE_PAYMENT',
  EXPENSE_PAID: 'EXPENSE_PAID',
  EXPENSE_CREDIT: 'EXPENSE_CREDIT',
  EXPENSE_PAYMENT: 'EXPENSE_PAYMENT',
} as const;
export type TransactionDetailViewType = keyof typeof TransactionDetailViewType;

interface Shown {
  transaction?: Pick<DetailedTransaction, 'isSale' | 'isByDebt' | 'isPending'>;
  isPayment?: boolean;
  hasDebt: boolean;
  hasPayments: boolean;
}

/** Which of the summaries tells a transaction, or one payment of it, best. */
export function getTransactionDetailViewType({
  transaction,
  isPayment,
  hasDebt,
  hasPayments,
}: Shown): TransactionDetailViewType | undefined {
  if (!transaction) return undefined;
  const {isSale, isByDebt, isPending} = transaction;
  // Has to come before the debt test, or a payment on a transaction with payments would come out
  // as credit.
  if (isPayment) return isSale ? 'SALE_PAYMENT' : 'EXPENSE_PAYMENT';
  // Recorded payments are enough: a sale of 100 with 100 paid has no debt left but is still
  // SALE_CREDIT.
  if (isByDebt || isPending || hasDebt || hasPayments) return isSale ? 'SALE_CREDIT' : 'EXPENSE_CREDIT';
  return isSale ? 'SALE_PAID' : 'EXPENSE_PAID';
}
