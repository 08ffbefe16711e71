import {renderMovements} from '@/modules/Movements/testing/renderMovements';
import {fireEvent, screen, within} from '@testing-library/react-native';
import {formatDate as mockFormatDate} from '@/modules/core/utils/formatDate';
import {apiBalanceRepository} from '@/modules/Movements/repositories/apiBalanceRepository';
import {dateRangePickerStore} from '@/modules/Movements/stores/dateRangePickerStore';
import {apiTransactionsRepository} from '@/modules/Transactions/repositories/apiTransactionsRepository';
import {MovementsDetailsLoad} from './MovementsDetailsLoad';

const mockSession = {user: {id: 'u1'}, userType: 1, store: {id: 's1', countryId: 1}};
const mockFlag = {clientStateOn: true};
jest.mock('@/modules/core/session/SessionContext', () => ({
  useSession: () => mockSession,
  useStartingSession: () => mockSession,
}));
jest.mock('@/modules/core/country/GlobalContext', () => ({
  useGlobalContext: () => ({country: {id: 18, locale: 'pt-BR'}}),
}));
jest.mock('@/modules/core/featureFlags/useSplitIO', () => ({useSplitIO: () => mockFlag}));
jest.mock('@/modules/core/language/LanguageContextProvider', () => ({
  useLanguageContext: () => ({languageFormatter: {formatDate: mockFormatDate}}),
}));
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({}),
  useFocusEffect: jest.requireActual('react').useEffect,
}));

const getBalance = jest.spyOn(apiTransactionsRepository, 'getBalance');
const getByMethod = jest.spyOn(apiBalanceRepository, 'getBalanceDetailsWithPayments');
const getDetails = jest.spyOn(apiTransactionsRepository, 'getBalanceDetails');
const getProfits = jest.spyOn(apiTransactionsRepository, 'getDetailMovementsWithProducts');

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
const start = new Date(2024, 4, 13);
const range = {startDate: start, endDate: start, startDateTp: Number(start), endDateTp: Number(start) + 1};

const openDetail = (dateRangeData: Partial<typeof range> = range) =>
  renderMovements(
    <MovementsDetailsLoad route={{key: '1', name: 'movementsDetails', params: {dateRangeData, dateType: 'day'}}} />,
  );

beforeEach(() => {
  jest.useFakeTimers();
  dateRangePickerStore.getState().reset();
  Object.assign(mockSession, {userType: 1});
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
  beforeEach(() => Object.assign(mockFlag, {clientStateOn: true}));

  it('asks with the country of the store, and shows each total where its card is closed', async () => {
    openDetail();
    const [earnings, cash] = await screen.findAllByTestId('button-accordion');
    expect(getByMethod).toHaveBeenCalledWith(expect.objectContaining({storeId: 's1', countryId: 1, locale: 'es'}));
    expect(screen.getByText('-$0')).toBeVisible();
    expect(screen.getByText('$-60')).toBeVisible();

    const toggle = (card: typeof cash, total: string) => {
      fireEvent.press(card!);
      return within(card!).queryByText(total) !== null;
    };
    expect(within(earnings!).getByText('$31')).toBeVisible();
    expect([toggle(earnings, '$31'), toggle(earnings, '$31')]).toEqual([true, false]);
    expect([toggle(cash, '$41'), toggle(cash, '$41')]).toEqual([false, true]);
  });

  it('keeps the earnings to the owner', async () => {
    Object.assign(mockSession, {userType: 2});
    openDetail();
    expect(await screen.findByText('Efectivo')).toBeVisible();
    expect(screen.queryByText('Ganancia')).toBeNull();
  });
});

describe('with products', () => {
  beforeEach(() => Object.assign(mockFlag, {clientStateOn: false}));

  it.each([
    {answer: {stockCount: 3, stockSales: 80.3, stockGains: 20.1}, cost: '-$60,2', earned: '$20,1'},
    {answer: {stockCount: 3, stockSales: 80}, cost: '-$0', earned: '$80'},
    {answer: {stockCount: 3, stockSales: 80, stockGains: 85}, cost: '-$-5', earned: '$85'},
  ])('takes a cost of $cost from what products brought in', async ({answer, cost, earned}) => {
    getProfits.mockResolvedValue(answer as never);
    openDetail();
    expect(await screen.findByText(cost)).toBeVisible();
    expect(screen.getAllByText(earned).length).toBeGreaterThan(0);
    expect(screen.getByText('Lunes 13 May 2024')).toBeVisible();
  });

  it('opens without a range, with nothing in it', async () => {
    openDetail({});
    expect(await screen.findByText('Resumen General')).toBeVisible();
    expect(getDetails).not.toHaveBeenCalled();
    expect(screen.getAllByText('0 abonos')).toHaveLength(2);
  });
});

it.each([
  {isByMethod: true, broken: 'balance', requests: [getBalance, getByMethod]},
  {isByMethod: true, broken: 'methods', requests: [getByMethod, getBalance]},
  {isByMethod: false, broken: 'totals', requests: [getDetails, getProfits]},
  {isByMethod: false, broken: 'products', requests: [getProfits, getDetails]},
])('shows an error without the $broken, and tries everything again', async ({isByMethod, requests}) => {
  Object.assign(mockFlag, {clientStateOn: isByMethod});
  requests[0]!.mockRejectedValueOnce(failure);
  openDetail();

  fireEvent.press(await screen.findByText(/Intentar de nuevo|Vuelva a intentarlo/));
  expect(await screen.findByText(isByMethod ? 'Efectivo' : 'Resumen General')).toBeVisible();
  for (const request of requests) expect(request.mock.calls.length).toBeGreaterThan(1);
});
