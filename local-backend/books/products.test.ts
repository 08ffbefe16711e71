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

it('sorts products by how many were sold, also after a sale was changed or deleted', async () => {
  const ana = await server.signIn(ANA);
  const storeId = ana.stores[0].id;
  const list = async (order: string) =>
    (await ana.get(`/core/v3/products/summary?storeId=${storeId}&sort=sales&order=${order}`)).body.data;
  const record = async (transactionTypeId: number, {id, name}: {id: string; name: string}, amount: number) => {
    const transaction = {
      storeId,
      transactionTypeId,
      transactionStatusId: 1,
      paymentTypeId: 1,
      value: 1,
      date: Date.now(),
    };
    return (await ana.post('/core/transactions', {transaction, products: [{productId: id, name, amount}]})).body.id;
  };
  const [best] = await list('desc');
  const [least] = await list('asc');
  const combined = (await list('desc')).find(({hasVariants}: {hasVariants: boolean}) => hasVariants);
  const {body: bought} = await ana.post('/core/v3/products', {storeId, name: 'Café en grano', variants: []});
  const sale = await record(1, least, 100_000);
  await record(2, bought, 200_000);
  expect((await list('desc'))[0].id).toBe(least.id);

  const [option] = combined.variants;
  const line = {productId: combined.id, variantId: option.id, name: option.name, quantity: 50_000};
  await ana.patch(`/core/transactions/${sale}`, {products: [], variants: [line]});
  expect((await list('desc'))[0].id).toBe(combined.id);
  await ana.delete(`/core/transactions/${sale}`);
  expect((await list('desc'))[0].id).toBe(best.id);

  const filters = (await ana.get('/core/v3/products/filters?locale=es')).body;
  expect(filters.map(({field}: {field: string}) => field)).toContain('sales');
});

const size = (value: string) => ({attributeId: 'size', attributeOptionId: `size-${value}`, name: 'Talla', value});
const variant = (value: string, changes: object = {}) => ({
  name: value,
  price: 10,
  cost: 6,
  stock: 5,
  attributes: [size(value)],
  ...changes,
});

async function openShop() {
  const ana = await server.signIn(ANA);
  const store = await ana.createStore();
  const storeId: string = store.id;
  return {
    ana,
    storeId,
    add: async (product: object) => (await ana.post('/core/v3/products', {storeId, name: 'Camisa', ...product})).body,
    read: async (id: string) => (await ana.get(`/core/v1/products/${id}/variants`)).body,
  };
}

it.each<{case: string; first: object; there: object; here: object; was: object; stored: object}>([
  {
    case: 'its price here, its name, code and visibility there',
    first: {price: 10},
    there: {name: 'Blusa', sku: '770', isVisible: false},
    here: {price: 12, isVisible: true},
    was: {price: 10},
    stored: {name: 'Blusa', sku: '770', isVisible: false, price: 12},
  },
  {
    case: 'counted anew here, sold there',
    first: {stock: 10},
    there: {stock: 7},
    here: {stock: 15},
    was: {stock: 10},
    stored: {stock: 12},
  },
  {
    case: 'counted from what no shelf can hold',
    first: {stock: 10},
    there: {},
    here: {stock: 15},
    was: {stock: -1e308},
    stored: {stock: 10},
  },
  {
    case: 'two prices',
    first: {price: 10},
    there: {price: 11},
    here: {price: 12},
    was: {price: 10},
    stored: {now: {price: 11}},
  },
  {
    case: 'a size priced here, one sold, one added and one deleted there',
    first: {variants: [variant('S'), variant('M'), variant('L')]},
    there: {variants: [variant('S', {stock: 3}), variant('M'), variant('XL')]},
    here: {variants: [variant('S', {price: 12}), variant('M', {stock: 6}), variant('L')]},
    was: {variants: [variant('S'), variant('M'), variant('L')]},
    stored: {
      stock: 14,
      variants: [variant('S', {price: 12, stock: 3}), variant('M', {stock: 6}), variant('XL')],
    },
  },
  {
    case: 'a size that both have renamed in turn',
    first: {variants: [variant('S')]},
    there: {variants: [{...variant('S'), name: 'Chica', attributes: [{...size('S'), value: 'Chica'}]}]},
    here: {variants: [{...variant('S'), price: 12, name: 'Small', attributes: [{...size('S'), value: 'Small'}]}]},
    was: {variants: [variant('S')]},
    stored: {variants: [{name: 'Chica', price: 12}]},
  },
])('two phones change a product: $case', async ({first, there, here, was, stored}) => {
  const {ana, add, read} = await openShop();
  const {id} = await add(first);
  const path = `/core/v3/products/${id}`;
  expect((await ana.patch(path, {name: 'Camisa', ...there})).status).toBe(200);
  const {body} = await ana.patch(path, {name: 'Camisa', ...here, was});
  expect('now' in stored ? body : await read(id)).toMatchObject(stored);
});

it('lets a new product have the code of an option that is no longer on sale', async () => {
  const {ana, storeId, add} = await openShop();
  await add({variants: [variant('S', {sku: '770'}), variant('M', {sku: '771', status: 'disabled'})]});
  expect(await add({name: 'Gorra', sku: '770'})).toMatchObject({message: expect.stringContaining('770')});
  const {id} = await add({name: 'Gorra', sku: '771'});
  const find = async (sku: string) => (await ana.get(`/core/v3/products/summary?storeId=${storeId}&sku=${sku}`)).body;
  expect(await find('771')).toMatchObject({total: 1, data: [{id}]});
});

it('sorts and shows products at the prices of the options on sale', async () => {
  const {ana, storeId, add} = await openShop();
  const prices = [variant('S', {price: 900}), variant('M', {price: 700}), variant('L', {price: 1, status: 'disabled'})];
  await add({name: 'Camisa', price: 0, variants: prices});
  await add({name: 'Gorra', price: 500, notes: 'De lana'});
  const {data} = (await ana.get(`/core/v3/products/summary?storeId=${storeId}&sort=price&order=asc`)).body;
  expect(data.map(({name}: {name: string}) => name)).toEqual(['Gorra', 'Camisa']);

  await ana.put('/orchestrator/store/update', [{id: storeId, url_name: 'nueva'}]);
  const menu = await (await server.app.request('/menu/nueva')).text();
  expect(menu).toMatch(/Camisa <b>\$\s*700 - \$\s*900<\/b>/);
  expect(menu).toContain('De lana');
});

it('takes no category that somebody else has deleted, and minds it only where one is chosen', async () => {
  const {ana, storeId} = await openShop();
  const [{id: storeCategoriesId}] = (
    await ana.post('/orchestrator/categories/create', [{name: 'Aseo', store_id: storeId}])
  ).body;
  const {id} = (await ana.post('/core/v3/products', {storeId, name: 'Jabón', storeCategoriesId})).body;
  await ana.delete('/orchestrator/categories/delete', [storeCategoriesId]);

  const refusal = {status: 409, body: {code: 'CATEGORY_GONE'}};
  expect(await ana.post('/core/v3/products', {storeId, name: 'Cloro', storeCategoriesId})).toMatchObject(refusal);
  const change = (was: object) =>
    ana.patch(`/core/v3/products/${id}`, {name: 'Jabón azul', storeCategoriesId, was: {name: 'Jabón', ...was}});
  expect(await change({storeCategoriesId: null})).toMatchObject(refusal);
  expect(await change({})).toMatchObject({status: 200, body: {name: 'Jabón azul', storeCategoriesId: null}});
});

it('keeps the names of categories apart, and what another phone has changed of one', async () => {
  const {ana, storeId} = await openShop();
  const create = (name: string) => ana.post('/orchestrator/categories/create', [{name, store_id: storeId}]);
  const [{id}] = (await create('Aseo')).body;
  await create('Bebidas');
  expect(await create('aseo ')).toMatchObject({status: 409, body: {code: 'CATEGORY_EXISTS'}});

  const change = async (category: object) =>
    (await ana.put('/orchestrator/categories/update', [{id, ...category}])).body;
  expect(await change({name: 'bebidas'})).toMatchObject({code: 'CATEGORY_EXISTS'});
  await change({name: 'Hogar', is_visible: true});
  await change({name: 'Aseo', is_visible: false, was: {is_visible: true}});
  expect((await ana.get(`/orchestrator/categories/${storeId}`)).body[1]).toMatchObject({
    name: 'Hogar',
    isVisible: false,
  });
  expect(await change({name: 'Limpieza', was: {name: 'Aseo'}})).toMatchObject({now: {name: 'Hogar'}});
});
