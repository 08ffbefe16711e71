import {answerWith, sentTo} from '@/testing/network';
import {apiTransactionsRepository} from './apiTransactionsRepository';

const DAY = 86_400_000;
const DETAIL = 'GET /core/transactions/t1';
const CHANGE = 'PATCH /core/transactions/t1';

const transaction = {
  id: 't1',
  date: '1700000000000',
  value: 100,
  transactionCount: '7',
  isOffline: 1,
  paymentsData: '{"terminalId":5}',
  createdAt: '2023-11-14T22:13:20.000Z',
  deletedAt: null,
  contactName: 'Marta',
  tip: {value: 3},
};

async function readDetail(detail: object = {}) {
  answerWith({[DETAIL]: [{data: {transaction, ...detail}}], [CHANGE]: [{}]});
  return apiTransactionsRepository.getTransactionDetail({transactionId: 't1'});
}

it('sends a change back as the detail was read, without what the app worked out', async () => {
  const product = {id: 'line', productId: 'rice', name: 'Arroz', amount: 1, stock: 3.456, isVisible: true};
  const detail = await readDetail({isEditable: true, tip: {value: 3}, products: [product]});
  expect(detail.transaction).toMatchObject({
    date: new Date(1_700_000_000_000),
    transactionCount: 7,
    paymentsData: {terminalId: 5},
    canNotEdit: false,
  });

  const change = {...detail, products: detail.products!};
  await apiTransactionsRepository.updateTransaction({transactionId: 't1', transaction: change}, 'key');
  const {deletedAt, contactName, ...sent} = transaction;
  expect(sentTo(CHANGE)[0]!.body).toEqual({
    transaction: {...sent, date: 1_700_000_000_000, transactionCount: 7, isOffline: true, tip: 3},
    products: [{productId: 'rice', name: 'Arroz', amount: 1, stock: 3.46, cost: 0, isVisible: 1, isOffline: null}],
    variants: [],
    tip: {value: 3},
  });
});

const shirt = {variantId: 'M', productId: 'shirt', name: 'M', price: 50, quantity: 2};
const givenAway = [{id: 'd1', name: 'discount', value: 1}];

it.each([
  {of: 'a free sale', detail: {}, shown: {hasProducts: false, originalAmount: 100, canNotEdit: true}},
  {of: 'no lines', detail: {products: []}, shown: {productsCount: 0, totalProducts: 0, originalAmount: 100}},
  {of: 'a line without an amount', detail: {products: [{price: 5}, {amount: 9}]}, shown: {totalProducts: 5}},
  {
    of: 'combinations in a list of their own',
    detail: {products: [{productId: 'rice', price: 1, amount: 3}], variants: [shirt]},
    shown: {productsCount: 2, totalProducts: 103},
  },
  {
    of: 'a sale given away',
    detail: {transaction: {...transaction, value: 0}, discounts: givenAway, taxes: [{value: 0.19}]},
    shown: {discount: 0, originalAmount: 0, taxValue: 0, discountPercentage: 100},
  },
  {
    of: 'a card terminal that answered with something else',
    detail: {transaction: {...transaction, paymentsData: 'no JSON'}},
    shown: {paymentsData: null},
  },
])('works out the amounts of $of', async ({detail, shown}) => {
  expect((await readDetail(detail)).transaction).toMatchObject(shown);
});

describe('a list', () => {
  const endDate = Date.now();
  const read = (daysAgo: number, rows: number, page?: number) => {
    const startDate = new Date(endDate - daysAgo * DAY);
    const range = `startDate=${startDate.getTime()}&endDate=${endDate}`;
    const address = `GET /core/transactions/stores/s1?userId=u1&userId=u2&${range}&page=${page ?? 1}`;
    answerWith({[address]: [{data: Array(rows).fill(transaction)}]});
    return apiTransactionsRepository.getPaginatedTransactions({
      storeId: 's1',
      userId: ['u1', 'u2'],
      contactId: [],
      startDate,
      endDate,
      page,
    });
  };

  it.each([
    {daysAgo: 364, rows: 20, page: 3, nextPage: 4},
    {daysAgo: 1, rows: 19, page: undefined, nextPage: undefined},
  ])('of $rows rows goes on with page $nextPage', async ({daysAgo, rows, page, nextPage}) => {
    const {result, ...paging} = await read(daysAgo, rows, page);
    expect([result.length, paging.nextPage]).toEqual([rows, nextPage]);
  });

  it('is empty for a range that began more than a year ago', async () => {
    expect(await read(400, 20)).toEqual({result: []});
  });
});
