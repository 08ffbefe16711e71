/*
 * Joins loaded data, session, store country and theme into what the detail page draws. The metrics
 * come first, because the kind of summary depends on the debt; the kind then selects the strategy
 * that makes the summary. Products and payments are mapped on their own, so they are there even
 * when no summary can be made.
 */
import {useTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import type {TransactionPayment} from '@/modules/Contact/types';
import {useStoreCountry} from '@/modules/core/format/useStoreCountry';
import {useSession} from '@/modules/core/session/SessionContext';
import {ROLE} from '@/modules/core/tables/roles';
import {usePaymentMethodNames} from '@/modules/Transactions/hooks/usePaymentMethodNames';
import {useTransactionProductsMapper} from '@/modules/Transactions/hooks/useTransactionProductsMapper';
import type {DetailedTransaction, TransactionProduct} from '@/modules/Transactions/types';
import {calculateTransactionMetrics} from './calculateTransactionMetrics';
import {getTransactionDetailViewType, type TransactionDetailViewType} from './getTransactionDetailViewType';
import {expenseCredit, expensePaid, expensePayment} from './summaries/expenseStrategies';
import {saleCredit, salePaid, salePayment} from './summaries/saleStrategies';
import {useTransactionPaymentsMapper} from './useTransactionPaymentsMapper';

/**
 * The satisfies check makes a kind without a strategy a compile error.
 */
const strategies = {
  SALE_PAID: salePaid,
  SALE_CREDIT: saleCredit,
  SALE_PAYMENT: salePayment,
  EXPENSE_PAID: expensePaid,
  EXPENSE_CREDIT: expenseCredit,
  EXPENSE_PAYMENT: expensePayment,
} satisfies Record<TransactionDetailViewType, unknown>;

/**
 * The fields not named in the hook's parameters reach the strategy unchanged through the loaded
 * rest.
 */
interface LoadedTransaction {
  transaction?: DetailedTransaction;
  transactionProducts?: TransactionProduct[];
  payments?: TransactionPayment[];
  employeeName: string;
  contactName?: string;
  payment?: TransactionPayment;
  hasPayments: boolean;
  isPayment?: boolean;
  totalPayments: number;
}

/** Puts what was loaded into the words and amounts that the page draws. */
export function useTransactionDetailAdapter({
  transaction,
  transactionProducts = [],
  payments = [],
  isPayment,
  ...loaded
}: LoadedTransaction) {
  const {t} = useTranslation();
  const {colors} = useTheme().theme;
  const {country} = useStoreCountry();
  const {userType} = useSession();
  const paymentMethods = usePaymentMethodNames();
  const {totalPayments, hasPayments, payment} = loaded;

  // An unpaid sale of 100 with payments of 30 gives a debt of 70, and 70 as its value to show.
  // Without payments the debt and the value are both 100.
  const metrics = calculateTransactionMetrics({transaction, totalPayments, transactionProducts, hasPayments, payment});
  const {hasDebt, profit, transactionValue} = metrics;
  const viewType = getTransactionDetailViewType({transaction, isPayment, hasDebt, hasPayments});

  // Stays undefined until there is a transaction. For roles other than owner the spread of false
  // adds nothing, so the profit is undefined and its rows drop out.
  const transactionSummary =
    viewType &&
    strategies[viewType]({
      ...loaded,
      transaction,
      amount: transactionValue,
      country,
      colors,
      t,
      paymentMethods,
      hasDebt,
      ...(userType === ROLE.OWNER && {profit}),
    });

  // Both mappers are hooks, so they have to be called on every render, outside of any condition.
  return {
    transactionSummary,
    products: useTransactionProductsMapper({transaction, transactionProducts}),
    payments: useTransactionPaymentsMapper({payments}),
  };
}
