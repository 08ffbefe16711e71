import {ROLE} from '@/modules/core/tables/roles';
import {ANA, startTestBackend} from '../testClient';

const server = startTestBackend();
afterAll(server.stop);

const TOO_LONG = {status: 400, body: {code: 'TOO_LONG'}};
const name = 'x'.repeat(201);
const description = 'x'.repeat(20_001);

it('refuses names and concepts that would fill whole lists, whatever has them', async () => {
  const ana = await server.signIn(ANA);
  const store = await ana.createStore();
  const storeId = store.id;
  const sale = {storeId, transactionTypeId: 1, transactionStatusId: 1, paymentTypeId: 1, value: 1, date: Date.now()};
  const attributes = `/core/store-attributes/stores/${storeId}`;

  const answers = await Promise.all([
    ana.post('/core/transactions', {transaction: {...sale, description}}),
    ana.post(`/core/contacts/${storeId}`, {name, phone: '1', contactTypeId: 1}),
    ana.post('/core/v3/products', {storeId, name}),
    ana.post('/orchestrator/categories/create', [{name, store_id: storeId}]),
    ana.put(attributes, {name, options: [{value: 'M'}]}),
    ana.put(attributes, {name: 'Talla', options: [{value: name}]}),
    ana.post(`/core/employees/create-employee/${storeId}`, {name, phone: '+573110000001', role: ROLE.EMPLOYEE}),
    ana.post('/core/stores/stores/create-store', {name, countryId: 1}),
    ana.put('/orchestrator/store/update', [{id: storeId, name}]),
    ana.put('/orchestrator/store/update', [{id: storeId, store_data: description}]),
    ana.patch(`/core/users/${ana.userId}`, {firstName: name}),
  ]);
  expect(answers).toMatchObject(answers.map(() => TOO_LONG));
});

it('lets a record keep its old long name when something else changes', async () => {
  const ana = await server.signIn(ANA);
  const {id: storeId} = await ana.createStore();
  const contact = {name: 'Marta', phone: '1', contactTypeId: 1};
  const [{id}] = (await ana.post(`/core/contacts/${storeId}`, contact)).body;
  server.backend.db.run('UPDATE contacts SET name = :name WHERE id = :id', {name, id});

  const path = `/core/contacts/${storeId}/${id}`;
  expect(await ana.patch(path, {...contact, name, comments: 'Paga los lunes'})).toMatchObject({
    status: 200,
    body: {name, comments: 'Paga los lunes'},
  });
  expect(await ana.patch(path, {...contact, name: `${name}x`})).toMatchObject(TOO_LONG);
});
