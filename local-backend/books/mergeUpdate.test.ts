import {ANA, startTestBackend} from '../testClient';

const server = startTestBackend();
afterAll(server.stop);

type Shop = Awaited<ReturnType<typeof server.signIn>>;
let shop: Shop;
let storeId: string;
const people: Record<string, string> = {};
const ids: Record<string, string> = {};

beforeAll(async () => {
  shop = await server.signIn(ANA);
  const store = await shop.createStore();
  storeId = store.id;
  for (const [name, phone] of [
    ['marta', '300'],
    ['luz', '301'],
  ] as const) {
    const contact = {name, phone, countryId: 1, contactTypeId: 1, originId: 1};
    people[name] = (await shop.post(`/core/contacts/${storeId}`, contact)).body[0].id;
  }
  for (const name of ['Miel', 'Arroz']) {
    const product = {storeId, name, price: 10, cost: 6, stock: 100, variants: []};
    ids[name] = (await shop.post('/core/v3/products', product)).body.id;
  }
});

const line = (name: string, amount: number) => ({
  productId: ids[name],
  name,
  price: 10,
  cost: 6,
  amount,
  stock: amount,
});
const tenPercent = {id: 'd', name: 'discount', value: 0.1};
const DEBT = {transactionStatusId: 2, paymentTypeId: 6};

/** What a phone sends of a sale: all fields, as they are on its screen. */
const sale = (transaction: object, lines: [string, number][], discounts: object[] = []) => ({
  transaction: {transactionStatusId: 1, paymentTypeId: 1, contactId: null, date: 1_800_000_000_000, ...transaction},
  products: lines.map(([name, amount]) => line(name, amount)),
  variants: [],
  discounts,
});

const honey = sale({value: 20, description: '2 Miel'}, [['Miel', 2]]);
const free = sale({value: 100, description: 'Mesa'}, []);
const moreHoney = sale({value: 30, description: '3 Miel'}, [['Miel', 3]]);
const cheaperHoney = sale({value: 18, description: '2 Miel'}, [['Miel', 2]], [tenPercent]);

it.each<{
  case: string;
  first: ReturnType<typeof sale>;
  there: ReturnType<typeof sale>;
  here: ReturnType<typeof sale>;
  was: object;
  stored: {transaction?: object; lines?: [string, number][]; discounts?: number[]} | {now: object};
}>([
  {
    case: 'its name here, its products there',
    first: honey,
    there: sale({value: 30, description: '2 Miel, 1 Arroz'}, [
      ['Miel', 2],
      ['Arroz', 1],
    ]),
    here: sale({value: 20, description: 'Mesa 7'}, [['Miel', 2]]),
    was: {transaction: {description: '2 Miel'}},
    stored: {
      transaction: {value: 30, description: 'Mesa 7'},
      lines: [
        ['Miel', 2],
        ['Arroz', 1],
      ],
    },
  },
  {
    case: 'its products here, its name there',
    first: honey,
    there: sale({value: 20, description: 'Mesa 7'}, [['Miel', 2]]),
    here: moreHoney,
    was: {transaction: {value: 20, description: '2 Miel'}, products: honey.products},
    stored: {transaction: {value: 30, description: 'Mesa 7'}, lines: [['Miel', 3]]},
  },
  {
    case: 'the way to pay here, while it became a debt there',
    first: free,
    there: sale({value: 100, description: 'Mesa', ...DEBT, contactId: 'marta'}, []),
    here: sale({value: 100, description: 'Mesa', paymentTypeId: 4}, []),
    was: {transaction: {paymentTypeId: 1}},
    stored: {now: {transaction: {paymentTypeId: 6, contactId: expect.any(String)}}},
  },
  {
    case: 'its day here, while it became a debt there',
    first: free,
    there: sale({value: 100, description: 'Mesa', ...DEBT, contactId: 'marta'}, []),
    here: sale({value: 100, description: 'Mesa', date: 1_700_000_000_000}, []),
    was: {transaction: {date: 1_800_000_000_000}},
    stored: {transaction: {date: 1_700_000_000_000, ...DEBT}},
  },
  {
    case: 'its name here, while the debt was taken for paid there',
    first: sale({value: 100, description: 'Mesa', ...DEBT, contactId: 'marta'}, []),
    there: sale({value: 100, description: 'Mesa', paymentTypeId: 4, contactId: 'marta'}, []),
    here: sale({value: 100, description: 'Terraza', ...DEBT, contactId: 'marta'}, []),
    was: {transaction: {description: 'Mesa'}},
    stored: {transaction: {description: 'Terraza', transactionStatusId: 1, paymentTypeId: 4}},
  },
  {
    case: 'its contact here, which owes it there',
    first: sale({value: 100, description: 'Mesa', contactId: 'marta'}, []),
    there: sale({value: 100, description: 'Mesa', ...DEBT, contactId: 'marta'}, []),
    here: free,
    was: {transaction: {contactId: 'marta'}},
    stored: {now: {transaction: {paymentTypeId: 6}}},
  },
  {
    case: 'that its contact owes it here, while it was another one there',
    first: sale({value: 100, description: 'Mesa', contactId: 'luz'}, []),
    there: sale({value: 100, description: 'Mesa', contactId: 'marta'}, []),
    here: sale({value: 100, description: 'Mesa', ...DEBT, contactId: 'luz'}, []),
    was: {transaction: {transactionStatusId: 1, paymentTypeId: 1}},
    stored: {now: {transaction: {contactId: expect.any(String)}}},
  },
  {
    case: 'another contact here, while the first one owes it there',
    first: sale({value: 100, description: 'Mesa', contactId: 'marta'}, []),
    there: sale({value: 100, description: 'Mesa', ...DEBT, contactId: 'marta'}, []),
    here: sale({value: 100, description: 'Mesa', contactId: 'luz'}, []),
    was: {transaction: {contactId: 'marta'}},
    stored: {now: {transaction: {paymentTypeId: 6}}},
  },
  {
    case: 'its discount here, its products there',
    first: honey,
    there: moreHoney,
    here: cheaperHoney,
    was: {transaction: {value: 20}, discounts: []},
    stored: {now: {transaction: {value: 30}, products: [expect.objectContaining({name: 'Miel', amount: 3})]}},
  },
  {
    case: 'its discount here, after the products of there came in',
    first: honey,
    there: moreHoney,
    here: sale({value: 27, description: '3 Miel'}, [['Miel', 3]], [tenPercent]),
    was: {transaction: {value: 20}, discounts: []},
    stored: {transaction: {value: 27}, lines: [['Miel', 3]], discounts: [0.1]},
  },
  {
    case: 'its discount here, once he has read of the products of there, which he takes back',
    first: honey,
    there: moreHoney,
    here: cheaperHoney,
    was: {transaction: {value: 30}, products: moreHoney.products, discounts: []},
    stored: {transaction: {value: 18, description: '2 Miel'}, lines: [['Miel', 2]], discounts: [0.1]},
  },
  {
    case: 'its products here, its discount there',
    first: honey,
    there: cheaperHoney,
    here: moreHoney,
    was: {transaction: {value: 20, description: '2 Miel'}, products: honey.products},
    stored: {now: {transaction: {value: 18}, discounts: [{value: 0.1}]}},
  },
  {
    case: 'both its products, alike',
    first: honey,
    there: moreHoney,
    here: moreHoney,
    was: {transaction: {value: 20, description: '2 Miel'}, products: honey.products},
    stored: {transaction: {value: 30}, lines: [['Miel', 3]]},
  },
  {
    case: 'products that were chosen and put back here',
    first: honey,
    there: moreHoney,
    here: honey,
    was: {products: [{...line('Miel', 2), stock: 7, imageUrl: 'x'}]},
    stored: {transaction: {value: 30}, lines: [['Miel', 3]]},
  },
  {
    case: 'its products here, from an amount that nobody can have seen',
    first: honey,
    there: honey,
    here: sale({description: '3 Miel'}, [['Miel', 3]]),
    was: {transaction: {value: 1e300}, products: honey.products},
    stored: {transaction: {value: 20}, lines: [['Miel', 3]]},
  },
  {
    case: 'its products here, saved before, and others there',
    first: honey,
    there: sale({value: 10, description: '1 Arroz'}, [['Arroz', 1]]),
    here: moreHoney,
    was: {transaction: {value: 30, description: '3 Miel'}, products: moreHoney.products},
    stored: {now: {transaction: {value: 10}, products: [expect.objectContaining({name: 'Arroz', amount: 1})]}},
  },
  {
    case: 'two amounts',
    first: free,
    there: sale({value: 120, description: 'Mesa'}, []),
    here: sale({value: 90, description: 'Mesa'}, []),
    was: {transaction: {value: 100}},
    stored: {now: {transaction: {value: 120}}},
  },
])('two phones change a sale: $case', async ({first, there, here, was, stored}) => {
  const asStored = (record: object) =>
    JSON.parse(JSON.stringify(record), (_name, value) =>
      typeof value === 'string' ? (people[value] ?? value) : value,
    );
  const creation = asStored(first);
  creation.transaction = {...creation.transaction, storeId, transactionTypeId: 1};
  const path = `/core/transactions/${(await shop.post('/core/transactions', creation)).body.id}`;
  expect((await shop.patch(path, asStored(there))).status).toBe(200);

  const {status, body} = await shop.patch(path, {...asStored(here), was: asStored(was)});
  if ('now' in stored) {
    expect([status, body]).toMatchObject([409, {code: 'CHANGED_MEANWHILE', now: stored.now}]);
    return;
  }
  expect(status).toBe(200);
  const detail = (await shop.get(path)).body;
  const products = detail.products.map(({name, amount}: {name: string; amount: number}) => [name, amount]);
  expect(detail.transaction).toMatchObject({...stored.transaction});
  if (stored.lines) expect(products).toEqual(stored.lines);
  expect(detail.discounts.map(({value}: {value: number}) => value)).toEqual(stored.discounts ?? []);
});

it('keeps a debt of which something is paid, and says so to whoever takes it for paid', async () => {
  const debt = {storeId, transactionTypeId: 1, ...DEBT, value: 100, date: Date.now(), contactId: people.marta};
  const {id} = (await shop.post('/core/transactions', {transaction: debt})).body;
  await shop.post('/core/payments', [{id, transactionId: id, value: 60, date: Date.now(), paymentTypeId: 1}]);
  const paid = {transactionStatusId: 1, paymentTypeId: 13};
  const answer = await shop.patch(`/core/transactions/${id}`, {transaction: paid, was: {transaction: DEBT}});
  expect(answer).toMatchObject({status: 409, body: {now: {transaction: {paymentTypeId: 6}}}});
});
