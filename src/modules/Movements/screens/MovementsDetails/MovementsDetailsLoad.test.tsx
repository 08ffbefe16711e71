/*
 * Exercises the balance detail screen through the whole app, with the repositories mocked. The
 * flag given to openDetail decides which of the two variants is rendered, and the tests check the
 * amounts, who may see the earnings, an absent range and recovery from failed requests. The mocks
 * are shared by the whole file and are set up again before each test, so a test overrides an
 * answer before it opens the screen.
 */
import {fireEvent, screen, within} from '@testing-library/react-native';
import {COUNTRIES} from '@/modules/core/tables/countries';
import {ROLE} from '@/modules/core/tables/roles';
import {apiBalanceRepository} from '@/modules/Movements/repositories/apiBalanceRepository';
import {dateRangePickerStore} from '@/modules/Movements/stores/dateRangePickerStore';
import {apiTransactionsRepository} from '@/modules/Transactions/repositories/apiTransactionsRepository';
import {openShop, renderInApp, type Shop} from '@/testing/renderInApp';

/**
 * One shop serves the whole file, so a test that needs a different one spreads it into a copy, as
 * the Brazilian visitor below does.
 */
let shop: Shop;

beforeAll(async () => {
  shop = await openShop();
});

/**
 * The spies sit on the repository objects themselves, so code that calls through those objects
 * gets the mocked answer.
 */
const getBalance = jest.spyOn(apiTransactionsRepository, 'getBalance');
const getByMethod = jest.spyOn(apiBalanceRepository, 'getBalanceDetailsWithPayments');
const getDetails = jest.spyOn(apiTransactionsRepository, 'getBalanceDetails');
const getProfits = jest.spyOn(apiTransactionsRepository, 'getDetailMovementsWithProducts');

/**
 * The figures agree with each other: 50 in cash, 30 not in cash and 10 in payments make 90, and
 * the payments split into 7 and 3.
 */
const totals = {
  amount: 90,
  cashAmount: 50,
  noCashAmount: 30,
  transactionsCount: 4,
  amountPayments: 10,
  cashAmountPayments: 7,
  noCashAmountPayments: 3,
  paymentsCount: 2,
};
const failure = new Error('No connection');
/**
 * Months count from zero in a JavaScript Date, so 4 is May. This is the Monday that a test below
 * expects as 'Lunes 13 May 2024'.
 */
const start = new Date(2024, 4, 13);
const range = {startDate: start, endDate: start, startDateTp: Number(start), endDateTp: Number(start) + 1};

interface Opening {
  isByMethod: boolean;
  dateRangeData?: Partial<typeof range>;
  userType?: ROLE;
  visitor?: Shop;
}

/**
 * The range goes in as a route parameter, which the variant with products receives. The variant by
 * payment method takes its days from the date range picker store, which is reset before each test.
 */
const openDetail = ({isByMethod, dateRangeData = range, userType = ROLE.OWNER, visitor = shop}: Opening) =>
  renderInApp(
    'movementsDetails',
    {dateRangeData, dateType: 'day'},
    {shop: visitor, session: {userType}, flags: {app_detail_balance_v2: isByMethod}},
  );

// mockReset also drops rejections still queued by mockRejectedValueOnce, so a failure can't leak
// into the next test. The profit of 31 differs from 90 - 60, so finding '$31' shows that the
// answer's profit is used and not worked out on screen. For cash the parts do add up: 50 + 7 - 16
// = 41.
beforeEach(() => {
  dateRangePickerStore.getState().reset();
  getBalance.mockReset().mockResolvedValue({salesTotal: 90, expensesTotal: 0, balanceTotal: -5});
  getByMethod.mockReset().mockResolvedValue({
    earnings: {totalSales: 90, productCost: 60, profit: 31},
    paymentMethods: [
      {paymentTypeId: 1, paymentMethod: 'Efectivo', totalIncome: 50, totalPayments: 7, totalOutcomes: 16, profit: 41},
    ],
  });
  getDetails.mockReset().mockResolvedValue({sales: totals, expenses: {...totals, amount: 0}});
  getProfits.mockReset().mockResolvedValue({stockCount: 3, stockSales: 80, stockGains: 20});
});

describe('by payment method', () => {
  it('asks with the country of the user, and shows each total where its card is closed', async () => {
    // The user lives in Brazil, the store is in Colombia.
    const visitor = {...shop, user: {...shop.user, country_id: COUNTRIES.BRASIL}};
    await openDetail({isByMethod: true, visitor});
    // The earnings card is rendered before the payment methods, so the first accordion is the
    // earnings and the second is cash.
    const [earnings, cash] = screen.getAllByTestId('button-accordion');
    // The country is the user's, not the store's, and the language follows it to 'pt'.
    const request = {storeId: shop.store.id, countryId: COUNTRIES.BRASIL, locale: 'pt'};
    expect(getByMethod).toHaveBeenCalledWith(expect.objectContaining(request));
    // The two minus signs come from different places. MovementsSummary puts one before the
    // formatted expenses, giving '-$0', while the revenue card formats a negative number, giving
    // '$-60'.
    expect(screen.getByText('-$0')).toBeVisible();
    expect(screen.getByText('$-60')).toBeVisible();

    // Presses a card and tells whether its header then shows the total. The search stays within
    // the pressed element because the last row of an open card repeats the same amount.
    const toggle = (card: typeof cash, total: string) => {
      fireEvent.press(card!);
      return within(card!).queryByText(total) !== null;
    };
    expect(within(earnings!).getByText('$31')).toBeVisible();
    // This card starts open, so the first press closes it and the total is in the header; the
    // second opens it and the header drops the total. Cash starts closed and gives the opposite
    // order.
    expect([toggle(earnings, '$31'), toggle(earnings, '$31')]).toEqual([true, false]);
    expect([toggle(cash, '$41'), toggle(cash, '$41')]).toEqual([false, true]);
  });

  it('keeps the earnings to the owner', async () => {
    await openDetail({isByMethod: true, userType: ROLE.ADMIN});
    // Waiting for a payment method first makes the next check meaningful, as the earnings would
    // also be absent before anything had loaded.
    expect(await screen.findByText('Efectivo')).toBeVisible();
    expect(screen.queryByText('Ganancia')).toBeNull();
  });
});

describe('with products', () => {
  // The cost is stockSales less stockGains: 80.3 - 20.1 gives 60.2. Without stockGains the cost is
  // 0 and the full 80 counts as earned. Gains above sales give 80 - 85 = -5, shown behind the
  // fixed minus as '-$-5'.
  it.each([
    {answer: {stockCount: 3, stockSales: 80.3, stockGains: 20.1}, cost: '-$60,2', earned: '$20,1'},
    {answer: {stockCount: 3, stockSales: 80}, cost: '-$0', earned: '$80'},
    {answer: {stockCount: 3, stockSales: 80, stockGains: 85}, cost: '-$-5', earned: '$85'},
  ])('takes a cost of $cost from what products brought in', async ({answer, cost, earned}) => {
    getProfits.mockResolvedValue(answer as never);
    await openDetail({isByMethod: false});
    expect(screen.getByText(cost)).toBeVisible();
    expect(screen.getAllByText(earned).length).toBeGreaterThan(0);
    expect(screen.getByText('Lunes 13 May 2024')).toBeVisible();
  });

  it('opens without a range, with nothing in it', async () => {
    // An empty range leaves both timestamps undefined, so the totals are not requested and both
    // payment counts read 0.
    await openDetail({isByMethod: false, dateRangeData: {}});
    expect(await screen.findByText('Resumen General')).toBeVisible();
    expect(getDetails).not.toHaveBeenCalled();
    expect(screen.getAllByText('0 abonos')).toHaveLength(2);
  });
});

// The first request in each row is the one that fails, and the second answers normally.
it.each([
  {isByMethod: true, broken: 'balance', requests: [getBalance, getByMethod]},
  {isByMethod: true, broken: 'methods', requests: [getByMethod, getBalance]},
  {isByMethod: false, broken: 'totals', requests: [getDetails, getProfits]},
  {isByMethod: false, broken: 'products', requests: [getProfits, getDetails]},
])('shows an error without the $broken, and tries everything again', async ({isByMethod, requests}) => {
  // The first try and three more.
  for (let count = 0; count < 4; count++) requests[0]!.mockRejectedValueOnce(failure);
  // Four rejections use up the first load and its three retries. The press below then meets the
  // default answer from beforeEach and succeeds.
  await openDetail({isByMethod});

  // The pattern accepts either wording of the retry button, so one test covers both variants.
  fireEvent.press(await screen.findByText(/Intentar de nuevo|Vuelve a intentarlo/));
  expect(await screen.findByText(isByMethod ? 'Efectivo' : 'Resumen General')).toBeVisible();
  // The request that didn't fail had already been answered, so a second call to it shows that
  // retrying asks for both.
  for (const request of requests) expect(request.mock.calls.length).toBeGreaterThan(1);
});
