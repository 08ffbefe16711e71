import type {DetailedTransaction} from '@/modules/Transactions/types';
import {getStatusName} from '@/modules/Transactions/utils/getStatusName';
import type {TransactionStatusTag, TransactionStrategyInput} from './types';

interface Shown extends Pick<TransactionStrategyInput, 't' | 'colors'> {
  transaction?: DetailedTransaction;
  /** Shows one payment, which is always paid. */
  isPayment?: boolean;
  hasDebt?: boolean;
}

/** Whether it is paid: green for a sale without debt, red for the rest. */
export function getTransactionStatus({transaction, t, colors, isPayment, hasDebt}: Shown): TransactionStatusTag {
  const {success, danger} = colors.semantic;
  const name = isPayment || !transaction ? 'paidMasculine' : getStatusName(transaction);
  const isSettled = transaction?.isSale && !hasDebt;

  return {
    label: t(`transactions.transactionStatus.${name}`),
    color: isSettled ? success.success_100 : danger.danger_100,
    labelColor: isSettled ? success.success_500 : danger.danger_900,
  };
}
