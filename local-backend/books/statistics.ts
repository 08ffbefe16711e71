import {ROLE} from '@/modules/core/tables/roles';
import {SPEND_CATEGORY_TYPES} from '@/modules/core/tables/spendCategories';
import type {Database} from '../data/database';
import type {Member} from '../http/access';
import {addUp, sumEarnings, sumMovements} from '../routes/balance';
import {addDays, countDays, startOfDay, toDay, wholeDays, type Range} from './calendar';
import {money} from './money';
import {EXPENSE, PAID, SALE} from './transactions';

export interface Period extends Range {
  timeUnit: string;
  timeZone: string;
}

const toHundredths = (amount: number) => Math.round(money(amount * 100)) / 100;

const toShare = (part: number, whole: number) => toHundredths((part / whole) * 100);

/** The change in percent. Nothing can be said of a first amount after none. */
function toMargin(amount: number, earlier: number) {
  if (earlier === 0) return amount === 0 ? 0 : null;
  return toShare(amount - earlier, Math.abs(earlier));
}

/** A day is compared with the same weekday, everything else with what came just before it. */
function getWholeEarlierRange({startDate, endDate, timeUnit, timeZone}: Period) {
  const first = toDay(startDate, timeZone);
  const last = toDay(endDate, timeZone);
  if (timeUnit === 'month') {
    const endOfMonth = addDays(`${first.slice(0, 7)}-01`, -1);
    return wholeDays(`${endOfMonth.slice(0, 7)}-01`, endOfMonth, timeZone);
  }
  const distance = timeUnit === 'today' ? 7 : countDays(first, last);
  return wholeDays(addDays(first, -distance), addDays(last, -distance), timeZone);
}

/** What still runs is compared with as much of what was before, so that a morning isn't held against a whole day. */
export function getEarlierRange(period: Period, now = Date.now()): Range {
  const earlier = getWholeEarlierRange(period);
  if (now < period.startDate || now > period.endDate) return earlier;
  const elapsed = now - startOfDay(toDay(period.startDate, period.timeZone), period.timeZone);
  return {...earlier, endDate: Math.min(earlier.endDate, earlier.startDate + elapsed)};
}

const describeInterval = (period: Period) => {
  const {startDate, endDate} = getEarlierRange(period);
  const toText = (instant: number) => new Date(instant).toISOString();
  return {timeUnit: period.timeUnit, startDate: toText(startDate), endDate: toText(endDate)};
};

const sumSales = (db: Database, member: Member, range: Range) =>
  addUp(sumMovements(db, member, range), {transactionTypeId: SALE}).amount;

function sumProfit(db: Database, member: Member, range: Range) {
  const {revenue, cost} = sumEarnings(db, member, range, false);
  return money(revenue - cost);
}

export function getSales(db: Database, member: Member, period: Period) {
  const earlier = getEarlierRange(period);
  const totalSales = sumSales(db, member, period);
  const totalProfit = sumProfit(db, member, period);
  return {
    totalSales,
    totalSalesMargin: toMargin(totalSales, sumSales(db, member, earlier)),
    totalProfit,
    totalProfitMargin: toMargin(totalProfit, sumProfit(db, member, earlier)),
    interval: describeInterval(period),
  };
}

const PAID_SALES = `transactions.storeId = :storeId AND transactions.date BETWEEN :startDate AND :endDate
  AND transactions.deletedAt IS NULL AND transactionTypeId = ${SALE} AND transactionStatusId = ${PAID}
  AND (:onlyUser IS NULL OR transactions.userId = :onlyUser)`;

const paidSales = ({storeId, userId, isLimited}: Member, {startDate, endDate}: Range) => ({
  storeId,
  startDate,
  endDate,
  onlyUser: isLimited ? userId : null,
});

interface SoldProduct {
  productId: string;
  productName: string;
  imageUrl: string | null;
  quantitySold: number;
  totalSales: number;
  /** In how many sales it was. */
  sales: number;
}

/** What each product brought in, best first. A discount on the whole sale lowers each of its lines alike. */
export function listSoldProducts(db: Database, member: Member, range: Range) {
  const products = db.all<SoldProduct>(
    `SELECT sold.id AS productId, coalesce(products.name, sold.name) AS productName, imageUrl, quantitySold, totalSales,
       sales
     FROM (
       SELECT coalesce(productId, name) AS id, name, total(amount) AS quantitySold,
         total(price * amount * share) AS totalSales, count(DISTINCT transactionId) AS sales
       FROM (
         SELECT id AS saleId, 1 - (SELECT total(value ->> 'value') FROM json_each(discounts)) AS share
         FROM transactions WHERE ${PAID_SALES}
       ) JOIN transactionLines ON transactionId = saleId
       GROUP BY 1
     ) AS sold LEFT JOIN products ON products.id = sold.id
     ORDER BY totalSales DESC, quantitySold DESC, productName`,
    paidSales(member, range),
  );
  return products.map(({quantitySold, totalSales, ...product}) => ({
    ...product,
    quantitySold: money(quantitySold),
    totalSales: toHundredths(totalSales),
  }));
}

export function compareProducts(db: Database, member: Member, period: Period) {
  const earlier = new Map(
    listSoldProducts(db, member, getEarlierRange(period)).map(({productId, totalSales}) => [productId, totalSales]),
  );
  return listSoldProducts(db, member, period).map((product, index) => ({
    ...product,
    imageUrl: product.imageUrl ?? '',
    totalSalesMargin: toMargin(product.totalSales, earlier.get(product.productId) ?? 0),
    mostSold: index === 0,
  }));
}

/** The days with sales, newest first. */
export function listDailyProfit(db: Database, member: Member, {startDate, endDate, timeZone}: Period) {
  const last = toDay(endDate, timeZone);
  return Array.from({length: countDays(toDay(startDate, timeZone), last)}, (_, index) => addDays(last, -index))
    .map((date) => ({date, ...sumEarnings(db, member, wholeDays(date, date, timeZone), false)}))
    .filter(({sales}) => sales > 0)
    .map(({date, revenue, cost}) => {
      const profit = money(revenue - cost);
      const marginPercentage = revenue === 0 ? 0 : toShare(profit, revenue);
      return {date, totalSold: revenue, profit, marginPercentage, isProfitable: profit > 0};
    });
}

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

/** Who sold in the range, best first. The owner is nobody's employee. */
export function getEmployees(db: Database, member: Member, range: Range) {
  const sums = sumMovements(db, member, range);
  const quantities = new Map(
    db
      .all<{userId: string; quantity: number}>(
        `SELECT userId, total(amount) AS quantity
         FROM transactions JOIN transactionLines ON transactionId = transactions.id
         WHERE ${PAID_SALES} GROUP BY userId`,
        paidSales(member, range),
      )
      .map(({userId, quantity}) => [userId, money(quantity)]),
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
      totalSales: addUp(sums, {transactionTypeId: SALE, userId}).amount,
      totalQuantitySales: quantities.get(userId) ?? 0,
    }))
    .filter(({totalSales}) => totalSales > 0)
    .sort((first, second) => second.totalSales - first.totalSales)
    .map((employee, index) => ({...employee, isStarEmployee: index === 0}));

  const total = salesDetail.reduce((sum, {totalSales}) => sum + totalSales, 0);
  return {averageSales: salesDetail.length === 0 ? 0 : toHundredths(total / salesDetail.length), salesDetail};
}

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
    `SELECT paymentTypeId, total(json_extract(tip, '$.value')) AS amount FROM transactions
     WHERE ${PAID_SALES} AND tip IS NOT NULL GROUP BY paymentTypeId`,
    paidSales(member, range),
  );
  const categorized = sumBy(
    tips,
    ({paymentTypeId}) => tipCategories[paymentTypeId] ?? 'other',
    ({amount}) => amount,
  );
  const all = money(tips.reduce((sum, {amount}) => sum + amount, 0));
  return [{id: 'all_tips', amount: all}, ...[...categorized].map(([id, amount]) => ({id, amount}))];
}
