import {ANA, startTestBackend} from '../testClient';

const server = startTestBackend();
afterAll(server.stop);
beforeEach(server.backend.reset);

it('gives all products without a limit, and page by page with one', async () => {
  const ana = await server.signIn(ANA);
  const list = async (query: string) => {
    const {data, total} = (await ana.get(`/core/v3/products/summary?storeId=${ana.stores[0].id}${query}`)).body;
    return {ids: data.map(({id}: {id: string}) => id), total};
  };
  const {ids, total} = await list('');
  expect(total).toBeGreaterThan(20);
  expect(ids).toHaveLength(total);
  expect((await list('&limit=10&page=2')).ids).toEqual(ids.slice(10, 20));
});

it('sorts products by how many were sold', async () => {
  const ana = await server.signIn(ANA);
  const storeId = ana.stores[0].id;
  const list = async (order: string) =>
    (await ana.get(`/core/v3/products/summary?storeId=${storeId}&sort=sales&order=${order}&limit=1`)).body.data[0];
  const record = (transactionTypeId: number, {id, name}: {id: string; name: string}, amount: number) =>
    ana.post('/core/transactions', {
      transaction: {
        storeId,
        transactionTypeId,
        transactionStatusId: 1,
        paymentTypeId: 1,
        value: 1,
        date: Date.now(),
        description: '',
      },
      products: [{productId: id, name, amount}],
    });
  const least = await list('asc');
  const {body: bought} = await ana.post('/core/v3/products', {storeId, name: 'Café en grano', variants: []});
  await record(1, least, 100_000);
  await record(2, bought, 200_000);

  expect((await list('desc')).id).toBe(least.id);
  const filters = (await ana.get('/core/v3/products/filters?locale=es')).body;
  expect(filters.map(({field}: {field: string}) => field)).toContain('sales');
});
