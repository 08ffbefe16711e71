import {SPEND_CATEGORY_TYPES} from '@/modules/core/tables/enumerations';
import {EXPENSE} from '../../books/transactions';
import type {Database} from '../database';
import {suppliers} from './catalogue';
import {createChance, idOf} from './chance';
import type {Books, Entry, Line} from './Entry';
import {DAY, during, startOfToday} from './time';

const DAYS = 60;
const LARGE_MONTH = 5_000;

const CASH = 1;
const CARD = 2;
const TRANSFER = 4;
const NEQUI = 13;

/** More often in cash than in any other way. */
const methods = [CASH, CASH, CASH, CASH, CASH, NEQUI, NEQUI, CARD, TRANSFER];

interface Product {
  id: string;
  name: string;
  price: number;
  cost: number;
}

const listProducts = (db: Database, storeId: string) =>
  db.all<Product>(
    `SELECT id, name, price, cost FROM products
     WHERE storeId = :storeId AND id NOT IN (SELECT productId FROM variants) ORDER BY createdAt`,
    {storeId},
  );

/** The ordinary sales and expenses of both stores. */
export function listDailyBusiness(db: Database, {shop, cafe, ownerId, sellerId, isLarge}: Books) {
  const chance = createChance(2_026);
  const goods = listProducts(db, shop.id);
  const dishes = listProducts(db, cafe.id);

  const sell = (products: Product[], date: number, userId: string): Entry => {
    const sale = {date, userId, paymentTypeId: chance.pick(methods)};
    // Some people only write down the amount.
    if (chance.draw() < 0.15) return {...sale, value: chance.between(2, 60) * 500, description: 'Venta'};

    const chosen = new Set(Array.from({length: chance.between(1, 4)}, () => chance.pick(products)));
    const lines: Line[] = [...chosen].map(({id, ...product}) => ({
      ...product,
      productId: id,
      amount: chance.pick([1, 1, 1, 2, 2, 3]),
    }));
    return {
      ...sale,
      lines,
      value: lines.reduce((sum, {price, amount}) => sum + price * amount, 0),
      description: lines.map(({amount, name}) => `${amount} ${name}`).join(', '),
    };
  };

  const shopEntries: Entry[] = [];
  const cafeEntries: Entry[] = [];
  for (let daysAgo = DAYS; daysAgo >= 0; daysAgo--) {
    // Yesterday was market day.
    const sales = daysAgo === 1 ? 45 : daysAgo === 0 ? 8 : chance.between(7, 14);
    for (let index = 0; index < sales; index++) {
      const userId = chance.draw() < 0.4 ? sellerId : ownerId;
      shopEntries.push(sell(goods, during(daysAgo, (index + 0.5) / sales), userId));
    }
    for (let index = 0; index < 5; index++) {
      cafeEntries.push(sell(dishes, during(daysAgo, (index + 0.5) / 5), ownerId));
    }
    for (const expense of listExpenses(daysAgo)) {
      shopEntries.push({...expense, transactionTypeId: EXPENSE, date: during(daysAgo, 0.3), userId: ownerId});
    }
  }
  if (isLarge) {
    const now = Date.now();
    const firstOfMonth = startOfToday() - (new Date(startOfToday()).getUTCDate() - 1) * DAY;
    for (let index = 0; index < LARGE_MONTH; index++) {
      const date = firstOfMonth + ((now - firstOfMonth) * (index + 0.5)) / LARGE_MONTH;
      shopEntries.push(sell(goods, date, index % 3 === 0 ? sellerId : ownerId));
    }
  }
  return {shopEntries, cafeEntries};
}

const {PRODUCT_INSUMOS, RENT, PAYROLL, SERVICES_PUBLIC, TRANSPORT} = SPEND_CATEGORY_TYPES;

/** Rent and services by the month, wages by the fortnight, goods every third day. */
function listExpenses(daysAgo: number) {
  const expenses: Omit<Entry, 'date' | 'userId'>[] = [];
  if (daysAgo % 30 === 5) {
    expenses.push({value: 900_000, description: 'Arriendo del local', spendCategoryId: RENT, paymentTypeId: TRANSFER});
    expenses.push({value: 186_400, description: 'Energía y agua', spendCategoryId: SERVICES_PUBLIC});
  }
  if (daysAgo % 15 === 2) {
    expenses.push({value: 480_000, description: 'Quincena de Luis', spendCategoryId: PAYROLL, paymentTypeId: NEQUI});
  }
  if (daysAgo % 3 === 0) {
    const [name] = suppliers[(daysAgo / 3) % suppliers.length]!;
    const value = 85_000 + (daysAgo % 7) * 12_500;
    expenses.push({value, description: `Surtido de ${name}`, spendCategoryId: PRODUCT_INSUMOS, contactId: idOf(name)});
  }
  if (daysAgo % 7 === 4) {
    expenses.push({value: 18_000, description: 'Acarreo de la plaza', spendCategoryId: TRANSPORT});
  }
  return expenses;
}
