import {VIEWS, type ViewName} from '@/legacy-microfrontends/Wallet/views/viewLanguage';
import {COUNTRIES} from '@/modules/core/tables/countries';
import {createTransaction, deleteTransaction, findTransaction} from '../books/transactions';
import {ANA, LUIS, startTestBackend} from '../testClient';
import {getPayout} from './payoutCalendar';
import {sendConfirmedPayout} from './quickPayouts';
import {addUpMoney} from './summary';
import {checkView} from './views/checkView';
import {openWallet} from './wallet';
import {openTestWallet} from './walletClient';

const HOUR = 60 * 60_000;

const server = startTestBackend();
afterAll(server.stop);
beforeEach(server.backend.reset);

const RECHARGE = {value: 5_000, isNegative: true, origin: 'MY_EARNINGS', status: 1, description: 'Recarga de bolsa #1'};

/** Sales in every state, with a charge. */
const entries = [
  RECHARGE,
  {value: 10_500, status: 1},
  {value: 13_250, status: 5},
  {value: 23_000, status: 3},
  {value: 8_000, status: 1},
];

async function openWith(given: object[] = entries) {
  const ana = await openTestWallet(server, ANA);
  await ana.post('/control/wallet', {storeId: ana.storeId, entries: given});
  return ana;
}

interface Request {
  url: string;
  headers: Record<string, string>;
  json: Record<string, unknown>;
}

/** The request that a control of the view sends. */
function findRequest(view: unknown): Request {
  const find = (value: unknown): Request | undefined => {
    if (typeof value !== 'object' || value === null) return undefined;
    if ('url' in value) return value as Request;
    return Object.values(value).map(find).find(Boolean);
  };
  return find(view)!;
}

/** A phone sends the same key until it has an answer. */
async function sendAs({url, headers}: Request, json: object = {}, key = server.newKey()) {
  const body = JSON.stringify(json);
  const response = await server.app.request(url, {method: 'POST', headers: {...headers, ...key}, body});
  return {status: response.status, body: await response.json()};
}

it.each([
  {store: 'with sales and payouts', control: {}},
  {store: 'without a sale', control: {entries: []}},
  {store: 'whose money could not be sent', control: {entries}},
  {store: 'without a terminal', control: {terminal: null}},
])('describes every screen of a store $store in words that the app knows', async ({control}) => {
  const ana = await openTestWallet(server, ANA);
  await ana.post('/control/wallet', {storeId: ana.storeId, ...control});
  const payout = findRequest((await ana.see('walletVerifyDisbursement')).body);
  if (payout) await sendAs(payout);

  const {entries: listed, payouts, quickPayouts} = openWallet(server.backend.db, ana.storeId);
  const findId = (isNegative: boolean) => listed.find((entry) => entry.isNegative === isNegative)?.id;
  const params: Partial<Record<ViewName, object>> = {
    walletConsignmentHistory: {intervalType: 'months', startDate: '2020-01-01', endDate: '2100-01-01'},
    walletTransactionDetail: {transactionId: findId(false)},
    walletNegativeEntryDetail: {negativeEntryId: findId(true)},
    walletDisbursementDetail: {disbursementId: payouts[0]?.id},
    walletDisbursementOnDemandDetail: {disbursementId: quickPayouts[0]?.id},
  };
  for (const view of VIEWS) {
    const asked = params[view] ?? {};
    const isThere = !Object.values(asked).includes(undefined);
    const {status, body} = await ana.see(view, asked);
    expect([view, status]).toEqual([view, isThere ? 200 : 404]);
    if (isThere) expect([view, checkView(body)]).toEqual([view, []]);
  }
});

it('adds up what is here and what is on its way, less what was charged', async () => {
  const ana = await openWith();
  expect(await ana.readSummary()).toMatchObject({
    totalWallet: 49_750,
    moneyPending: 26_750,
    moneyIncoming: 23_000,
    services: {pos: {isEnabled: true, transactions: {length: 5}}},
  });
  expect(openWallet(server.backend.db, ana.storeId).available).toBe(13_500);
});

it('pays out once, however often it is asked', async () => {
  const ana = await openWith();
  const first = findRequest((await ana.see('walletVerifyDisbursement')).body);
  const second = findRequest((await ana.see('walletVerifyDisbursement')).body);
  const key = server.newKey();
  const paid = {status: 200, body: {subTotalDisbursement: 13_500, totalDisbursement: 8_500}};

  // Two fingers on one button, then the same on another phone.
  expect(await Promise.all([sendAs(first, {}, key), sendAs(first, {}, key)])).toEqual([paid, paid]);
  expect(await sendAs(second)).toMatchObject({status: 409, body: {code: 'ALREADY_SENT'}});
  expect(await sendAs(first, {}, key)).toEqual(paid);

  // The fee is no charge that the next payout would take again.
  expect(await ana.readSummary()).toMatchObject({totalWallet: 44_750, moneyPending: 13_250, moneyIncoming: 31_500});
  const {quickPayouts, available} = openWallet(server.backend.db, ana.storeId);
  expect(quickPayouts).toMatchObject([{subtotal: 13_500, total: 8_500, hasArrived: false}]);
  expect(available).toBe(0);
  const later = openWallet(server.backend.db, ana.storeId, Date.now() + HOUR);
  expect(later.quickPayouts[0]?.hasArrived).toBe(true);
  expect(addUpMoney(later)).toEqual({totalWallet: 36_250, moneyPending: 13_250, moneyIncoming: 23_000});
});

it('pays out what is there when it is asked, for the fee that was confirmed, and keeps what was sent', async () => {
  const ana = await openWith([]);
  const {db} = server.backend;
  const charge = (value: number) =>
    createTransaction(db, ana, {
      transaction: {
        storeId: ana.storeId,
        transactionTypeId: 1,
        transactionStatusId: 1,
        paymentTypeId: 12,
        originId: 12,
        isOffline: false,
        value,
        date: Date.now(),
        paymentsData: JSON.stringify({fees: {fee_credit_card: 0.1}}),
      },
    });
  const takeBack = (id: string) => deleteTransaction(db, findTransaction(db, id));
  charge(10_000.2);
  await ana.post('/control/remote-config', {disbursement_on_demand_fee: 3_500.25});
  const confirm = findRequest((await ana.see('walletVerifyDisbursement')).body);
  await ana.post('/control/remote-config', {disbursement_on_demand_fee: 9_000});
  const late = charge(0.5);

  expect((await sendAs(confirm)).body).toEqual({subTotalDisbursement: 10_000.5, totalDisbursement: 6_500.25});
  takeBack(late);
  expect(openWallet(db, ana.storeId).quickPayouts[0]?.subtotal).toBe(10_000.5);
});

it('sends less than was confirmed only once the rest has been seen', async () => {
  const ana = await openWith();
  const confirm = findRequest((await ana.see('walletVerifyDisbursement')).body);
  await sendAs(findRequest((await ana.see('walletMoneyFlow')).body), {amount: 4_000});
  expect(await sendAs(confirm)).toMatchObject({status: 409, body: {code: 'LESS_THAN_SHOWN'}});

  const confirmRest = findRequest((await ana.see('walletVerifyDisbursement')).body);
  expect((await sendAs(confirmRest)).body).toEqual({subTotalDisbursement: 9_500, totalDisbursement: 4_500});
});

it('sends no small rest in place of what was confirmed and has gone at midnight', async () => {
  const [sale, lateSale] = ['2027-01-04T12:00-05:00', '2027-01-05T00:01-05:00'];
  const {storeId} = await openWith([
    {value: 90_000, date: sale},
    {value: 6_000, date: lateSale},
  ]);
  const {db} = server.backend;
  const {available: subtotal, payouts} = openWallet(db, storeId, Date.parse(sale));
  const terms = {fee: 5_000, subtotal, payoutCount: payouts.length};
  expect(() => sendConfirmedPayout(db, storeId, terms, Date.parse(lateSale))).toThrow('sent meanwhile');
});

it('brings no money back that has left, whatever country the store moves to', async () => {
  const [friday, saturday] = ['2027-01-08T20:00-05:00', '2027-01-09T12:00-05:00'];
  const ana = await openWith([{value: 90_000, date: friday}]);
  for (const country_id of [COUNTRIES.COLOMBIA, COUNTRIES.ESPANA, COUNTRIES.MÉXICO]) {
    expect((await ana.put('/orchestrator/store/update', [{id: ana.storeId, country_id}])).status).toBe(200);
    const {available, payouts} = openWallet(server.backend.db, ana.storeId, Date.parse(saturday));
    expect({available, payouts}).toMatchObject({available: 0, payouts: [{id: '20270108', total: 90_000}]});
  }
});

it('sends the money of a working day when it ends, which arrives the next one', () => {
  const read = (time: string) => {
    const {id, sentAt, arrivesAt} = getPayout(Date.parse(`${time}-05:00`));
    return [id, new Date(sentAt).toISOString(), new Date(arrivesAt).toISOString()];
  };
  const thursday = ['20261231', '2027-01-01T05:00:00.000Z', '2027-01-01T23:00:00.000Z'];
  const monday = ['20270104', '2027-01-05T05:00:00.000Z', '2027-01-05T23:00:00.000Z'];
  expect(read('2026-12-31T00:00')).toEqual(thursday);
  expect(read('2026-12-31T23:59')).toEqual(thursday);
  expect(read('2027-01-01T12:00')[2]).toBe('2027-01-04T23:00:00.000Z');
  expect(read('2027-01-02T12:00')).toEqual(monday);
  expect(read('2027-01-04T12:00')).toEqual(monday);
});

it('moves no more into the bag than there is', async () => {
  const ana = await openWith();
  const recharge = findRequest((await ana.see('walletMoneyFlow')).body);
  expect((await sendAs(recharge, {amount: 13_501})).status).toBe(409);
  expect((await sendAs(recharge, {amount: -5})).status).toBe(400);
  const key = server.newKey();
  const {body} = await sendAs(recharge, {amount: 4_000}, key);
  expect(body).toMatchObject({balanceAvailable: 9_500, rechargedAmount: 4_000});
  expect((await sendAs(recharge, {amount: 4_000}, key)).body).toEqual(body);

  const summary = await ana.readSummary();
  expect(summary).toMatchObject({totalWallet: 45_750, moneyPending: 22_750});
  expect(summary.services.pos.transactions[0]).toMatchObject({
    value: 4_000,
    isNegative: true,
    description: `Recarga de bolsa #${body.rechargeId}`,
    rawStatus: {status: 1, statusLabel: 'Pagada'},
  });
});

it('stores the account sent last, and only real banks', async () => {
  const ana = await openWith();
  const save = findRequest((await ana.see('walletEditBankInformationView')).body);
  const account = {bankId: 38, accountTypeId: 1, accountNumber: '3001234567'};
  expect((await sendAs(save, {...account, bankId: 42})).status).toBe(400);
  expect((await sendAs(save, {...account, accountTypeId: 3})).status).toBe(400);
  for (const accountNumber of ['', ' ', '05600012x', '0560 0012 3456 78901']) {
    expect((await sendAs(save, {...account, accountNumber})).status).toBe(400);
  }
  expect((await sendAs(save, account)).status).toBe(200);
  expect((await sendAs(save, {...account, accountNumber: '0560 0012-3456 7890'})).status).toBe(200);
  const texts = JSON.stringify((await ana.see('walletBankInformation')).body);
  expect(texts).toContain('Ahorros ************7890"');
});

it('replaces only the account that was seen, and never mixes two', async () => {
  const ana = await openWith();
  const save = findRequest((await ana.see('walletEditBankInformationView')).body);
  const first = {bankId: 38, accountTypeId: 1, accountNumber: '3001234567'};
  await sendAs(save, first);
  const second = {...first, bankId: 31};
  expect((await sendAs(save, {...second, was: {bankId: 38}})).status).toBe(200);

  const refused = await sendAs(save, {...first, accountNumber: '3007654321', was: {accountNumber: '3001234567'}});
  expect(refused).toMatchObject({status: 409, body: {code: 'CHANGED_MEANWHILE', now: {bankId: 31}}});
  expect((await sendAs(save, {...second, was: {bankId: 38}})).status).toBe(200);
  expect(JSON.stringify((await ana.see('walletBankInformation')).body)).toContain('DAVIPLATA');
});

it('is closed to sellers and strangers, also with a ticket', async () => {
  const ana = await openWith();
  const luis = await openTestWallet(server, LUIS);
  for (const view of [
    'walletHome',
    'walletVerifyDisbursement',
    'walletInformationMpos',
    'walletBankInformation',
  ] as const) {
    expect((await luis.see(view)).status).toBe(403);
  }
  const path = `/orchestrator/wallet/transaction-by-store-id/${ana.storeId}`;
  expect((await luis.send('GET', path)).status).toBe(403);
  expect((await ana.get(path)).status).toBe(401);

  const payout = findRequest((await ana.see('walletVerifyDisbursement')).body);
  const recharge = findRequest((await ana.see('walletMoneyFlow')).body);
  expect((await sendAs({...payout, headers: recharge.headers})).status).toBe(401);
  expect((await sendAs({...payout, headers: {Authorization: `Bearer ${ana.token}`}})).status).toBe(401);
  const withTicket = {token: payout.headers.Authorization!.replace('Bearer ', '')};
  expect((await server.send('GET', `/core/users/${ana.userId}/stores`, undefined, withTicket)).status).toBe(401);

  // Whoever loses the right has no use for a ticket from before.
  server.backend.db.run('UPDATE employees SET role = 3 WHERE userId = :userId', {userId: ana.userId});
  expect((await sendAs(payout)).status).toBe(403);
});

it('remembers what somebody has seen, beside what they saw before', async () => {
  const ana = await openTestWallet(server, ANA);
  const path = '/orchestrator/users/props/firstTimes';
  const flags = await ana.send('POST', path, {userId: ana.userId, props: {valuePropWallet: true}});
  expect(flags.body).toMatchObject({valuePropWallet: true, home_walkthrough_showed: true});
  for (const id of ['', ana.userId]) expect((await ana.send('GET', `${path}/${id}`)).body).toEqual(flags.body);
});

it('answers the records behind the screens as the screens show them', async () => {
  const ana = await openWith();
  const read = async (path: string) => (await ana.send('GET', `/orchestrator/${path}`)).body;
  const query = `storeId=${ana.storeId}`;
  expect(await read(`entry/available-balance/${ana.storeId}`)).toEqual({balanceAvailable: 13_500});
  expect((await ana.send('POST', `/orchestrator/wallet/disbursements/generate-on-demand?${query}`, {})).status).toBe(
    200,
  );

  const [payout] = await read(`wallet/disbursements/${ana.storeId}/on-demand`);
  expect(payout).toMatchObject({value: 8_500, status: 'En camino'});
  const detail = await read(`wallet/${ana.storeId}/disbursement/${payout.id}`);
  expect(detail.disbursementBreakdown).toMatchObject({subtotal: 13_500, total: 8_500});
  const signed = detail.salesDetail.map((sale: {value: number; isNegative: boolean}) =>
    sale.isNegative ? -sale.value : sale.value,
  );
  expect(signed.reduce((sum: number, value: number) => sum + value)).toBe(13_500);

  expect(await read(`bank-info?${query}`)).toMatchObject({bankId: 22, bank: {bankDescription: 'BANCOLOMBIA'}});
  expect((await read(`mpos/auth/credentials?${query}`)).devices).toMatchObject([{passWord: '4821', isActive: true}]);
  await ana.post('/control/wallet', {storeId: ana.storeId, terminal: null});
  expect((await ana.send('GET', `/orchestrator/mpos/auth/credentials?${query}`)).status).toBe(404);
});

it('mails the payouts of a period once', async () => {
  const ana = await openTestWallet(server, ANA);
  const month = {startDate: new Date(Date.now() - 30 * 24 * HOUR).toISOString(), endDate: new Date().toISOString()};
  const body = {userId: ana.userId, storeId: ana.storeId, email: 'ana@example.com', locale: 'es-CO', ...month};
  const path = '/orchestrator/wallet/disbursements/send-email-report';
  const key = server.newKey();
  const mail = async () => (await ana.send('POST', path, body, key)).status;
  expect([await mail(), await mail()]).toEqual([200, 200]);

  const mails = server.backend.outbox.list().filter(({kind}) => kind === 'email');
  expect(mails).toMatchObject([{to: 'ana@example.com', text: expect.stringContaining('Tienda Sol')}]);
  const file = await server.app.request(mails[0]!.files![0]!);
  expect(file.headers.get('content-type')).toBe('application/pdf');
});
