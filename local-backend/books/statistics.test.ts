import {ROLE} from '@/modules/core/tables/roles';
import {ANA, LUIS, startTestBackend} from '../testClient';
import {getEarlierRange} from './statistics';

const server = startTestBackend();
afterAll(server.stop);
beforeEach(server.backend.reset);

const TIME_ZONE = 'America/Bogota';
const SALE = 1;
const EXPENSE = 2;

/** An hour of a day in Colombia, which is five hours behind. */
const at = (day: string, hour = 12) => Date.parse(`${day}T00:00:00Z`) + (hour + 5) * 3_600_000;

const range = (first: string, last = first) => ({startDate: at(first, 0), endDate: at(last, 24) - 1});

/** A store with nothing but what a test records. */
async function openStore() {
  const ana = await server.signIn(ANA);
  const store = await ana.createStore();
  const record = async (day: string, value: number, transaction: object = {}, lists: object = {}, as = ana) => {
    const fixed = {transactionTypeId: SALE, transactionStatusId: 1, paymentTypeId: 1, storeId: store.id};
    const body = {transaction: {...fixed, date: at(day), value, ...transaction}, ...lists};
    return (await as.post('/core/transactions', body)).body.id as string;
  };
  const read = async (path: string, timeUnit: string, first: string, last?: string, as = ana) => {
    const {startDate, endDate} = range(first, last);
    const query = new URLSearchParams({
      startDate: new Date(startDate).toISOString(),
      endDate: new Date(endDate).toISOString(),
      timezone: TIME_ZONE,
      timeUnit,
      dataTypes: 'totalSales,totalProfit,soldProducts,dailyProfit',
    });
    return (await as.get(`/core/${path}/${store.id}?${query}`)).body;
  };
  const hireLuis = async (role: number) => {
    await ana.post(`/core/employees/create-employee/${store.id}`, {name: 'Luis Paz', phone: LUIS, role});
    return server.signIn(LUIS);
  };
  const sellOnCredit = async (day: string, value: number, lists: object, as: typeof ana) => {
    const marta = {name: 'Marta', phone: '300', countryId: 1, contactTypeId: 1};
    const [{id: contactId}] = (await ana.post(`/core/contacts/${store.id}`, marta)).body;
    const transactionId = await record(day, value, {transactionStatusId: 2, paymentTypeId: 6, contactId}, lists, as);
    return (paidOn: string, amount: number) =>
      ana.post('/core/payments', [{id: paidOn, transactionId, value: amount, date: at(paidOn), paymentTypeId: 1}]);
  };
  return {ana, store, record, read, hireLuis, sellOnCredit};
}

it.each([
  {timeUnit: 'today', first: '2026-03-11', last: '2026-03-11', earlier: '2026-03-04', outside: '2026-03-10'},
  {timeUnit: 'week', first: '2026-03-09', last: '2026-03-15', earlier: '2026-03-02', outside: '2026-03-01'},
  {timeUnit: 'month', first: '2026-03-01', last: '2026-03-31', earlier: '2026-02-01', outside: '2026-01-31'},
  {timeUnit: 'custom', first: '2026-03-10', last: '2026-03-12', earlier: '2026-03-07', outside: '2026-03-06'},
])('compares $timeUnit with the right days', async ({timeUnit, first, last, earlier, outside}) => {
  const {record, read} = await openStore();
  await record(first, 130);
  await record(earlier, 120, {date: at(earlier, 0)});
  await record(outside, 999, {date: at(outside, 24) - 1});

  expect(await read('stats/sales', timeUnit, first, last)).toMatchObject({
    totalSales: 130,
    totalSalesMargin: 8.33,
    interval: {timeUnit},
  });
});

it.each([
  {timeUnit: 'today', first: '2026-03-11', last: '2026-03-11', now: at('2026-03-11', 9), until: at('2026-03-04', 9)},
  {timeUnit: 'week', first: '2026-03-09', last: '2026-03-15', now: at('2026-03-09', 9), until: at('2026-03-02', 9)},
  {timeUnit: 'month', first: '2026-03-01', last: '2026-03-31', now: at('2026-03-30'), until: at('2026-02-28', 24) - 1},
])('compares a $timeUnit that still runs with as much of the earlier one', ({timeUnit, first, last, now, until}) => {
  const period = {...range(first, last), timeUnit, timeZone: TIME_ZONE};
  expect(getEarlierRange(period, now).endDate).toBe(until);
});

it('says nothing of a change after days without any, and 0 between two of them', async () => {
  const {record, read} = await openStore();
  await record('2026-03-11', 100);
  expect(await read('stats/sales', 'today', '2026-03-11')).toMatchObject({totalSalesMargin: null});
  expect(await read('stats/expenses', 'today', '2026-03-11')).toMatchObject({totalExpensesMargin: 0});
});

it('spreads the discount of a sale over its products, and lists the best product and the newest day first', async () => {
  const {ana, store, record, read} = await openStore();
  const addProduct = async (name: string, price: number) => {
    const product = {name, price, cost: price / 2};
    const {id: productId} = (await ana.post('/core/v3/products', {...product, storeId: store.id})).body;
    return (amount: number) => ({...product, productId, amount});
  };
  const bread = await addProduct('bread', 10);
  const oil = await addProduct('oil', 80);
  const discounts = [{id: 'discount', name: 'discount', value: 0.1}];
  await record('2026-03-10', 108, {}, {products: [bread(4), oil(1)], discounts});
  await record('2026-03-11', 30, {}, {products: [bread(3)]});
  await record('2026-03-11', 5);

  expect(await read('stats/sales', 'week', '2026-03-09', '2026-03-15')).toMatchObject({
    totalSales: 143,
    totalProfit: 68,
    soldProducts: [
      {productName: 'oil', quantitySold: 1, totalSales: 72, mostSold: false},
      {productName: 'bread', quantitySold: 7, totalSales: 66, mostSold: true},
    ],
    dailyProfit: [
      {date: '2026-03-11', totalSold: 35, profit: 20, marginPercentage: 57.14, isProfitable: true},
      {date: '2026-03-10', totalSold: 108, profit: 48},
    ],
  });
});

it('shows what was charged for a product, not what the rounded fraction of its discount makes of it', async () => {
  const {record, read} = await openStore();
  const lists = {
    products: [{name: 'coat', price: 15_000_000, amount: 1}],
    discounts: [{id: 'discount', name: 'discount', value: 0.333333}],
    tip: {value: 50},
    deliveryCost: {value: 7},
  };
  await record('2026-03-11', 10_000_057, {}, lists);
  expect(await read('stats/sales', 'today', '2026-03-11')).toMatchObject({soldProducts: [{totalSales: 10_000_000}]});
});

it('shares expenses out by category, largest first', async () => {
  const {record, read} = await openStore();
  const [rent, others] = ['74f46506-4706-516c-b6fb-125423226de2', '5a451d32-ef9b-5887-a4d0-bf4dd58d0223'];
  await record('2026-03-11', 40, {transactionTypeId: EXPENSE});
  await record('2026-03-11', 200, {transactionTypeId: EXPENSE, spendCategoryId: rent});
  await record('2026-03-04', 100, {transactionTypeId: EXPENSE, spendCategoryId: rent});

  expect(await read('stats/expenses', 'today', '2026-03-11')).toMatchObject({
    totalExpenses: 240,
    totalExpensesMargin: 140,
    expensesDetail: [
      {spendCategory: rent, totalExpenses: 200, totalSpentMargin: 100, percentage: 83.33},
      {spendCategory: others, totalExpenses: 40, totalSpentMargin: null, percentage: 16.67},
    ],
  });
});

it('shows what employees sold, and a seller only the own sales', async () => {
  const {record, read, hireLuis} = await openStore();
  const luis = await hireLuis(ROLE.EMPLOYEE_LIMITED);
  await record('2026-03-11', 500, {}, {tip: {value: 50}});
  await record('2026-03-11', 80, {paymentTypeId: 13}, {tip: {value: 8}}, luis);

  expect(await read('stats/employees', 'today', '2026-03-11')).toEqual({
    averageSales: 80,
    salesDetail: [
      {id: expect.any(String), name: 'Luis Paz', totalSales: 80, totalQuantitySales: 0, isStarEmployee: true},
    ],
  });
  expect(await read('stats/sales', 'today', '2026-03-11', undefined, luis)).toMatchObject({totalSales: 80});
  expect(await read('transaction-tips/tips-categorized', 'today', '2026-03-11')).toEqual([
    {id: 'all_tips', amount: 58},
    {id: 'cash', amount: 50},
    {id: 'nequi', amount: 8},
  ]);
});

it("counts a sale on credit as its seller's, though the balance shows the payment to who took it", async () => {
  const {store, record, read, hireLuis, sellOnCredit} = await openStore();
  const luis = await hireLuis(ROLE.EMPLOYEE_LIMITED);
  const day = '2026-03-11';
  const pay = await sellOnCredit(day, 100, {products: [{name: 'bread', price: 100, cost: 60}]}, luis);
  await pay(day, 50);
  await record(day, 7);

  expect(await read('stats/sales', 'today', day, undefined, luis)).toMatchObject({
    totalSales: 50,
    totalProfit: 20,
    soldProducts: [{productName: 'bread', totalSales: 50}],
  });
  const employees = await read('stats/employees', 'today', day);
  expect(employees).toMatchObject({salesDetail: [{name: 'Luis Paz', totalSales: 50}]});
  expect(await read('stats/employees', 'today', day, undefined, luis)).toEqual(employees);
  const {startDate, endDate} = range(day);
  const balance = await luis.get(`/core/balance/${store.id}?startDate=${startDate}&endDate=${endDate}`);
  expect(balance.body).toMatchObject({sales: 0});
});

it('counts a payment on its day as that share of its sale, without the tip where there is talk of profit', async () => {
  const {ana, store, read, hireLuis, sellOnCredit} = await openStore();
  const luis = await hireLuis(ROLE.EMPLOYEE);
  const lists = {products: [{name: 'bread', price: 50, cost: 30, amount: 2}], tip: {value: 10}};
  const pay = await sellOnCredit('2026-03-10', 110, lists, luis);
  await pay('2026-03-11', 33);
  await pay('2026-03-12', 77);

  expect(await read('stats/sales', 'today', '2026-03-10')).toMatchObject({totalSales: 0, totalProfit: 0});
  expect(await read('stats/sales', 'week', '2026-03-09', '2026-03-15')).toMatchObject({
    totalSales: 110,
    totalProfit: 40,
    soldProducts: [{productName: 'bread', quantitySold: 2, totalSales: 100}],
    dailyProfit: [
      {date: '2026-03-12', totalSold: 70, profit: 28},
      {date: '2026-03-11', totalSold: 30, profit: 12},
    ],
  });
  expect(await read('stats/employees', 'today', '2026-03-11')).toMatchObject({
    salesDetail: [{name: 'Luis Paz', totalSales: 33, totalQuantitySales: 0.6}],
  });
  expect(await read('transaction-tips/tips-categorized', 'today', '2026-03-11')).toEqual([
    {id: 'all_tips', amount: 3},
    {id: 'cash', amount: 3},
  ]);
  const {startDate: dateInit, endDate: dateEnd} = range('2026-03-09', '2026-03-15');
  const asked = {storeId: store.id, dateInit, dateEnd};
  const {body} = await ana.post('/orchestrator/transaction/generate-profits-balance', asked);
  expect(body).toEqual({stockCount: 1, stockSales: 100, stockGains: 40});
});

it('agrees with the balance of the same days', async () => {
  const ana = await server.signIn(ANA);
  const shop = ana.stores[0].id;
  const startDate = Date.now() - 40 * 86_400_000;
  const endDate = Date.now();
  const query = new URLSearchParams({
    startDate: new Date(startDate).toISOString(),
    endDate: new Date(endDate).toISOString(),
    timezone: TIME_ZONE,
  });

  const balance = (await ana.get(`/core/balance/${shop}?startDate=${startDate}&endDate=${endDate}`)).body;
  const methods = `storeId=${shop}&startDate=${startDate}&endDate=${endDate}`;
  const {earnings} = (await ana.get(`/core/transactions/payment-types?${methods}`)).body;
  const sales = (await ana.get(`/core/stats/sales/${shop}?${query}`)).body;
  const expenses = (await ana.get(`/core/stats/expenses/${shop}?${query}`)).body;
  expect([earnings.totalSales, sales.totalSales, expenses.totalExpenses, sales.totalProfit]).toEqual([
    balance.sales,
    balance.sales,
    balance.spendings,
    earnings.profit,
  ]);
});
