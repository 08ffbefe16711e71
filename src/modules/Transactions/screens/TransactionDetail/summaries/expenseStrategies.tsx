/*
 * Defines the three summaries of an expense: paid at once, on credit, and one payment of it. Each
 * joins a title, the shared config of its kind and a function that lists its rows in the order
 * they are drawn. The strategies are built while the module loads, so the row functions further
 * down must stay function declarations: these are hoisted, while a const would not be set yet.
 */
import type {TFunction} from 'i18next';
import {LinkDetailButton} from '../actions/LinkDetailButton';
import {PaymentButton} from '../actions/PaymentButton';
import {buildTransactionStrategy} from './buildTransactionStrategy';
import {getDateDetails, getPaymentMethodDetails, type CommonDetails} from './commonsDetails';
import {creditConfig, paymentConfig} from './sharedConfigs';
import type {TransactionStrategyInput} from './types';

const title = (t: TFunction) => t('transactions.expenseSummary');

/**
 * The status is hidden since getTransactionStatus gives green to sales alone; a paid expense would
 * get the red tag.
 */
export const expensePaid = buildTransactionStrategy({
  title,
  amountDescription: ({t}) => t('transactions.totalValue'),
  hideStatus: true,
  getDetails: getExpenseDetails,
});

export const expenseCredit = buildTransactionStrategy({
  title,
  ...creditConfig,
  getDetails: getExpenseByDebtDetails,
  // Without debt this gives false, which React draws as nothing.
  getCTA: ({transaction, hasDebt}) => hasDebt && <PaymentButton transactionId={transaction?.id} />,
});

export const expensePayment = buildTransactionStrategy({
  title,
  ...paymentConfig,
  getDetails: getExpensePaymentDetails,
  getCTA: ({transaction}) => <LinkDetailButton transactionId={transaction?.id} isSale={false} />,
});

function getExpenseDetails({transaction, contactName}: TransactionStrategyInput, commons: CommonDetails) {
  return [
    commons.date,
    Boolean(contactName) && commons.provider,
    commons.paymentMethod,
    Boolean(commons.expenseCategory.value) && commons.expenseCategory,
    transaction?.hasProducts && commons.totalProducts,
  ];
}

/**
 * The row of the payment method keeps its icon and title, but its value is replaced by the word
 * for debt.
 */
function getExpenseByDebtDetails(input: TransactionStrategyInput, commons: CommonDetails) {
  const {transaction, contactName, hasPayments, t} = input;

  return [
    commons.totalExpense,
    hasPayments && commons.paid,
    commons.date,
    Boolean(contactName) && commons.provider,
    {...commons.paymentMethod, value: t('transactions.debt')},
    transaction?.hasProducts && commons.totalProducts,
    Boolean(commons.expenseCategory.value) && commons.expenseCategory,
  ];
}

/**
 * Mixes two levels: the total and the paid sum belong to the whole expense, while the date and the
 * method are those of the payment shown.
 */
function getExpensePaymentDetails(input: TransactionStrategyInput, commons: CommonDetails) {
  const {payment, contactName, country} = input;

  return [
    commons.totalExpense,
    commons.paid,
    getDateDetails({value: payment?.date, title: commons.date.title, country}),
    Boolean(contactName) && commons.provider,
    getPaymentMethodDetails(payment?.paymentTypeId, input),
  ];
}
