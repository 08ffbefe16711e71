import {act, fireEvent, screen, waitFor, within} from '@testing-library/react-native';
import {formatDate} from '@/modules/core/format/formatDate';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {COUNTRIES} from '@/modules/core/tables/countries';
import {ROLE} from '@/modules/core/tables/roles';
import {dateRangePickerStore} from '@/modules/Movements/stores/dateRangePickerStore';
import {apiStatisticsRepository} from '@/modules/Statistics/repositories/apiStatisticsRepository';
import {ExpenseCategoryType} from '@/modules/Transactions/transactionEnumerations';
import {device} from '@/platform/device';
import {currentRoute, failRequests, openShop, press, renderInApp, type Shop} from '@/testing/renderInApp';

const WEEK = 7 * 24 * 60 * 60_000;
const range = dateRangePickerStore.getState;

let shop: Shop;
let cafe: Awaited<ReturnType<typeof openShop>>;

beforeAll(async () => {
  shop = await openShop();
  cafe = await openShop({type: 'restaurant'});
});
beforeEach(() => range().reset());
afterEach(() => jest.restoreAllMocks());

const record = ({store, post}: Shop, value: number, transaction: object = {}, more: object = {}) =>
  post('/core/transactions', {
    transaction: {
      transactionTypeId: 1,
      transactionStatusId: 1,
      paymentTypeId: 1,
      storeId: store.id,
      date: Date.now(),
      value,
      ...transaction,
    },
    ...more,
  });

const textsOf = (testID: string) =>
  within(screen.getByTestId(testID))
    .getAllByText(/./)
    .map((text) => [text.props.children].flat().join(''));

describe('the dashboard', () => {
  it('shows the totals of the day beside the same weekday before, and leads to their details', async () => {
    const store = await openShop();
    await record(store, 130);
    await record(store, 120, {date: Date.now() - WEEK});
    await renderInApp('Stats', undefined, {shop: store});

    const weekday = formatDate({date: new Date(), formatStr: 'EEEE'});
    const sales = ['Ventas totales', '$130', '+8,33%', `Comparado con el ${weekday} de la semana anterior`];
    expect(textsOf('stat-card-sales')).toEqual(sales);
    expect(textsOf('stat-card-expenses')).toEqual(['Gastos totales', '$0', '0%', 'No tienes gastos en este periodo']);
    expect(screen.queryByTestId('stat-card-tips')).toBeNull();

    press(/^Ventas totales/);
    expect(currentRoute()?.name).toBe('StatisticsSales');
    expect(within(await screen.findByTestId('sales-detail-header')).getByText('$130')).toBeVisible();
  });

  it.each([
    {type: 'other', action: 'Ir a movimientos', route: 'Balance'},
    {type: 'restaurant', action: 'Ir a mesas', route: 'Tables'},
  ] as const)('leads a store of type $type without figures to where it records sales', async (expected) => {
    const {type, action, route} = expected;
    await renderInApp('Stats', undefined, {shop: await openShop({type})});
    press(action);
    expect(currentRoute()?.name).toBe(route);
  });

  it.each([
    {type: 'a shop', getShop: () => shop, hasTips: false},
    {type: 'a restaurant', getShop: () => cafe, hasTips: true},
  ])('shows $type nothing by halves, and tries again what it has', async ({getShop, hasTips}) => {
    const getTips = jest.spyOn(apiStatisticsRepository, 'getTipsStats');
    failRequests({path: '/core/stats/expenses', status: 400, times: 1});
    await record(getShop(), 130, {}, {tip: {value: 13}});
    await renderInApp('Stats', undefined, {shop: getShop()});
    expect(screen.queryByTestId('stat-card-sales')).toBeNull();

    press('Intentar nuevamente');
    expect(await screen.findByTestId('stat-card-sales')).toHaveTextContent(/\$130/);
    expect(getTips.mock.calls.length > 0).toBe(hasTips);
  });

  it('says that the phone is offline rather than that nothing was sold', async () => {
    await renderInApp('Stats', undefined, {shop, isConnected: false});
    expect(screen.getByText('Parece que no estás conectado a internet')).toBeVisible();
  });
});

it('offers no years, and no days of long ago until the last of its screens is closed', async () => {
  range().setDateRangeType('year');
  await renderInApp('Stats', undefined, {shop});
  expect([range().dateRangeType, range().pastScrollRange]).toEqual(['day', 6]);

  act(() => navigationRef.navigate('StatisticsSales'));
  await screen.findByTestId('sales-detail-list');
  act(() => navigationRef.goBack());
  expect(range().pastScrollRange).toBe(6);
  act(() => navigationRef.goBack());
  await waitFor(() => expect(range().pastScrollRange).toBe(0));
});

describe('a detail', () => {
  const interval = {timeUnit: 'custom'};

  it('of sales names each product, with its change where there is one', async () => {
    jest.spyOn(apiStatisticsRepository, 'getSalesStats').mockResolvedValue({
      totalSales: 90,
      totalSalesMargin: 0,
      interval,
      soldProducts: [
        {
          productId: 'rice',
          productName: 'Arroz',
          quantitySold: 4,
          totalSales: 60,
          totalSalesMargin: 12.5,
          mostSold: true,
        },
        {productId: 'oil', productName: 'Aceite', quantitySold: 1, totalSales: 30, totalSalesMargin: null},
      ],
    });
    await renderInApp('StatisticsSales', undefined, {shop});
    expect(textsOf('sales-detail-header')).toEqual(['$90', 'Productos vendidos']);
    const [rice, oil] = screen.getAllByTestId('product-item');
    expect(rice).toHaveTextContent('Más vendidoArroz+12,5%$604 productos vendidos');
    expect(oil).toHaveTextContent('Aceite$301 producto vendido');
  });

  it.each([
    {countryId: COUNTRIES.COLOMBIA, day: '05 de marzo'},
    {countryId: COUNTRIES.BRASIL, day: '05 de março'},
  ])('of earnings writes a day as "$day"', async ({countryId, day}) => {
    const getSalesStats = jest.spyOn(apiStatisticsRepository, 'getSalesStats').mockResolvedValue({
      totalProfit: 9,
      dailyProfit: [{date: '2024-03-05', totalSold: 73, profit: 9, marginPercentage: 12.345, isProfitable: true}],
    });
    const visitor = {...shop, user: {...shop.user, country_id: countryId}};
    await renderInApp('StatisticsEarnings', undefined, {shop: visitor});
    expect(screen.getByTestId('earnings-item')).toHaveTextContent(new RegExp(`^${day}\\+12,3[45]%`));
    expect(getSalesStats).toHaveBeenCalledWith(expect.objectContaining({timezone: device.timeZone()}));
  });

  it('of expenses names each category, and keeps its bar within its bounds', async () => {
    jest.spyOn(apiStatisticsRepository, 'getExpensesStats').mockResolvedValue({
      totalExpenses: 90,
      totalExpensesMargin: 10,
      expensesDetail: [
        {spendCategory: ExpenseCategoryType.Rent, totalExpenses: 60, totalSpentMargin: 7, percentage: 135},
        {spendCategory: 'unknown', totalExpenses: 30},
      ],
    });
    await renderInApp('StatisticsExpenses', undefined, {shop});
    expect(screen.getByTestId('expenses-detail-list')).toHaveTextContent(/\+10%.*Arriendo\+7%\$60135%\$300%$/);
    const widths = screen
      .getAllByTestId('expense-progress-bar')
      .map((bar) => within(bar).UNSAFE_getAllByProps({}).at(-1)?.props.style.width);
    expect(widths).toEqual(['100%', '0%']);
  });

  it('of tips divides the chosen kind, and blames no store for employees that could not be loaded', async () => {
    jest.spyOn(apiStatisticsRepository, 'getTipsStats').mockResolvedValue([
      {id: 'cash', amount: 30},
      {id: 'nequi', amount: 60},
      {id: 'all_tips', amount: 90},
    ]);
    await cafe.hire(ROLE.EMPLOYEE);
    failRequests({path: '/core/employees/get-employees', status: 400, times: 1});
    await renderInApp('StatisticsTips', undefined, {shop: cafe});
    expect(screen.queryByText('Ir a empleados')).toBeNull();

    press('Intentar nuevamente');
    expect(await screen.findByText('Luis Paz')).toBeVisible();
    expect(screen.getByTestId('tips-detail-list')).toHaveTextContent(/Luis Paz\$90$/);
    fireEvent.press(screen.getByRole('radio', {name: /^Efectivo/}));
    expect(screen.getByTestId('tips-detail-list')).toHaveTextContent(/Luis Paz\$30$/);
  });
});
