import {AlertIds} from '@/modules/Alerts/types';
import {formatCurrency} from '@/modules/core/format/formatCurrency';
import {addDays, wholeDays, type Range} from '../books/calendar';
import {sumDebts} from '../books/debts';
import {getLanguage} from '../books/languages';
import {money} from '../books/money';
import {addUp, sumMovements} from '../books/movements';
import {listSoldProducts} from '../books/statistics';
import {getCountry, getTimeZone} from '../books/stores';
import {EXPENSE, SALE} from '../books/transactions';
import type {Database} from '../data/database';
import type {Member} from '../http/access';
import {alertTexts} from './texts';

/** The days that an alert is about. */
export interface Days {
  first: string;
  last: string;
}

/** What an alert tells a person about their store, in the language of the person's country. */
export function describeAlert(
  db: Database,
  member: Member,
  type: AlertIds,
  {countryId, days}: {countryId: number | null; days: Days},
) {
  const country = getCountry(db, member.storeId);
  const texts = alertTexts[getLanguage(countryId)];
  const write = (value: number) => formatCurrency({country, value});
  const timeZone = getTimeZone(db, member.storeId);
  const range = wholeDays(days.first, days.last, timeZone);

  switch (type) {
    case AlertIds.DAILY_TRX_SUMMARY:
    case AlertIds.WEEKLY_TRX_SUMMARY:
    case AlertIds.MONTHLY_TRX_SUMMARY: {
      const earlier = getDaysBefore(type, days);
      const details = summarize(db, member, range, wholeDays(earlier.first, earlier.last, timeZone));
      const figures = {sales: write(details.sells.value), spends: write(details.spends.value)};
      const describe = {
        [AlertIds.DAILY_TRX_SUMMARY]: texts.daily,
        [AlertIds.WEEKLY_TRX_SUMMARY]: texts.weekly,
        [AlertIds.MONTHLY_TRX_SUMMARY]: texts.monthly,
      }[type];
      const isEmpty = details.sells.quantity + details.spends.quantity === 0;
      return {...describe(figures), details, isEmpty};
    }
    case AlertIds.TRX_CXP_CXC: {
      const {contacts, amount} = sumDebts(db, member, SALE);
      const {title, body, more, action} = texts.debts(contacts, write(amount));
      const details = {bodyExtended: more, ctaText: action, ctaPath: 'tallimo://debts'};
      return {title, body, details, isEmpty: contacts === 0};
    }
    case AlertIds.WEEKLY_INVENTORY_INSIGHTS: {
      const products = listSoldProducts(db, member, range);
      const bySales = products.toSorted((one, other) => other.sales - one.sales);
      const describe = ({productName, sales}: (typeof products)[number]) => ({product: productName, TRX: sales});
      return {
        ...texts.inventory(bySales[0]?.productName ?? ''),
        details: {
          top_3_sales: bySales.slice(0, 3).map(describe),
          top_3_earnings: products.slice(0, 3).map((product) => ({...describe(product), earnings: product.totalSales})),
          b2bService: false,
        },
        isEmpty: products.length === 0,
      };
    }
    case AlertIds.DEFAULT: {
      const {title, body, more, action} = texts.advice;
      const details = {bodyExtended: more, ctaText: action, ctaPath: 'tallimo://stats'};
      return {title, body, details, isEmpty: false};
    }
  }
}

/** As many days before, or as much of the month before. */
function getDaysBefore(type: AlertIds, {first, last}: Days): Days {
  if (type !== AlertIds.MONTHLY_TRX_SUMMARY) {
    const distance = type === AlertIds.DAILY_TRX_SUMMARY ? 1 : 7;
    return {first: addDays(first, -distance), last: addDays(last, -distance)};
  }
  const endOfMonthBefore = addDays(first, -1);
  const monthBefore = endOfMonthBefore.slice(0, 8);
  const isWholeMonth = addDays(last, 1).endsWith('-01');
  const sameDay = monthBefore + last.slice(8);
  return {
    first: `${monthBefore}01`,
    last: isWholeMonth || sameDay > endOfMonthBefore ? endOfMonthBefore : sameDay,
  };
}

function countMovements(db: Database, member: Member, range: Range) {
  const sums = sumMovements(db, member, range);
  const describe = (transactionTypeId: number) => {
    const {amount, count} = addUp(sums, {transactionTypeId});
    return {quantity: count, value: amount};
  };
  return {sells: describe(SALE), spends: describe(EXPENSE)};
}

function summarize(db: Database, member: Member, range: Range, earlier: Range) {
  const now = countMovements(db, member, range);
  const before = countMovements(db, member, earlier);
  const {amount, transactions} = sumDebts(db, member, SALE);
  // A trend judges: more expenses are bad news.
  const compare = (change: number, isGoodWhenUp: boolean) => {
    const judgement = change > 0 === isGoodWhenUp ? 'POSITIVE' : 'NEGATIVE';
    return {trend: change === 0 ? 'NEUTRAL' : judgement, value: Math.abs(change)};
  };

  return {
    ...now,
    cash_closing: money(now.sells.value - now.spends.value),
    debts_receivable: {quantity: transactions, value: amount},
    isIncomeInsight: true,
    incomeInsight: compare(money(now.sells.value - before.sells.value), true),
    isSpendInsight: true,
    spendInsight: compare(money(now.spends.value - before.spends.value), false),
    // Otherwise the texts invite to areas that the app doesn't have.
    extraIncome: true,
    b2bService: false,
  };
}
