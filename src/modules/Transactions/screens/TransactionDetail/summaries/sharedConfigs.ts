import {formatCurrency} from '@/modules/core/format/formatCurrency';
import {getTransactionStatus} from './getTransactionStatus';
import type {TransactionStrategyConfig} from './TransactionStrategyConfig';

/** What was recorded on credit, a sale or an expense. */
export const creditConfig = {
  amountDescription: ({t, transaction}) => t(transaction?.isPaid ? 'transactions.totalValue' : 'transactions.debt'),
} satisfies Partial<TransactionStrategyConfig>;

/** One payment on a sale or an expense. */
export const paymentConfig = {
  amountDescription: ({t}) => t('transactions.payment'),
  amount: ({country, payment}) => formatCurrency({country, value: payment?.value ?? 0}),
  getConcept: (_input, {paymentConcept}) => paymentConcept,
  getStatus: ({transaction, t, colors}) => getTransactionStatus({transaction, t, colors, isPayment: true}),
} satisfies Partial<TransactionStrategyConfig>;
