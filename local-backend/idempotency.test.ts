import {ANA, LUIS, prepareTestProcess, startTestBackend} from './testClient';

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

it('has stored each write once, with its answer, after it was killed in the middle of many', async () => {
  const records = prepareTestProcess();
  let {client, kill} = await records.start();
  const ana = await client.signIn(ANA);
  const {store} = (await ana.post('/core/stores/stores/create-store', {name: 'Nueva', countryId: 1})).body;
  const send = (key: string) =>
    client.send('POST', '/core/transactions', sale(store.id), {token: ana.token, headers: {'Idempotency-Key': key}});

  let sent = 0;
  for (const answersBefore of [1, 10, 25, 50, 75, 100]) {
    const keys = Array.from({length: 200}, () => crypto.randomUUID());
    let answers = 0;
    await Promise.allSettled(
      keys.map(async (key) => {
        await send(key);
        if (++answers === answersBefore) await kill();
      }),
    );
    expect(answers).toBeLessThan(keys.length);

    ({client, kill} = await records.start());
    const repeated = await Promise.all(keys.map(send));
    sent += keys.length;
    expect(new Set(repeated.map(({body}) => body.id)).size).toBe(keys.length);
    const path = `/core/balance/${store.id}/details?${client.today()}`;
    const {sales} = (await client.send('GET', path, undefined, {token: ana.token})).body;
    expect(sales.transactionsCount).toBe(sent);
  }
  await kill();
  records.remove();
}, 120_000);
