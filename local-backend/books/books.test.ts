import {ANA, LUIS, startTestBackend} from '../testClient';

const server = startTestBackend();
afterAll(server.stop);
beforeEach(server.backend.reset);

const SALE = 1;
const EXPENSE = 2;
const CREDIT = {transactionStatusId: 2, paymentTypeId: 6};

/** Ana in a new store, where nothing else adds to the sums. */
async function openStore(countryId = 1) {
  const ana = await server.signIn(ANA);
  const store = await ana.createStore({countryId});
  const range = server.today();

  return {
    ...ana,
    store,
    range,
    record: async (transaction: object, lists: object = {}) => {
      const {status, body} = await ana.post('/core/transactions', {
        transaction: {
          transactionTypeId: SALE,
          transactionStatusId: 1,
          paymentTypeId: 1,
          date: Date.now(),
          description: 'Venta',
          storeId: store.id,
          originId: 1,
          isOffline: false,
          ...transaction,
        },
        products: [],
        variants: [],
        ...lists,
      });
      return status === 201 ? (body.id as string) : `refused: ${body.message}`;
    },
    addContact: async (name: string, contactTypeId = 1) =>
      (await ana.post(`/core/contacts/${store.id}`, {name, phone: name, countryId: 1, contactTypeId, originId: 1}))
        .body[0].id as string,
    addProduct: async (product: object) =>
      (
        await ana.post('/core/v3/products', {
          storeId: store.id,
          price: 1_000,
          cost: 600,
          stock: 10,
          variants: [],
          ...product,
        })
      ).body,
    getStock: async (id: string) => (await ana.get(`/core/v1/products/${id}/variants`)).body,
    pay: async (transactionId: string, value: number, id: string = crypto.randomUUID()) =>
      ana.post('/core/payments', [{id, transactionId, value, date: Date.now(), description: '', paymentTypeId: '4'}]),
    changePayment: async (id: string, value: number) =>
      ana.put('/core/payments', [{id, value, date: Date.now(), description: '', paymentTypeId: '4'}]),
    readBalance: async () => (await ana.get(`/core/balance/${store.id}?${range}`)).body,
    readRows: async (query = '') => (await ana.get(`/core/transactions/stores/${store.id}?${range}${query}`)).body,
    readDebts: async () => (await ana.get(`/core/balance/${store.id}/debts`)).body,
  };
}

it('adds money up without drift', async () => {
  const shop = await openStore();
  for (const value of [0.1, 0.2, 0.7]) await shop.record({value});
  await shop.record({value: 0.3, transactionTypeId: EXPENSE});

  expect(await shop.readBalance()).toEqual({sales: 1, spendings: 0.3, utility: 0.7});
});

it('shows every write in the next read', async () => {
  const shop = await openStore();
  const id = await shop.record({value: 5_000, description: 'Café'});
  expect(await shop.readRows('&search=cafe&paymentTypeId[]=1')).toMatchObject([
    {id, transactionId: id, value: 5_000, isPartialPayment: false, transactionCount: 1},
  ]);

  await shop.patch(`/core/transactions/${id}`, {transaction: {value: 7_000, paymentTypeId: 13}});
  expect(await shop.readRows('&paymentTypeId[0]=1')).toEqual([]);
  expect(await shop.readRows('&paymentTypeId=13')).toMatchObject([{value: 7_000, description: 'Café'}]);

  await shop.delete(`/core/transactions/${id}`);
  expect(await shop.readRows()).toEqual([]);
  expect((await shop.get(`/core/transactions/${id}`)).status).toBe(404);
  expect(await shop.readBalance()).toEqual({sales: 0, spendings: 0, utility: 0});
});

it('counts what was sold on credit when it is paid, and as a debt until then', async () => {
  const shop = await openStore();
  const contactId = await shop.addContact('Marta');
  expect(await shop.record({value: 100, ...CREDIT})).toBe('refused: A debt needs a contact');
  const debt = await shop.record({value: 100, ...CREDIT, contactId});
  const readStatus = async () => (await shop.get(`/core/transactions/${debt}`)).body.transaction.transactionStatusId;

  expect(await shop.readRows()).toEqual([]);
  expect(await shop.readDebts()).toMatchObject({salesDebts: 100, clientsCount: 1, clientsTransactionsCount: 1});

  const id = crypto.randomUUID();
  await shop.pay(debt, 30, id);
  await shop.pay(debt, 30, id);
  expect(await shop.readRows()).toMatchObject([
    {id, transactionId: debt, value: 30, isPartialPayment: true, paymentTypeId: 4, contactName: 'Marta'},
  ]);
  const details = (await shop.get(`/core/balance/${shop.store.id}/details?${shop.range}`)).body.sales;
  expect(details).toMatchObject({
    amount: 30,
    amountPayments: 30,
    noCashAmountPayments: 30,
    paymentsCount: 1,
    transactionsCount: 0,
  });
  const ofMarta = `contactId=${contactId}&page=1`;
  const rows = (await shop.get(`/core/transactions/stores/${shop.store.id}/debts?${ofMarta}`)).body;
  expect(rows).toMatchObject([{id: debt, debt: 70, partialPayments: 30}]);

  await shop.pay(debt, 70);
  expect(await readStatus()).toBe(1);
  expect(await shop.readDebts()).toMatchObject({salesDebts: 0, clientsCount: 0});
  expect(await shop.readBalance()).toMatchObject({sales: 100});

  await shop.changePayment(id, 20);
  expect(await readStatus()).toBe(2);
  await shop.changePayment(id, 30);
  expect(await readStatus()).toBe(1);
  await shop.delete(`/core/payments/${id}`);
  expect(await readStatus()).toBe(2);
  const contactTotals = (await shop.get(`/core/balance/${shop.store.id}/contacts/${contactId}/debts`)).body;
  expect(contactTotals).toEqual({debts: 100, payments: 70, debtsCount: 1, paymentsCount: 1});
});

it.each([
  {value: 6.6667, stored: 6.67},
  {value: 0, stored: 0},
  {value: 999_999_999_999, stored: 999_999_999_999},
  {value: 0.004, stored: undefined},
  {value: -1, stored: undefined},
  {value: 1e12, stored: undefined},
])('stores a sale of $value as $stored', async ({value, stored}) => {
  const shop = await openStore();
  await shop.record({value});
  expect((await shop.readRows())[0]?.value).toBe(stored);
});

it('takes what was given away on credit as paid', async () => {
  const shop = await openStore();
  const contactId = await shop.addContact('Marta');
  const gift = await shop.record({value: 0, ...CREDIT, contactId});
  const debt = await shop.record({value: 100, ...CREDIT, contactId});
  await shop.patch(`/core/transactions/${debt}`, {transaction: {value: 0}});

  expect(await shop.readDebts()).toMatchObject({clientsCount: 0, clientsTransactionsCount: 0});
  const rows = (await shop.readRows()).map(({id}: {id: string}) => id);
  expect(new Set(rows)).toEqual(new Set([gift, debt]));
});

it('takes no more for a debt than is pending, and keeps what was paid', async () => {
  const shop = await openStore();
  const contactId = await shop.addContact('Marta');
  const debt = await shop.record({value: 100, ...CREDIT, contactId});
  const change = async (transaction: object) => (await shop.patch(`/core/transactions/${debt}`, {transaction})).body;
  const readPayments = async () => (await shop.get(`/orchestrator/payment/by-transaction/${debt}`)).body;

  const payment = crypto.randomUUID();
  await shop.pay(debt, 40, payment);
  expect(await shop.pay(debt, 60.01)).toMatchObject({status: 409, body: {code: 'MORE_THAN_PENDING'}});
  expect(await change({value: 30})).toMatchObject({code: 'LESS_THAN_PAID'});
  await change({transactionStatusId: 1, paymentTypeId: 13});
  expect(await readPayments()).toMatchObject([{value: 40}]);

  await shop.pay(debt, 50);
  expect(await shop.changePayment(payment, 50.01)).toMatchObject({status: 409, body: {code: 'MORE_THAN_PENDING'}});
  expect(await shop.changePayment(payment, 50)).toMatchObject({status: 200});
  expect(await shop.changePayment(payment, 500)).toMatchObject({status: 409});

  // As older versions of the app could leave it.
  server.backend.db.run('UPDATE payments SET value = 130 WHERE id = :payment', {payment});
  expect(await change({value: 100, description: 'Café'})).toEqual({id: debt});
  expect(await change({value: 90})).toMatchObject({code: 'LESS_THAN_PAID'});
  for (const value of [130, 120]) expect(await shop.changePayment(payment, value)).toMatchObject({status: 200});
  expect(await readPayments()).toContainEqual(expect.objectContaining({id: payment, value: 120}));

  server.backend.db.run("UPDATE employees SET permissions = '[]' WHERE storeId = :id", {id: shop.store.id});
  expect((await shop.pay(debt, 1)).status).toBe(403);
});

it('keeps what another phone has changed of a payment, or has paid meanwhile', async () => {
  const shop = await openStore();
  const contactId = await shop.addContact('Marta');
  const debt = await shop.record({value: 100, ...CREDIT, contactId});
  const id = crypto.randomUUID();
  await shop.pay(debt, 40, id);
  const [{date}] = (await shop.get(`/orchestrator/payment/by-transaction/${debt}`)).body;
  const change = async (changes: object, was: object) => {
    const payment = {id, value: 40, date, description: '', paymentTypeId: '4', ...changes, was};
    const {body} = await shop.put('/core/payments', [payment]);
    return Array.isArray(body) ? body[0] : body;
  };

  await change({value: 30}, {value: 40});
  const named = {value: 30, description: 'Quincena', paymentTypeId: 4};
  expect(await change({description: 'Quincena'}, {description: null})).toMatchObject(named);
  expect(await change({value: 20}, {value: 40})).toMatchObject({code: 'CHANGED_MEANWHILE', now: {value: 30}});
  expect(await change({paymentTypeId: '12'}, {paymentTypeId: '4'})).toMatchObject({message: expect.any(String)});

  const remove = (paid: number) => shop.delete(`/core/transactions/${debt}?paid=${paid}`);
  expect(await remove(0)).toMatchObject({status: 409, body: {code: 'PAID_MEANWHILE'}});
  expect(await remove(30)).toMatchObject({status: 200});
});

it('takes lines of the store alone, and none that would turn its stock around', async () => {
  const shop = await openStore();
  const [other] = shop.stores;
  const [foreign] = (await shop.get(`/core/v3/products/summary?storeId=${other.id}`)).body.data;
  const [variant] = (await shop.get(`/core/v3/products/summary?storeId=${other.id}&search=Medias`)).body.data[0]
    .variants;
  const {id: productId} = await shop.addProduct({name: 'Arroz'});
  const shirt = await shop.addProduct({name: 'Camisa', variants: [{name: 'M', stock: 5}]});
  const ofShirt = {variantId: shirt.variants[0].id, quantity: 1};
  const line = {productId, name: 'Arroz', price: 1, cost: 1, amount: 1};
  const tooMuch = {cost: 1e6, amount: 1e6};

  for (const wrong of [
    {amount: -1000},
    {price: -1},
    {productId: foreign.id},
    {variantId: variant.id, quantity: 1},
    ofShirt,
    {...ofShirt, productId: null},
    tooMuch,
  ]) {
    expect(await shop.record({value: 1}, {products: [{...line, ...wrong}]})).toMatch('refused');
  }
  expect((await shop.getStock(productId)).stock).toBe(10);
  expect((await shop.getStock(shirt.id)).stock).toBe(5);

  await shop.delete('/orchestrator/product/delete-with-validation', [productId]);
  expect(await shop.record({value: 1}, {products: [line]})).not.toMatch('refused');
});

it('takes a thousand lines and no more, since everybody else waits until they are written', async () => {
  const shop = await openStore();
  const products = Array.from({length: 1_001}, (_, index) => ({name: `Pan ${index}`, price: 1}));
  expect(await shop.record({value: 1_001}, {products})).toMatch('refused');
  const sale = await shop.record({value: 1_000}, {products: products.slice(1)});
  const {products: lines} = (await shop.get(`/core/transactions/${sale}`)).body;
  expect([lines.length, lines[0].name, lines.at(-1).name]).toEqual([1_000, 'Pan 1', 'Pan 1000']);
});

it('moves stock with sales, purchases, changes and deletions', async () => {
  const shop = await openStore();
  const {id: productId} = await shop.addProduct({name: 'Arroz'});
  const line = {productId, name: 'Arroz', price: 1_000, cost: 600, stock: 10, isVisible: 1, isOffline: 0};
  const stock = async () => (await shop.getStock(productId)).stock;

  const sale = await shop.record({value: 3_000}, {products: [{...line, amount: 3}]});
  expect(await stock()).toBe(7);
  await shop.patch(`/core/transactions/${sale}`, {transaction: {}, products: [{...line, amount: 1}]});
  expect(await stock()).toBe(9);
  await shop.patch(`/core/transactions/${sale}`, {transaction: {description: 'Arroz'}});
  expect((await shop.get(`/core/transactions/${sale}`)).body.products).toMatchObject([
    {productId, amount: 1, stock: 9},
  ]);

  const purchase = await shop.record({value: 1_200, transactionTypeId: EXPENSE}, {products: [{...line, amount: 2}]});
  expect(await stock()).toBe(11);
  await shop.delete(`/core/transactions/${sale}`);
  expect(await stock()).toBe(12);
  await shop.delete(`/core/transactions/${purchase}`);
  expect(await stock()).toBe(10);
});

it('keeps combinations in both lists of a sale and counts them once', async () => {
  const shop = await openStore();
  const attribute = {name: 'Talla', options: [{value: 'M'}, {value: 'L'}]};
  const path = `/core/store-attributes/stores/${shop.store.id}`;
  const {id: attributeId, options} = (await shop.put(`${path}?forceBy=name`, attribute)).body;
  const selectedAttributes = options.map(({id, value}: {id: string; value: string}) => ({
    attributeId,
    attributeOptionId: id,
    name: 'Talla',
    value,
  }));
  const generate = async (variants: object[]) =>
    (await shop.post(`${path}/product-variants/generate`, {price: 900, selectedAttributes, variants})).body;
  const [first, second] = await generate([]);
  const edited = {...first, id: 'on-the-device', stock: 5, price: 950};
  expect(await generate([edited])).toEqual([edited, second]);

  const product = await shop.addProduct({name: 'Camiseta', variants: [edited, {...second, stock: 2}]});
  expect(product).toMatchObject({stock: 7, hasVariants: true});
  const {id: variantId} = product.variants[0];
  const line = {variantId, productId: product.id, productName: 'Camiseta', name: 'M', price: 950, cost: 0, quantity: 2};

  const sale = await shop.record({value: 1_900}, {products: [{...line, amount: 2}], variants: [{...line, amount: 1}]});
  expect(await shop.getStock(product.id)).toMatchObject({stock: 5, variants: [{stock: 3}, {stock: 2}]});
  const detail = (await shop.get(`/core/transactions/${sale}`)).body;
  const sold = [{variantId, amount: 2, quantity: 2, nameComplete: 'Camiseta (M)'}];
  expect(detail).toMatchObject({products: sold, variants: sold, isEditable: true});
});

it('works out earnings from the cost of what was sold', async () => {
  const shop = await openStore();
  const {id: productId} = await shop.addProduct({name: 'Arroz'});
  await shop.record({value: 1_800}, {products: [{productId, name: 'Arroz', price: 1_000, cost: 600, amount: 2}]});
  await shop.record({value: 500, paymentTypeId: 13});

  const profits = await shop.post('/orchestrator/transaction/generate-profits-balance', {
    storeId: shop.store.id,
    dateInit: Date.now() - 1_000_000,
    dateEnd: Date.now() + 1_000,
    dateType: 'day',
    timezone: '0500',
  });
  expect(profits.body).toEqual({stockCount: 1, stockSales: 1_800, stockGains: 600});
  const types = (
    await shop.get(`/core/transactions/payment-types?countryId=1&${shop.range}&storeId=${shop.store.id}&locale=es`)
  ).body;
  expect(types).toMatchObject({
    earnings: {totalSales: 2_300, productCost: 1_200, profit: 1_100},
    paymentMethods: [
      {paymentTypeId: 1, paymentMethod: 'Efectivo', totalIncome: 1_800, profit: 1_800},
      {paymentTypeId: 13, paymentMethod: 'Nequi', totalIncome: 500},
    ],
  });
});

it('lists charges by card terminal that are open or rejected, but never adds them', async () => {
  const shop = await openStore();
  const charge = {storeId: shop.store.id, value: 900, terminalId: '7'};
  const {id, paymentsData} = (await shop.post('/orchestrator/transaction-pos/create-transaction-pos', charge)).body;
  expect(JSON.parse(paymentsData)).toEqual({terminalId: '7', terminal_id: '7'});
  expect(await shop.readRows('&transactionTypeId=1&transactionStatusId=1')).toMatchObject([
    {id, transactionStatusId: 3},
  ]);
  expect(await shop.readBalance()).toMatchObject({sales: 0});

  const cancel = () =>
    shop.post('/orchestrator/transaction-pos/cancel-transaction-pos', {transaction_id: id, store_id: shop.store.id});
  expect([(await cancel()).status, (await cancel()).status]).toEqual([200, 200]);
  expect(await shop.readRows()).toEqual([]);
});

describe('money by terminal or link', () => {
  const running = {transactionStatusId: 3, value: 900};

  it.each([7, 12])('cannot be written down with method %i', async (paymentTypeId) => {
    const shop = await openStore();
    expect(await shop.record({value: 900, paymentTypeId})).toMatch('refused');
    const sale = await shop.record({value: 900, paymentsData: '{"fees":{"fee_credit_card":-1e9}}'});
    expect((await shop.patch(`/core/transactions/${sale}`, {transaction: {paymentTypeId}})).status).toBe(400);
    expect(await shop.readRows()).toMatchObject([{id: sale, paymentTypeId: 1, paymentsData: null}]);
  });

  it('is never changed when a terminal charged it', async () => {
    const shop = await openStore();
    const id = server.recordCharge(shop, {...running, paymentTypeId: 12});
    const path = `/core/transactions/${id}`;
    for (const transaction of [{transactionStatusId: 1}, {paymentTypeId: 1}]) {
      expect((await shop.patch(path, {transaction})).status).toBe(409);
    }
    expect((await shop.delete(path)).status).toBe(409);
    expect((await shop.get(path)).body).toMatchObject({isEditable: false, transaction: {transactionStatusId: 3}});
  });

  it('can be deleted by the owner when its charge was cancelled, but not by who made it', async () => {
    const [ana, luis] = [await server.signIn(ANA), await server.signIn(LUIS)];
    const charge = {storeId: luis.stores[0].id, value: 900};
    const {id} = (await luis.post('/orchestrator/transaction-pos/create-transaction-pos', charge)).body;
    const remove = async (who: typeof ana) => (await who.delete(`/core/transactions/${id}`)).status;
    const cancel = async (transaction_id: string) =>
      (await ana.post('/orchestrator/transaction-pos/cancel-transaction-pos', {transaction_id})).status;

    expect(await remove(ana)).toBe(409);
    expect(await cancel(id)).toBe(200);
    expect([await remove(luis), await remove(ana), await remove(ana)]).toEqual([403, 200, 404]);

    const store = {id: charge.storeId};
    for (const transactionStatusId of [1, 6]) {
      const ended = server.recordCharge(
        {store, userId: luis.userId},
        {...running, transactionStatusId, paymentTypeId: 12},
      );
      expect(await cancel(ended)).toBe(409);
    }
  });

  it('keeps its status when it came by link, until it was paid another way', async () => {
    const shop = await openStore();
    const path = `/core/transactions/${server.recordCharge(shop, {...running, paymentTypeId: 7})}`;
    const change = async (transaction: object) => {
      expect((await shop.patch(path, {transaction})).status).toBe(200);
      return (await shop.get(path)).body.transaction;
    };
    const edited = {paymentTypeId: 7, transactionStatusId: 1, description: 'Café', paymentsData: '{"a":1}'};
    expect(await change(edited)).toMatchObject({transactionStatusId: 3, description: 'Café', paymentsData: null});
    expect(await change({paymentTypeId: 1})).toMatchObject({transactionStatusId: 1, paymentTypeId: 1});
    expect((await shop.delete(path)).status).toBe(200);
  });
});

describe('what is older than eighteen months', () => {
  const LONG_AGO = Date.now() - 600 * 86_400_000;

  it.each([
    {kind: 'can be changed when it was recorded lately', createdAt: Date.now(), status: 200},
    {kind: 'stays as it is when it was recorded then', createdAt: LONG_AGO, status: 403},
  ])('$kind', async ({createdAt, status}) => {
    const shop = await openStore();
    const {id: productId} = await shop.addProduct({name: 'Arroz', stock: 10});
    const products = [{productId, name: 'Arroz', price: 1, amount: 10}];
    const sale = await shop.record({value: 10, date: 0}, {products});
    server.backend.db.update('transactions', sale, {createdAt});

    expect((await shop.get(`/core/transactions/${sale}`)).body.isEditable).toBe(status === 200);
    expect((await shop.patch(`/core/transactions/${sale}`, {transaction: {value: 9}})).status).toBe(status);
    expect((await shop.delete(`/core/transactions/${sale}`)).status).toBe(status);
    expect((await shop.getStock(productId)).stock).toBe(status === 200 ? 10 : 0);
  });

  it('can have a payment of today, which is changed by its own age', async () => {
    const shop = await openStore();
    const debt = await shop.record({value: 100, ...CREDIT, contactId: await shop.addContact('Marta'), date: LONG_AGO});
    server.backend.db.update('transactions', debt, {createdAt: LONG_AGO});
    const payment = crypto.randomUUID();
    const readPayments = async () => (await shop.get(`/orchestrator/payment/by-transaction/${debt}`)).body;

    await shop.pay(debt, 40, payment);
    expect(await readPayments()).toMatchObject([{value: 40, isEditable: true}]);
    expect((await shop.changePayment(payment, 50)).status).toBe(200);

    server.backend.db.update('payments', payment, {date: LONG_AGO, createdAt: LONG_AGO});
    expect(await readPayments()).toMatchObject([{value: 50, isEditable: false}]);
    expect((await shop.changePayment(payment, 60)).status).toBe(403);
    expect((await shop.delete(`/core/payments/${payment}`)).status).toBe(403);
  });
});

it('knows two contacts of one name or phone apart, and two products of one code', async () => {
  const shop = await openStore();
  await shop.addContact('Marta Nuñez');
  for (const contactTypeId of [1, 2]) {
    const same = {name: 'marta nunez', phone: '', contactTypeId};
    expect(await shop.post(`/core/contacts/${shop.store.id}`, same)).toMatchObject({
      status: 409,
      body: {message: 'nameOrPhoneAlreadyExists'},
    });
  }

  await shop.addProduct({name: 'Arroz', sku: '77'});
  expect((await shop.addProduct({name: 'Lentejas', sku: '77'})).message).toContain('matches another variant SKU');
  const old = await shop.post(`/orchestrator/product/create/by-store/${shop.store.id}`, [
    {name: 'Sal', price: 1, sku: '77'},
  ]);
  expect(old.body).toMatchObject({productsAffected: [], productsWithErrors: [{name: 'Sal', errors: ['sku']}]});
});

it('pages through rows without missing or repeating one', async () => {
  const ana = await server.signIn(ANA);
  const path = `/core/transactions/stores/${ana.stores[0].id}?startDate=0&endDate=${Date.now()}&transactionTypeId=1`;
  const pages = [];
  for (let page = 1; page <= 4; page++) pages.push((await ana.get(`${path}&page=${page}`)).body);

  const rows = pages.flat() as {id: string; date: number}[];
  expect(pages.map(({length}) => length)).toEqual([20, 20, 20, 20]);
  expect(new Set(rows.map(({id}) => id)).size).toBe(80);
  expect(rows.map(({date}) => date)).toEqual(rows.map(({date}) => date).sort((a, b) => b - a));
});

describe('a write that is sent again', () => {
  const sale = (storeId: string) => ({
    transaction: {
      transactionTypeId: SALE,
      transactionStatusId: 1,
      paymentTypeId: 1,
      value: 10,
      date: Date.now(),
      storeId,
    },
  });

  it('is stored once, one after the other or at the same time', async () => {
    const shop = await openStore();
    const headers = server.newKey();
    const send = () => shop.post('/core/transactions', sale(shop.store.id), headers);
    const answers = [...(await Promise.all([send(), send()])), await send()];

    expect(new Set(answers.map(({status, body}) => `${status} ${body.id}`)).size).toBe(1);
    expect(await shop.readBalance()).toMatchObject({sales: 10});
    await shop.post('/core/transactions', sale(shop.store.id), server.newKey());
    expect(await shop.readBalance()).toMatchObject({sales: 20});
  });

  it('is carried out after a refusal, and apart from the same key of somebody else', async () => {
    const ana = await server.signIn(ANA);
    const luis = await server.signIn(LUIS);
    const headers = server.newKey();
    const body = sale(ana.stores[0].id);

    expect((await ana.post('/core/transactions', {}, headers)).status).toBe(400);
    const first = await ana.post('/core/transactions', body, headers);
    const second = await luis.post('/core/transactions', body, headers);
    expect([first.status, second.status]).toEqual([201, 201]);
    expect(first.body.id).not.toBe(second.body.id);
  });

  it('is stored once when only its answer was lost', async () => {
    const shop = await openStore();
    const headers = server.newKey();
    const lost = {method: 'POST', path: '/core/transactions', status: 503, times: 1, afterwards: true};
    await server.send('POST', '/control/fail', lost);

    const statuses = [];
    for (let attempt = 0; attempt < 2; attempt++) {
      statuses.push((await shop.post('/core/transactions', sale(shop.store.id), headers)).status);
    }
    expect(statuses).toEqual([503, 201]);
    expect(await shop.readBalance()).toMatchObject({sales: 10});
  });
});

describe('failures on demand', () => {
  it.each([
    {path: '/core/balance', fails: true},
    {path: '/balance', fails: true},
    {path: '/core/*/debts', fails: true},
    {path: '/core/balance/*/details', fails: false},
    {path: '/core/balance', method: 'POST', fails: false},
  ])('meet $method $path: $fails', async ({fails, ...failure}) => {
    const ana = await server.signIn(ANA);
    const read = async () => (await ana.get(`/core/balance/${ana.stores[0].id}/debts`)).status;
    await server.send('POST', '/control/fail', {...failure, status: 500});
    expect([await read(), await read()]).toEqual(fails ? [500, 500] : [200, 200]);

    await server.send('DELETE', '/control/fail');
    expect(await read()).toBe(200);
  });

  it('end with a reset, which brings the first day back', async () => {
    const ana = await server.signIn(ANA);
    await ana.delete('/orchestrator/store/delete', [ana.stores[0].id]);
    await server.send('POST', '/control/fail', {path: '/core', status: 500});
    await server.send('POST', '/control/flags', {new_onboarding: 'off'});

    await server.send('POST', '/control/reset');
    expect((await ana.get(`/core/users/${ana.userId}/stores`)).body).toMatchObject([
      {name: 'Tienda Sol'},
      {name: 'Café Luna'},
    ]);
    expect((await server.send('GET', '/flags')).body.new_onboarding).toBe('on');
  });
});
