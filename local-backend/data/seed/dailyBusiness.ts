/*
 * Makes up the ordinary sales and expenses of both stores, from a fixed number of days ago until
 * today. Products are read from the database, so they must be seeded first. For most days sales
 * are drawn until their sum reaches a target, then they get times that follow the store's busy
 * hours. The draws made here share one seeded generator, so adding, removing or moving one changes
 * what is drawn after it. The entries go back to the caller unsaved.
 */
import {CARD, CASH, DAVIPLATA, EXPENSE, NEQUI, TRANSFER} from '../../books/transactions';
import type {Database} from '../database';
import {cafeClients, clients, type Contact} from './catalogue';
import {createChance, idOf} from './chance';
import type {Books, Entry, Line} from './Entry';
import {listShopExpenses} from './shopExpenses';
import {createRush, DAY, during, listTimes, startOfToday} from './time';

const SHOP_DAYS = 120;
export const CAFE_DAYS = 80;
const LARGE_MONTH = 5_000;

/** More often in cash than in any other way. */
const methods = [CASH, CASH, CASH, CASH, CASH, NEQUI, NEQUI, DAVIPLATA, CARD, CARD, TRANSFER];

/** What part of an ordinary day's money the days of a week bring, from Sunday on. */
const week = [0.8, 0.85, 0.9, 0.95, 1, 1.2, 1.3];

/** Breakfast, lunch and the way home. */
const shopRush = createRush([7, 9, 6, 4, 5, 8, 6, 3, 4, 7, 10, 12, 9, 3]);
/** The café pauses before noon. */
const cafeRush = createRush([6, 9, 8, 5, 0, 12, 14, 6, 4, 7, 6, 4, 3, 0]);

type Sale = Omit<Entry, 'date' | 'userId'>;

interface Product {
  id: string;
  name: string;
  price: number;
  cost: number;
}

/**
 * Products with variants are left out, since a line made here names no variant. Creation time
 * follows the catalogue, which puts the popular goods first.
 */
const listProducts = (db: Database, storeId: string) =>
  db.all<Product>(
    `SELECT id, name, price, cost FROM products
     WHERE storeId = :storeId AND id NOT IN (SELECT productId FROM variants) ORDER BY createdAt`,
    {storeId},
  );

/** The ordinary sales and expenses of both stores. */
export function listDailyBusiness(db: Database, {shop, cafe, ownerId, sellerIds, isLarge}: Books) {
  const chance = createChance(2_026);
  const [luis, valentina] = sellerIds;
  // Whoever is free at the counter.
  const staff = [ownerId, luis, ownerId, valentina, luis, ownerId, ownerId, valentina, luis, ownerId];
  const goods = listProducts(db, shop.id);
  const dishes = listProducts(db, cafe.id);

  const sell = (products: Product[], regulars: Contact[]): Sale => {
    const paymentTypeId = chance.pick(methods);
    // Some people only write down the amount.
    if (chance.draw() < 0.08) return {paymentTypeId, value: chance.between(6, 50) * 500, description: 'Venta'};

    // What is listed first is what most people come for.
    const choose = () => products[Math.floor(chance.draw() ** 1.5 * products.length)]!;
    // A product drawn twice counts once, so four draws may give fewer lines. Raising the draw to
    // the power 1.5 favours the front of the list: 0.5 becomes about 0.35, which is index 15 of 43
    // instead of 21.
    const chosen = new Set(Array.from({length: chance.between(1, 4)}, choose));
    const lines: Line[] = [...chosen].map(({id, ...product}) => ({
      ...product,
      productId: id,
      amount: product.price < 1_000 ? chance.between(3, 10) : chance.pick([1, 1, 1, 2, 2, 3]),
    }));
    // A fraction of the sum, not an amount: 0.1 turns 20,000 into 18,000.
    const discount = chance.draw() < 0.05 ? 0.1 : 0;
    const sum = lines.reduce((total, {price, amount}) => total + price * amount, 0);
    return {
      paymentTypeId,
      lines,
      value: Math.round(sum * (1 - discount)),
      description: lines.map(({amount, name}) => `${amount} ${name}`).join(', '),
      ...(chance.draw() < 0.12 && {contactId: idOf(chance.pick(regulars)[0])}),
      ...(discount > 0 && {discounts: [{id: idOf('discount'), name: 'discount', value: discount}]}),
    };
  };

  /** As many sales as it takes to reach the day's money. */
  const fillDay = (daysAgo: number, money: number, sellNext: () => Sale) => {
    const weekday = new Date(startOfToday() - daysAgo * DAY).getUTCDay();
    // Business grows, and these days are good ones.
    const wanted = money * week[weekday]! * (1 - daysAgo / 600) * (daysAgo < 7 ? 1.12 : 1);
    const sales: Sale[] = [];
    // The last sale may pass the target, so a day brings at least what was wanted. A Saturday
    // three days ago wants 260,000 × 1.3 × 0.995 × 1.12, about 376,700.
    for (let sum = 0; sum < wanted; sum += sales.at(-1)!.value) sales.push(sellNext());
    return sales;
  };

  // Cuts the day into as many equal parts as there are sales and draws a moment in each: of four
  // sales, the third falls between 0.5 and 0.75 before the rush shifts it.
  const spread = (sales: Sale[], rush: typeof shopRush) =>
    sales.map((_, index) => rush((index + chance.draw()) / sales.length));

  const shopEntries: Entry[] = [];
  const cafeEntries: Entry[] = [];
  const sellGoods = () => sell(goods, clients);
  for (let daysAgo = SHOP_DAYS; daysAgo >= 0; daysAgo--) {
    // Yesterday was market day.
    const sales = daysAgo === 1 ? Array.from({length: 45}, sellGoods) : fillDay(daysAgo, 260_000, sellGoods);
    // Goes over the times, not the sales, so a sale that gets no time is dropped.
    listTimes(daysAgo, spread(sales, shopRush)).forEach((date, index) => {
      shopEntries.push({...sales[index]!, userId: staff[index % staff.length]!, date});
    });
    for (const expense of listShopExpenses(daysAgo)) {
      shopEntries.push({...expense, transactionTypeId: EXPENSE, date: during(daysAgo, 0.3), userId: ownerId});
    }
  }
  for (let daysAgo = CAFE_DAYS; daysAgo >= 0; daysAgo--) {
    const sales = fillDay(daysAgo, 310_000, () => sell(dishes, cafeClients));
    listTimes(daysAgo, spread(sales, cafeRush)).forEach((date, index) => {
      cafeEntries.push({...sales[index]!, date, userId: ownerId});
    });
  }
  if (isLarge) {
    const now = Date.now();
    const firstOfMonth = startOfToday() - (new Date(startOfToday()).getUTCDate() - 1) * DAY;
    for (let index = 0; index < LARGE_MONTH; index++) {
      // The half step puts each sale in the middle of its share of the month so far, which keeps
      // them all before now.
      const date = firstOfMonth + ((now - firstOfMonth) * (index + 0.5)) / LARGE_MONTH;
      shopEntries.push({...sellGoods(), date, userId: index % 3 === 0 ? luis : ownerId});
    }
  }
  return {shopEntries, cafeEntries};
}
