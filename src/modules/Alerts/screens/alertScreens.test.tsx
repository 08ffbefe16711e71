import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {AlertIds} from '@/modules/Alerts/types';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {queryClient} from '@/modules/core/query/queryClient';
import {COUNTRIES} from '@/modules/core/tables/countries';
import {useToastStore} from '@/modules/core/toast/useToast';
import {fileSharing} from '@/platform/fileSharing';
import {productAnalytics} from '@/platform/productAnalytics';
import {
  answerWith,
  currentSession,
  expectRoute,
  failRequests,
  openShop,
  press,
  renderInApp,
  sentTo,
  server,
  type Shop,
} from '@/testing/renderInApp';

jest.mock('@/platform/viewCapture', () => ({viewCapture: {capture: async () => 'file:///summary.png'}}));
jest.mock('@/platform/fileSharing', () => ({fileSharing: {share: jest.fn(async () => ({success: true}))}}));

const logEvent = jest.spyOn(productAnalytics, 'logEvent').mockImplementation();
beforeEach(() => jest.clearAllMocks());

/** The last minute of a Monday in Colombia, which is Tuesday already further east. */
const MONDAY = Date.parse('2027-01-05T04:59:00Z');

const figures = {
  sells: {quantity: 3, value: 450},
  spends: {quantity: 0, value: 0},
  cash_closing: 450,
  debts_receivable: {quantity: 2, value: 100},
  isIncomeInsight: true,
  incomeInsight: {trend: 'NEGATIVE', value: 50},
  extraIncome: true,
};

interface NewAlert {
  id: string;
  type?: AlertIds;
  data?: object;
}

const writeAlert = (shop: Shop, {id, type = AlertIds.DAILY_TRX_SUMMARY, data = figures}: NewAlert) =>
  server.backend.db.insert('alerts', {
    id,
    userId: shop.userId,
    storeId: shop.store.id,
    alertTypeId: type,
    alertTitle: `Alerta ${id}`,
    body: 'Vendiste',
    data,
    event: 'summary',
    createdAt: MONDAY,
  });

const openInbox = (shop: Shop, id?: string) =>
  renderInApp('Inbox', id ? {screen: 'AlertInbox', params: {id}} : undefined, {shop});
const followLink = (id: string) =>
  act(() => navigationRef.navigate('Inbox', {screen: 'AlertInbox', params: {id}}, {pop: true}));
const inPicture = {includeHiddenElements: true};

it.each([
  {countryId: COUNTRIES.COLOMBIA, amount: '$450', date: '4 enero 2027 11:59 PM', days: '29 dic 2026 - 04 ene 2027'},
  {countryId: COUNTRIES.PORTUGAL, amount: '€450', date: '5 janeiro 2027 04:59 AM', days: '30 dez 2026 - 05 jan 2027'},
])('writes a summary in money, time and language of the store: $amount', async ({countryId, amount, date, days}) => {
  const shop = await openShop({countryId});
  writeAlert(shop, {id: `week-${countryId}`, type: AlertIds.WEEKLY_TRX_SUMMARY});
  await openInbox(shop);
  press(/Alerta week/);
  await expectRoute('AlertDetail');

  expect(await screen.findByTestId('sells-row-0-col-1')).toHaveTextContent(amount);
  expect(screen.getAllByText(date, inPicture)).toHaveLength(2);
  expect(screen.getByText(days, inPicture)).toBeTruthy();
});

it('lists what has come since the app was last open', async () => {
  const shop = await openShop();
  const leftByLastRun = {updatedAt: Date.now() - 3_600_000};
  queryClient.setQueryData(['alerts', shop.userId, shop.store.id], [], leftByLastRun);
  writeAlert(shop, {id: 'new'});
  await openInbox(shop);
  expect(screen.getByText('Alerta new')).toBeVisible();
});

it('opens the alert of a link once, and another link in its place', async () => {
  const shop = await openShop();
  writeAlert(shop, {id: 'one'});
  writeAlert(await openShop(), {id: 'elsewhere'});
  await openInbox(shop, 'one');
  await expectRoute('AlertDetail');
  act(() => navigationRef.goBack());
  await expectRoute('AlertInbox');

  writeAlert(shop, {id: 'two', type: AlertIds.DEFAULT, data: {bodyExtended: 'Lee esto', ctaText: 'VER'}});
  followLink('two');
  await screen.findByText('Lee esto');
  followLink('elsewhere');
  await expectRoute('AlertInbox');
  await waitFor(() => expect(useToastStore.getState().toast.title).toBe('Esta notificación no está aquí'));

  expect(sentTo('PUT /orchestrator/notifications/alerts/open/one')).toHaveLength(1);
  expect(sentTo('PUT /orchestrator/notifications/alerts/open/two')).toHaveLength(1);
  await waitFor(() => expect(screen.queryByText('NUEVO')).toBeNull());
});

it('says that the alerts could not be loaded, and tries again', async () => {
  const shop = await openShop();
  writeAlert(shop, {id: 'late'});
  failRequests({path: '/orchestrator/notifications/alerts/user', status: 400, times: 1});
  await openInbox(shop);

  fireEvent.press(await screen.findByRole('button', {name: 'Intentar de nuevo'}));
  expect(await screen.findByRole('button', {name: /Alerta late/})).toBeVisible();
});

it('shares a summary once, and counts it only when it was really shared', async () => {
  const shop = await openShop({name: 'Sra. Rosa'});
  writeAlert(shop, {id: 'month', type: AlertIds.MONTHLY_TRX_SUMMARY});
  await openInbox(shop, 'month');
  await screen.findByText(/Tus ventas bajaron/);
  const share = jest.mocked(fileSharing.share);
  const overviews = () => logEvent.mock.calls.filter(([name]) => name === 'shared_business_overview');

  share.mockRejectedValueOnce(new Error('User did not share'));
  press('DESCARGAR RESUMEN');
  press('DESCARGAR RESUMEN');
  await waitFor(() => expect(share).toHaveBeenCalledTimes(1));
  expect(overviews()).toEqual([]);

  await act(async () => {});
  press('DESCARGAR RESUMEN');
  await waitFor(() => expect(overviews()).toEqual([['shared_business_overview', {type: 'Mensual'}]]));
  expect(share.mock.calls[1]).toEqual([
    expect.objectContaining({url: 'file:///summary.png', filename: 'Recibo de Sra. Rosa.png'}),
  ]);
});

it('explains itself to a newcomer, but not while an alert is open', async () => {
  const shop = await openShop();
  writeAlert(shop, {id: 'first'});
  await renderInApp('Inbox', {screen: 'AlertInbox', params: {id: 'first'}}, {shop});
  await expectRoute('AlertDetail');
  const picture = () => screen.queryByRole('button', {name: /Aquí verás/});
  expect(picture()).toBeNull();

  act(() => navigationRef.goBack());
  await waitFor(() => expect(picture()).toBeVisible());

  // The list comes in anew once the back end knows that the alert was opened.
  const list = `GET /orchestrator/notifications/alerts/user/${shop.userId}?storeId=${shop.store.id}`;
  answerWith({[list]: [{data: new Promise(() => {})}]});
  await act(async () => void queryClient.invalidateQueries());
  expect(picture()).toBeVisible();
  answerWith({});
  await act(() => queryClient.invalidateQueries());

  fireEvent.press(picture()!);
  await waitFor(() => expect(currentSession().firstTimes).toMatchObject({alert_inbox_walkthrough_showed: true}));
  await waitFor(() => expect(screen.getByTestId('alert-inbox-walkthrough-banner')).toBeVisible());
});
