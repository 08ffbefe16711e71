import {AlertIds} from '@/modules/Alerts/types';
import {COUNTRIES_V2} from '@/modules/core/tables/countries';
import {ROLE} from '@/modules/core/tables/roles';
import {ANA, LUIS, startTestBackend} from '../testClient';
import {alertTypes, writeEndedPeriods} from './writeAlerts';

const server = startTestBackend();
afterAll(server.stop);
beforeEach(server.backend.reset);
afterEach(() => jest.restoreAllMocks());

const {db, push} = server.backend;

const HALF_HOUR = 30 * 60_000;

/** An hour of a day in Colombia, which is five hours behind. */
const at = (day: string, hour: number) => Date.parse(`${day}T00:00:00Z`) + (hour + 5) * 3_600_000;

interface Alert {
  id: string;
  alertTypeId: number;
  createdAt: string;
  data: string;
  opened: boolean;
}

/** A store with nothing but what a test records. */
async function openStore(options?: {countryId: number}) {
  const ana = await server.signIn(ANA);
  const store = await ana.createStore(options);
  return {
    ...ana,
    storeId: store.id as string,
    record: (date: number, value: number, fields?: object) =>
      ana.post('/core/transactions', {
        transaction: {
          transactionTypeId: 1,
          transactionStatusId: 1,
          paymentTypeId: 1,
          storeId: store.id,
          date,
          value,
          ...fields,
        },
      }),
    listen: () => ana.post('/orchestrator/notifications/message-token', {userId: ana.userId, token: push.register()}),
    readMessages: () =>
      server.backend.outbox
        .list()
        .filter(({kind, data}) => kind === 'push' && (data as {storeId: string}).storeId === store.id),
    list: async () =>
      (await ana.get(`/orchestrator/notifications/alerts/user/${ana.userId}?storeId=${store.id}`)).body as Alert[],
    isUnopened: async () => {
      const stores = (await ana.get(`/orchestrator/notifications/alerts/unopened/${ana.userId}`)).body;
      return stores.find(({storeId}: {storeId: string}) => storeId === store.id).hasUnopenedAlerts as boolean;
    },
  };
}

it('sums up each day, week and month once, as soon as it has ended in the store', async () => {
  const shop = await openStore();
  db.run('UPDATE stores SET createdAt = :opened WHERE id = :id', {opened: at('2027-01-10', 8), id: shop.storeId});
  await shop.record(at('2026-12-31', 12), 700);
  await shop.record(at('2027-01-31', 23), 500);
  await shop.record(at('2027-01-31', 12), 200, {transactionTypeId: 2});
  await shop.record(at('2027-01-20', 12), 100);
  await shop.record(at('2027-02-01', 0), 999);

  await shop.listen();
  // The machine's clock was ahead for a while.
  for (const day of ['2031-01-01', '2027-01-24']) writeEndedPeriods(db, push, at(day, 9));
  writeEndedPeriods(db, push, at('2027-01-31', 23.9));
  expect(await shop.list()).toMatchObject([
    {alertTypeId: AlertIds.WEEKLY_TRX_SUMMARY, createdAt: '2027-01-25T04:59:00.000Z'},
  ]);
  writeEndedPeriods(db, push, at('2027-02-01', 0.1));
  // A first debt is no news of the month before.
  const marta = {name: 'Marta', phone: '1', contactTypeId: 1};
  const [{id: contactId}] = (await shop.post(`/core/contacts/${shop.storeId}`, marta)).body;
  await shop.record(at('2027-02-01', 8), 45_000, {transactionStatusId: 2, contactId});
  writeEndedPeriods(db, push, at('2027-02-01', 9));

  const alerts = (await shop.list()).slice(0, -1);
  expect(alerts.map(({alertTypeId, createdAt}) => [alertTypeId, createdAt])).toEqual(
    [AlertIds.DAILY_TRX_SUMMARY, AlertIds.WEEKLY_TRX_SUMMARY, AlertIds.MONTHLY_TRX_SUMMARY].map((type) => [
      type,
      '2027-02-01T04:59:00.000Z',
    ]),
  );
  expect(alerts.map(({data}) => JSON.parse(data))).toMatchObject([
    {sells: {quantity: 1, value: 500}, spends: {quantity: 1, value: 200}, cash_closing: 300},
    {
      sells: {value: 500},
      incomeInsight: {trend: 'POSITIVE', value: 400},
      spendInsight: {trend: 'NEGATIVE', value: 200},
    },
    {sells: {quantity: 2, value: 600}, cash_closing: 400},
  ]);
  expect(shop.readMessages()).toHaveLength(3);
});

it.each([
  {country: 'Brasil', countryId: 18, timezone: 'America/Manaus', midnight: '2027-02-01T04:00:00Z'},
  {country: 'México', countryId: 2, timezone: 'America/Tijuana', midnight: '2027-02-01T08:00:00Z'},
  {country: 'México', countryId: 2, timezone: 'America/Cancun', midnight: '2027-02-01T05:00:00Z'},
  {country: 'Estados Unidos', countryId: 19, timezone: 'America/Los_Angeles', midnight: '2027-02-01T08:00:00Z'},
])("ends the days of a store in $country when they end in its owner's $timezone", async (place) => {
  const {countryId, timezone} = place;
  const midnight = Date.parse(place.midnight);
  const shop = await openStore({countryId});
  db.run('UPDATE stores SET createdAt = 0 WHERE id = :id', {id: shop.storeId});
  await shop.record(midnight - HALF_HOUR, 500);
  await shop.record(midnight + HALF_HOUR, 999);
  const lookAtHome = (zone: string) =>
    shop.get(`/home-service/home?storeId=${shop.storeId}&country=${countryId}&timezone=${zone}`);
  const listSummaries = async () =>
    (await shop.list())
      .filter(({createdAt}) => Date.parse(createdAt) > midnight - 24 * HALF_HOUR)
      .map(({createdAt, data}) => [createdAt, JSON.parse(data).sells.value]);

  await lookAtHome(timezone);
  writeEndedPeriods(db, push, midnight - 1);
  expect(await listSummaries()).toEqual([]);
  writeEndedPeriods(db, push, midnight);
  const lastMinute = new Date(midnight - 60_000).toISOString();
  expect(await listSummaries()).toEqual([1, 2, 3].map(() => [lastMinute, 500]));

  // The morning after, from another end of the country.
  await lookAtHome(COUNTRIES_V2.find(({id}) => id === countryId)!.timeZone);
  writeEndedPeriods(db, push, midnight + 20 * HALF_HOUR);
  expect(await listSummaries()).toHaveLength(3);
});

it('announces an alert on the phone, and counts it as new until its owner opens it', async () => {
  const shop = await openStore();
  await shop.listen();
  expect(await shop.isUnopened()).toBe(false);

  await server.send('POST', '/control/alert', {alertTypeId: AlertIds.DEFAULT, storeId: shop.storeId});
  const alert = (await shop.list())[0]!;
  expect(shop.readMessages()).toMatchObject([
    {text: expect.stringContaining('Nueva · '), data: {isAlert: 'true', deeplink: `tallimo://Inbox/${alert.id}`}},
  ]);
  expect(await shop.isUnopened()).toBe(true);

  const path = `/orchestrator/notifications/alerts/open/${alert.id}`;
  const luis = await server.signIn(LUIS);
  expect((await luis.put(path, undefined)).status).toBe(404);
  expect([(await shop.put(path, undefined)).status, (await shop.put(path, undefined)).status]).toEqual([200, 200]);
  expect([await shop.isUnopened(), (await shop.list())[0]?.opened]).toEqual([false, true]);
});

it.each([
  {road: 'the alerts service', method: 'POST', path: () => '/orchestrator/notifications/message-token', name: 'token'},
  {road: 'their record', method: 'PATCH', path: (id: string) => `/core/users/${id}`, name: 'messageToken'},
])('sends nothing more to a phone that its next user made known to $road', async ({method, path, name}) => {
  const shop = await openStore();
  await shop.listen();
  const {messageToken} = db.get<{messageToken: string}>('SELECT messageToken FROM users WHERE id = :id', {
    id: shop.userId,
  })!;
  const {userId, token} = await server.signIn(LUIS);
  await server.send(method, path(userId), {userId, [name]: messageToken}, {token});
  const former = {id: 'former', storeId: shop.storeId, userId, role: ROLE.ADMIN, createdAt: 0, deletedAt: 1};
  db.insert('employees', former);

  await server.send('POST', '/control/alert', {alertTypeId: AlertIds.DEFAULT, storeId: shop.storeId});
  expect(shop.readMessages()).toEqual([]);
  expect(db.all('SELECT id FROM users WHERE messageToken = :messageToken', {messageToken})).toEqual([{id: userId}]);
});

it('tells on demand what the balance says of the same days', async () => {
  const ana = await server.signIn(ANA);
  const shop = ana.stores[0].id;
  const today = Math.floor((Date.now() - 5 * 3_600_000) / 86_400_000) * 86_400_000 + 5 * 3_600_000;
  for (const alertTypeId of alertTypes) await server.send('POST', '/control/alert', {alertTypeId});

  const alerts: Alert[] = (await ana.get(`/orchestrator/notifications/alerts/user/${ana.userId}?storeId=${shop}`)).body;
  const week = JSON.parse(alerts.find(({alertTypeId}) => alertTypeId === AlertIds.WEEKLY_TRX_SUMMARY)!.data);
  const range = `startDate=${today - 6 * 86_400_000}&endDate=${Date.now()}`;
  const {sales, spendings, utility} = (await ana.get(`/core/balance/${shop}?${range}`)).body;
  const {salesDebts, clientsTransactionsCount} = (await ana.get(`/core/balance/${shop}/debts`)).body;
  expect(week).toMatchObject({
    sells: {value: sales},
    spends: {value: spendings},
    cash_closing: utility,
    debts_receivable: {quantity: clientsTransactionsCount, value: salesDebts},
  });
  expect(
    alerts
      .slice(0, 6)
      .map(({alertTypeId}) => alertTypeId)
      .sort(),
  ).toEqual(alertTypes);
});
