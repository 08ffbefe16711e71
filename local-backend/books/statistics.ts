/*
 * Turns paid sales, earnings and money movements into the figures of a statistics screen: totals,
 * best sellers, daily profit, expenses, sellers and tips. Sales, expenses and products are read
 * twice, for the period asked for and for the range that getEarlierRange gives, and toMargin makes
 * a percentage of the two. The queries on PAID_SALES take their parameters from withinReach and
 * the range, so what a member may see limits every sum from them. Amounts are added up in SQL or
 * by sumBy first and rounded to hundredths afterwards where they are shares or quantities.
 */
import {ROLE} from '@/modules/core/tables/roles';
import {SPEND_CATEGORY_TYPES} from '@/modules/core/tables/spendCategories';
import type {Database} from '../data/database';
import {withinReach, type Member} from '../http/access';
import {addDays, countDays, startOfDay, toDay, wholeDays, type Range} from './calendar';
import {PAID_SALES, sumEarnings} from './earnings';
import {money} from './money';
import {addUp, sumMovements} from './movements';
import {EXPENSE} from './transactions';

/**
 * The time unit picks the way of comparing: "month" and "today" have rules of their own in
 * getWholeEarlierRange, and any other text means the same number of days just before.
 */
export interface Period extends Range {
  timeUnit: string;
  /**
   * Decides on which calendar day an instant falls, so the same two instants can cover other days
   * in another zone.
   */
  timeZone: string;
}

/**
 * Scales first, so that two decimals outlive the rounding: 33.3333 becomes 3333.33, then 3333,
 * then 33.33.
 */
const toHundredths = (amount: number) => Math.round(money(amount * 100)) / 100;

/**
 * 1 of 3 gives 33.33. A whole of zero isn't handled here, so each caller checks for it before.
 */
const toShare = (part: number, whole: number) => toHundredths((part / whole) * 100);

/** The change in percent. Nothing can be said of a first amount after none. */
function toMargin(amount: number, earlier: number) {
  // Zero after zero is no change, while 50 after zero has no percentage and gives null, which
  // callers pass on as it is.
  if (earlier === 0) return amount === 0 ? 0 : null;
  // The absolute value keeps the sign right after a loss: from -50 to 50 is 100 / 50, a rise of
  // 200, where dividing by -50 would show a fall.
  return toShare(amount - earlier, Math.abs(earlier));
}

/** A day is compared with the same weekday, everything else with what came just before it. */
function getWholeEarlierRange({startDate, endDate, timeUnit, timeZone}: Period) {
  const first = toDay(startDate, timeZone);
  const last = toDay(endDate, timeZone);
  // Only the start counts here. For a period that starts on 15 March, the day before 1 March is
  // the last of February, and its first seven characters lead to 1 February, whatever the length
  // of either month.
  if (timeUnit === 'month') {
    const endOfMonth = addDays(`${first.slice(0, 7)}-01`, -1);
    return wholeDays(`${endOfMonth.slice(0, 7)}-01`, endOfMonth, timeZone);
  }
  // Moving both ends by the period's own length makes the ranges touch without overlapping: the
  // 10th to the 16th is 7 days and is compared with the 3rd to the 9th.
  const distance = timeUnit === 'today' ? 7 : countDays(first, last);
  return wholeDays(addDays(first, -distance), addDays(last, -distance), timeZone);
}

/** What still runs is compared with as much of what was before, so that a morning isn't held against a whole day. */
export function getEarlierRange(period: Period, now = Date.now()): Range {
  const earlier = getWholeEarlierRange(period);
  // A period that is over, or hasn't begun, is compared with the whole earlier range.
  if (now < period.startDate || now > period.endDate) return earlier;
  // Counted from the start of the first day. At ten in the morning of a "today" period, the same
  // weekday a week ago is cut at ten as well.
  const elapsed = now - startOfDay(toDay(period.startDate, period.timeZone), period.timeZone);
  // The minimum matters when the earlier range is shorter: on 31 March more time has passed than
  // February has, so the range stops at the end of February.
  return {...earlier, endDate: Math.min(earlier.endDate, earlier.startDate + elapsed)};
}

/**
 * These are the bounds of the earlier range, not of the period asked for, written as UTC text.
 */
const describeInterval = (period: Period) => {
  const {startDate, endDate} = getEarlierRange(period);
  const toText = (instant: number) => new Date(instant).toISOString();
  return {timeUnit: period.timeUnit, startDate: toText(startDate), endDate: toText(endDate)};
};

function sumSales(db: Database, member: Member, range: Range) {
  // An aggregate without GROUP BY gives one row even when no sale matches, and SQLite's total() is
  // then 0 where sum() would be null. The non-null assertion rests on this.
  const {total} = db.get<{total: number}>(`SELECT total(value) AS total FROM ${PAID_SALES}`, {
    ...withinReach(member),
    ...range,
  })!;
  return money(total);
}

export function getSales(db: Database, member: Member, period: Period) {
  const earlier = getEarlierRange(period);
  const totalSales = sumSales(db, member, period);
  const totalProfit = sumEarnings(db, member, period).profit;
  return {
    totalSales,
    totalSalesMargin: toMargin(totalSales, sumSales(db, member, earlier)),
    totalProfit,
    totalProfitMargin: toMargin(totalProfit, sumEarnings(db, member, earlier).profit),
    interval: describeInterval(period),
  };
}

interface SoldProduct {
  /**
   * Holds the line's name when the line has no product id, so such lines are grouped by name.
   */
  productId: string;
  productName: string;
  /**
   * Null also when no product has this id any more, as the join keeps what was sold without one.
   */
  imageUrl: string | null;
  quantitySold: number;
  totalSales: number;
  /** In how many sales it was. */
  sales: number;
}

/**
 * What each product brought in, best first. A discount on the whole sale lowers each of its lines alike, so that they
 * come to what was charged: the discount itself is stored as a rounded fraction.
 */
export function listSoldProducts(db: Database, member: Member, range: Range) {
  // Works from the inside out. A sale with lines of 100 of which 90 was charged gets a factor of
  // 0.9, so its line of 40 counts as 36, times the share; without discounts the factor is 1.
  const products = db.all<SoldProduct>(
    `SELECT sold.id AS productId, coalesce(products.name, sold.name) AS productName, imageUrl, quantitySold, totalSales,
       sales
     FROM (
       SELECT coalesce(productId, name) AS id, name, total(amount * share) AS quantitySold,
         total(price * amount * share * charged) AS totalSales, count(DISTINCT saleId) AS sales
       FROM (
         SELECT saleId, share, CASE discounts WHEN '[]' THEN 1 ELSE chargedForLines / (
           SELECT total(price * amount) FROM transactionLines WHERE transactionId = saleId) END AS charged
         FROM ${PAID_SALES}
       ) JOIN transactionLines ON transactionId = saleId
       GROUP BY 1
     ) AS sold LEFT JOIN products ON products.id = sold.id
     ORDER BY totalSales DESC, quantitySold DESC, productName`,
    {...withinReach(member), ...range},
  );
  // Rounded only after SQL has added everything up, so that small differences don't pile up.
  return products.map(({quantitySold, totalSales, ...product}) => ({
    ...product,
    quantitySold: toHundredths(quantitySold),
    totalSales: toHundredths(totalSales),
  }));
}

export function compareProducts(db: Database, member: Member, period: Period) {
  const earlier = new Map(
    listSoldProducts(db, member, getEarlierRange(period)).map(({productId, totalSales}) => [productId, totalSales]),
  );
  const products = listSoldProducts(db, member, period);
  // Without products this is -Infinity, nothing is found below and the result is an empty list.
  const mostUnits = Math.max(...products.map(({quantitySold}) => quantitySold));
  // Takes the first match, so of two products with equal units the one that brought in more is
  // marked, and never both.
  const best = products.find(({quantitySold}) => quantitySold === mostUnits);
  return products.map((product) => ({
    ...product,
    imageUrl: product.imageUrl ?? '',
    totalSalesMargin: toMargin(product.totalSales, earlier.get(product.productId) ?? 0),
    mostSold: product === best,
  }));
}

/** The days with sales, newest first. */
export function listDailyProfit(db: Database, member: Member, {startDate, endDate, timeZone}: Period) {
  const last = toDay(endDate, timeZone);
  // Counts back from the last day, which gives the order, and asks for the earnings of each day on
  // its own.
  return Array.from({length: countDays(toDay(startDate, timeZone), last)}, (_, index) => addDays(last, -index))
    .map((date) => ({date, ...sumEarnings(db, member, wholeDays(date, date, timeZone))}))
    .filter(({sales}) => sales > 0)
    .map(({date, revenue, profit}) => {
      // A day can have sales and no revenue, which would otherwise divide by zero. A profit of 20
      // on 80 gives 25.
      const marginPercentage = revenue === 0 ? 0 : toShare(profit, revenue);
      return {date, totalSold: revenue, profit, marginPercentage, isProfitable: profit > 0};
    });
}

/**
 * Keys keep the order in which they first appear, so a caller that needs another order has to
 * sort.
 */
function sumBy<Item>(items: Item[], getKey: (item: Item) => string, getAmount: (item: Item) => number) {
  const sums = new Map<string, number>();
  for (const item of items) {
    const key = getKey(item);
    sums.set(key, money((sums.get(key) ?? 0) + getAmount(item)));
  }
  return sums;
}

const categories: string[] = Object.values(SPEND_CATEGORY_TYPES);

/** The expenses by category, largest first; what has none that the app offers counts as "others". */
export function sumByCategory(movements: ReturnType<typeof sumMovements>) {
  const expenses = movements.filter(({transactionTypeId}) => transactionTypeId === EXPENSE);
  const getCategory = ({spendCategoryId}: (typeof expenses)[number]) =>
    categories.find((id) => id === spendCategoryId) ?? SPEND_CATEGORY_TYPES.OTHERS;
  return [...sumBy(expenses, getCategory, ({total}) => total)]
    .map(([spendCategory, amount]) => ({spendCategory, amount}))
    .sort((first, second) => second.amount - first.amount);
}

function sumExpenses(db: Database, member: Member, range: Range) {
  const movements = sumMovements(db, member, range);
  return {total: addUp(movements, {transactionTypeId: EXPENSE}).amount, categories: sumByCategory(movements)};
}

export function getExpenses(db: Database, member: Member, period: Period) {
  const {total, categories: current} = sumExpenses(db, member, period);
  const earlier = sumExpenses(db, member, getEarlierRange(period));
  // A category without earlier spending counts as 0 and so gets a null margin. One with earlier
  // spending alone isn't listed, though it is part of the earlier total.
  const earlierAmounts = new Map(earlier.categories.map(({spendCategory, amount}) => [spendCategory, amount]));
  return {
    totalExpenses: total,
    totalExpensesMargin: toMargin(total, earlier.total),
    interval: describeInterval(period),
    expensesDetail: current.map(({spendCategory, amount}) => ({
      spendCategory,
      totalExpenses: amount,
      totalSpentMargin: toMargin(amount, earlierAmounts.get(spendCategory) ?? 0),
      percentage: total === 0 ? 0 : toShare(amount, total),
    })),
  };
}

/** Who sold what was paid in the range, whoever took the money, best first. The owner is nobody's employee. */
export function getEmployees(db: Database, member: Member, range: Range) {
  // Keyed by the seller's user id, which is what the employee records are matched on below. The
  // quantity is all units of the sale times the share.
  const sold = new Map(
    db
      .all<{sellerId: string; amount: number; quantity: number}>(
        `SELECT sellerId, total(value) AS amount,
           total(share * (SELECT total(amount) FROM transactionLines WHERE transactionId = saleId)) AS quantity
         FROM ${PAID_SALES} GROUP BY sellerId`,
        {...withinReach(member), ...range},
      )
      .map(({sellerId, ...sums}) => [sellerId, sums]),
  );
  // Somebody who left and came back has two records.
  const salesDetail = db
    .all<{id: string; name: string; userId: string}>(
      `SELECT id, name, userId, max(createdAt) FROM employees
       WHERE storeId = :storeId AND userId IS NOT NULL AND role <> ${ROLE.OWNER} GROUP BY userId`,
      {storeId: member.storeId},
    )
    .map(({id, name, userId}) => ({
      id,
      name,
      totalSales: money(sold.get(userId)?.amount),
      totalQuantitySales: toHundredths(sold.get(userId)?.quantity ?? 0),
    }))
    .filter(({totalSales}) => totalSales > 0)
    .sort((first, second) => second.totalSales - first.totalSales)
    .map((employee, index) => ({...employee, isStarEmployee: index === 0}));

  const total = salesDetail.reduce((sum, {totalSales}) => sum + totalSales, 0);
  // The average is over those who sold something: 300 and 100 give 200, however many others sold
  // nothing.
  return {averageSales: salesDetail.length === 0 ? 0 : toHundredths(total / salesDetail.length), salesDetail};
}

/**
 * Payment types without an entry are added together under "other".
 */
const tipCategories: Record<number, string> = {
  1: 'cash',
  2: 'card',
  3: 'draft',
  4: 'transfer_bank',
  7: 'payment_link',
  8: 'upon_delivery',
  11: 'online_payment',
  12: 'mpos',
  13: 'nequi',
  14: 'daviplata',
};

export function listTips(db: Database, member: Member, range: Range) {
  const tips = db.all<{paymentTypeId: number; amount: number}>(
    `SELECT paymentTypeId, total(tip * share) AS amount FROM ${PAID_SALES} WHERE tip > 0 GROUP BY paymentTypeId`,
    {...withinReach(member), ...range},
  );
  const categorized = sumBy(
    tips,
    ({paymentTypeId}) => tipCategories[paymentTypeId] ?? 'other',
    ({amount}) => amount,
  );
  const all = money(tips.reduce((sum, {amount}) => sum + amount, 0));
  // The sum of all tips comes first and is there even when there are none.
  return [{id: 'all_tips', amount: all}, ...[...categorized].map(([id, amount]) => ({id, amount}))];
}
