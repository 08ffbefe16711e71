/*
 * Makes the stock of ready rows and texts for one transaction, which buildTransactionStrategy
 * hands to the strategies. Everything is made on each call, whether or not the kind of summary
 * shows it, so missing data has to give a harmless default here and not an error. Leaving out rows
 * that don't apply is up to the strategies. Two row makers are exported as well, because a payment
 * has a date and a method of its own.
 */
import type {TFunction} from 'i18next';
import {formatCurrency} from '@/modules/core/format/formatCurrency';
import {formatDate} from '@/modules/core/format/formatDate';
import type {Country} from '@/modules/core/tables/countries';
import {getCategoryName} from '@/modules/Transactions/utils/getCategoryName';
import {getPaymentMethod} from '@/modules/Transactions/utils/getPaymentMethod';
import {getTransactionStatus} from './getTransactionStatus';
import {transactionDetailIcons} from './transactionDetailIcons';
import type {DetailRowProps, TransactionStrategyInput} from './types';

/** The rows and texts that the summaries choose from. */
export function commonsDetails(input: TransactionStrategyInput) {
  const {transaction, payment, country, colors, t, totalPayments, hasDebt, profit} = input;
  const {cash, coins, client, employees, box, category, profit: profitIcon} = transactionDetailIcons;
  // The default covers undefined, so a missing profit or value is formatted as 0. A strategy that
  // must not show such a zero has to test the amount itself, as the sale strategies do with the
  // profit.
  const money = (value = 0) => formatCurrency({country, value});
  // Shared by the client and provider rows, which differ in their titles alone.
  const contactName = input.contactName?.trim() ?? '';

  return {
    transactionNumber: `${t('transactions.transaction')} #${transaction?.transactionCount ?? 0}`,
    concept: transaction?.description ?? '',
    paymentConcept: payment?.description ?? '',
    status: getTransactionStatus({transaction, t, colors, hasDebt}),

    paid: {
      Icon: coins,
      title: t('transactions.transactionDetail.paid'),
      value: money(totalPayments),
      valueProps: {color: transaction?.isSale ? colors.semantic.success.success_500 : colors.neutrals.gray_900},
    },
    date: getDateDetails({value: transaction?.date, title: t('transactions.transactionDetail.date'), country}),
    paymentMethod: getPaymentMethodDetails(transaction?.paymentTypeId, input),
    totalProducts: {
      Icon: box,
      title: t('transactions.transactionDetail.totalProducts'),
      value: String(transaction?.productsCount ?? 0),
    },
    profit: {Icon: profitIcon, title: t('transactions.transactionDetail.profit'), value: money(profit)},
    expenseCategory: {
      Icon: category,
      title: t('transactions.transactionDetail.category'),
      value: getCategoryName({spendCategoryKey: transaction?.spendCategoryKey, t}),
    },
    client: {Icon: client, title: t('transactions.transactionDetail.client'), value: contactName},
    provider: {Icon: client, title: t('transactions.transactionDetail.provider'), value: contactName},
    totalSale: {Icon: cash, title: t('transactions.transactionDetail.totalSale'), value: money(transaction?.value)},
    totalExpense: {
      Icon: cash,
      title: t('transactions.transactionDetail.totalExpense'),
      value: money(transaction?.value),
    },
    employee: {
      Icon: employees,
      title: t('transactions.transactionDetail.employee'),
      value: input.employeeName.trim(),
    },
  } satisfies Record<string, unknown>;
}

interface DateDetails {
  value?: Date | number;
  title: string;
  country: Partial<Country>;
}

/**
 * Compares with undefined and not by truthiness, so a timestamp of 0 is still formatted as a date.
 * The country may be partial, so the locale can be undefined. The quotes in the pattern mark the
 * bar as plain text.
 */
export const getDateDetails = ({value, title, country: {locale}}: DateDetails): DetailRowProps => ({
  Icon: transactionDetailIcons.calendar,
  title,
  value: value === undefined ? '' : formatDate({date: value, formatStr: "hh:mm aa '|' dd MMM yyyy", locale}),
});

/**
 * Takes the id on its own, so that the same row can tell of the transaction's method or of a
 * single payment's.
 */
export const getPaymentMethodDetails = (
  paymentTypeId: number | undefined,
  {t, paymentMethods}: {t: TFunction} & Pick<TransactionStrategyInput, 'paymentMethods'>,
): DetailRowProps => ({
  Icon: transactionDetailIcons.wallet,
  title: t('transactions.transactionDetail.paymentMethod'),
  value: getPaymentMethod({paymentTypeId, paymentMethods}),
});

/**
 * Inferred from the returned object, so a row added there is at once known to the strategies, and
 * one that is removed fails to compile where it is used.
 */
export type CommonDetails = ReturnType<typeof commonsDetails>;
