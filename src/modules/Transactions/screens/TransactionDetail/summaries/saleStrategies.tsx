/*
 * Defines the three summaries of a sale: paid at once, on credit, and one payment of it. They are
 * put together like those of an expense, but add the employee, the profit and, for the first two,
 * a billing list of the sums behind the total. The profit is undefined for users who aren't the
 * owner, so each row function tests it before it takes the row. The row functions must stay
 * hoisted declarations, because the strategies use them while the module loads.
 */
import type {TFunction} from 'i18next';
import {formatCurrency} from '@/modules/core/format/formatCurrency';
import {listSums} from '@/modules/Transactions/utils/listSums';
import {LinkDetailButton} from '../actions/LinkDetailButton';
import {PaymentButton} from '../actions/PaymentButton';
import {buildTransactionStrategy} from './buildTransactionStrategy';
import {getDateDetails, getPaymentMethodDetails, type CommonDetails} from './commonsDetails';
import {creditConfig, paymentConfig} from './sharedConfigs';
import type {DetailRowProps, TransactionStrategyInput} from './types';

const title = (t: TFunction) => t('transactions.salesSummary');

/**
 * Names no getStatus, so the common status is shown. This kind is chosen only without debt, which
 * makes the tag green.
 */
export const salePaid = buildTransactionStrategy({
  title,
  amountDescription: ({t}) => t('transactions.totalValue'),
  getDetails: getSaleDetails,
  getBillingDetails: getSaleBillingDetails,
});

export const saleCredit = buildTransactionStrategy({
  title,
  ...creditConfig,
  getDetails: getSaleByDebtDetails,
  getBillingDetails: getSaleBillingDetails,
  // The amount goes along to the payment button: for a sale of 100 with 30 paid it is 70, and
  // without payments the full 100.
  getCTA: ({transaction, hasDebt, amount}) =>
    hasDebt && <PaymentButton transactionId={transaction?.id} amount={amount} />,
});

export const salePayment = buildTransactionStrategy({
  title,
  ...paymentConfig,
  getDetails: getSalePaymentDetails,
  getCTA: ({transaction}) => <LinkDetailButton isSale transactionId={transaction?.id} />,
});

function getSaleDetails(input: TransactionStrategyInput, commons: CommonDetails) {
  const {transaction, contactName, employeeName, profit, colors} = input;
  const {success, danger} = colors.semantic;
  // A profit of 0 counts as danger, just like a loss.
  const profitColor = profit && profit > 0 ? success.success_500 : danger.danger_500;

  return [
    commons.date,
    Boolean(contactName) && commons.client,
    commons.paymentMethod,
    Boolean(employeeName) && commons.employee,
    transaction?.hasProducts && commons.totalProducts,
    transaction?.hasProducts && profit !== undefined && {...commons.profit, valueProps: {color: profitColor}},
  ];
}

/**
 * Unlike in a paid sale, the profit row gets no color here.
 */
function getSaleByDebtDetails(input: TransactionStrategyInput, commons: CommonDetails) {
  const {transaction, contactName, employeeName, profit, t} = input;

  return [
    commons.date,
    Boolean(contactName) && commons.client,
    {...commons.paymentMethod, value: t('transactions.debt')},
    Boolean(employeeName) && commons.employee,
    transaction?.hasProducts && commons.totalProducts,
    transaction?.hasProducts && profit !== undefined && commons.profit,
  ];
}

/**
 * The profit is the payment's share of the whole: for a sale of 100 with a profit of 40, a payment
 * of 25 shows 10. A share of 0 hides the row, whereas the other two summaries show a zero.
 */
function getSalePaymentDetails(input: TransactionStrategyInput, commons: CommonDetails) {
  const {transaction, payment, contactName, profit, country} = input;

  return [
    commons.paid,
    transaction?.hasProducts && Boolean(profit) && commons.profit,
    getDateDetails({value: payment?.date, title: commons.date.title, country}),
    Boolean(contactName) && commons.client,
    getPaymentMethodDetails(payment?.paymentTypeId, input),
  ];
}

/**
 * Rows follow the order of listSums. The paid sum leaves early and so keeps the default title
 * color; the others get a gray title. The discount also gets a minus sign put before its formatted
 * text, so $500 reads -$500.
 */
function getSaleBillingDetails({transaction, totalPayments, country, colors, t}: TransactionStrategyInput) {
  if (!transaction) return [];
  const {success, danger} = colors.semantic;

  return listSums(transaction, totalPayments).map(({key, value}): DetailRowProps => {
    const row = {title: t(`transactions.${key}`), value: formatCurrency({country, value})};
    if (key === 'transactionDetail.paid') return {...row, valueProps: {color: success.success_500}};
    const quietRow = {...row, titleProps: {color: colors.neutrals.gray_700}};
    if (key !== 'discount') return quietRow;
    return {...quietRow, value: `-${row.value}`, valueProps: {color: danger.danger_500}};
  });
}
