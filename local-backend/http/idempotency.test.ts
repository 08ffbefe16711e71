import {setTimeout as wait} from 'node:timers/promises';
import {ANA, LUIS, prepareTestProcess, startTestBackend} from '../testClient';

const CLOSING = '/core/v1/writes/close';

const sale = (storeId: string, description = 'Venta') => ({
  transaction: {
    transactionTypeId: 1,
    transactionStatusId: 1,
    paymentTypeId: 1,
    value: 10,
    date: Date.now(),
    description,
    storeId,
  },
});

describe('a back end that is killed in the middle of many writes', () => {
  const records = prepareTestProcess();
  afterAll(records.remove);

  it('has stored each of them once or not at all, and knows which', async () => {
    let client = await records.start();
    const ana = await client.signIn(ANA);
    const store = await ana.createStore();
    const send = (key: string) =>
      client.send('POST', '/core/transactions', sale(store.id), {token: ana.token, headers: {'Idempotency-Key': key}});

    let total = 0;
    for (const answers of [1, 20, 70]) {
      const keys = Array.from({length: 100}, () => crypto.randomUUID());
      await client.dieAtAnswer(answers);
      const firstTries = await Promise.allSettled(keys.map(send));
      expect(firstTries.filter(({status}) => status === 'fulfilled').length).toBeLessThan(answers);

      client = await records.start();
      const repeated = await Promise.all(keys.map(send));
      total += keys.length;
      expect(new Set(repeated.map(({body}) => body.id)).size).toBe(keys.length);
      const path = `/core/balance/${store.id}/details?${client.today()}`;
      const {sales} = (await client.send('GET', path, undefined, {token: ana.token})).body;
      expect(sales.transactionsCount).toBe(total);
    }
  }, 60_000);
});

describe('the key of a write', () => {
  const server = startTestBackend();
  afterAll(server.stop);
  beforeEach(server.backend.reset);

  const WRITE_CLOSED = {status: 409, body: {code: 'WRITE_CLOSED'}};
  const KEY_TAKEN = {status: 409, body: {code: 'KEY_TAKEN'}};

  async function openShop() {
    const [ana, luis] = [await server.signIn(ANA), await server.signIn(LUIS)];
    const storeId = luis.stores[0].id as string;
    const headers = server.newKey();
    const key = headers['Idempotency-Key'];
    return {ana, luis, storeId, headers, key, sell: () => ana.post('/core/transactions', sale(storeId), headers)};
  }

  it('tells the answer of a stored write, to its own account alone', async () => {
    const {ana, luis, sell, key} = await openShop();
    const {body: answer} = await sell();
    // Phones may be without a connection for days, while an update comes that describes requests in more words.
    server.backend.db.run(`UPDATE answeredWrites SET answeredAt = answeredAt - 6 * 24 * 3600000,
      request = 'POST /core/transactions'`);

    expect((await luis.post(CLOSING, {key})).body).toEqual({stored: false});
    expect((await ana.post(CLOSING, {key})).body).toEqual({stored: true, answer});
    expect(await sell()).toMatchObject({status: 201, body: answer});
  });

  it('lets nothing be stored once it was closed, whatever the path', async () => {
    const {ana, luis, sell, key, headers, storeId} = await openShop();
    expect((await ana.post(CLOSING, {key})).body).toEqual({stored: false});
    expect((await ana.post(CLOSING, {key})).body).toEqual({stored: false});

    expect(await sell()).toMatchObject(WRITE_CLOSED);
    const category = [{name: 'Late', store_id: storeId}];
    expect(await ana.post('/orchestrator/categories/create', category, headers)).toMatchObject(WRITE_CLOSED);
    const categories = (await ana.get(`/orchestrator/categories/${storeId}`)).body;
    expect(categories).not.toContainEqual(expect.objectContaining({name: 'Late'}));
    expect((await luis.post('/core/transactions', sale(storeId), headers)).status).toBe(201);
  });

  it('is told only when the write has ended', async () => {
    const {ana, sell, key} = await openShop();
    let release = () => {};
    void server.backend.db.write(() => new Promise<void>((resolve) => (release = resolve)));
    const selling = sell();
    await wait(50);
    const closing = ana.post(CLOSING, {key});
    await wait(50);
    release();

    expect((await closing).body).toEqual({stored: true, answer: (await selling).body});
  });

  it('belongs to one path', async () => {
    const {ana, sell, headers, storeId} = await openShop();
    await sell();
    const answer = await ana.post('/orchestrator/categories/create', [{name: 'Other', store_id: storeId}], headers);
    expect(answer).toMatchObject(KEY_TAKEN);
  });

  it('belongs to one store, whatever else the next try brings', async () => {
    const ana = await server.signIn(ANA);
    const openDebt = async ({id: storeId}: {id: string}) => {
      const [{id: contactId}] = (await ana.post(`/core/contacts/${storeId}`, {name: 'Eva', contactTypeId: 1})).body;
      const {transaction} = sale(storeId);
      const debt = {...transaction, transactionStatusId: 2, paymentTypeId: 6, contactId};
      return {storeId, transactionId: (await ana.post('/core/transactions', {transaction: debt})).body.id};
    };
    const [own, other] = [await openDebt(ana.stores[0]), await openDebt(ana.stores[1])];

    type Debt = typeof own;
    const payment = ({transactionId}: Debt) => {
      return [{id: crypto.randomUUID(), transactionId, value: 4, date: Date.now(), paymentTypeId: 1}];
    };
    for (const [path, write] of [
      ['/core/payments', payment],
      ['/core/transactions', ({storeId}: Debt) => sale(storeId, crypto.randomUUID())],
    ] as const) {
      const key = server.newKey();
      const {status, body} = await ana.post(path, write(own), key);
      expect(status).toBe(201);
      expect(await ana.post(path, write(own), key)).toMatchObject({status, body});
      expect(await ana.post(path, write(other), key)).toMatchObject(KEY_TAKEN);
    }
  });
});
