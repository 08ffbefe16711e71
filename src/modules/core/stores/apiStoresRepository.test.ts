import {answerWith, sentTo} from '@/testing/network';
import {apiStoresRepository} from './apiStoresRepository';
import {getIndexStoreWithMoreTransactions} from './getIndexStoreWithMoreTransactions';

const CREATE = 'POST /core/stores/stores/create-store';
const DELETE = 'DELETE /orchestrator/store/delete';
const TYPES = 'GET /orchestrator/store/store_types?countryID=1&isVisible=true';

it('creates every store as one of the app, and fails when none comes back', async () => {
  answerWith({[CREATE]: [{data: {store: {id: 's1'}}}, {data: {}}]});
  expect(await apiStoresRepository.createStore({name: 'Sol', countryId: 1, originId: 2}, 'key')).toEqual({id: 's1'});
  expect(sentTo(CREATE)).toMatchObject([
    {body: {name: 'Sol', countryId: 1, originId: 1}, headers: {'idempotency-key': 'key'}},
  ]);

  await expect(apiStoresRepository.createStore({name: 'Sol', countryId: 1}, 'key')).rejects.toThrow();
});

it('deletes a store by a list of its id', async () => {
  answerWith({[DELETE]: [{data: {}}]});
  await apiStoresRepository.deleteStore('s1', 'key');
  expect(sentTo(DELETE)).toMatchObject([{body: ['s1'], headers: {'idempotency-key': 'key'}}]);
});

it('gives each store type its drawing, and an unknown one the general drawing', async () => {
  const types = [
    {id: 1, description: 'Granja', typeKey: 'farming'},
    {id: 2, description: '?', typeKey: 'new'},
  ];
  answerWith({[TYPES]: [{data: types}, {data: {message: 'Down'}}]});
  const icons = (await apiStoresRepository.getStoreTypes({countryID: 1, isVisible: true})).map(({icon}) => icon);
  expect(icons).toEqual(['cow', 'other']);

  await expect(apiStoresRepository.getStoreTypes({countryID: 1, isVisible: true})).rejects.toThrow();
});

it('names the busiest of the stores that are left', async () => {
  const totals = [{store_id: 'deleted'}, {store_id: 'luna'}, {store_id: 'sol'}];
  answerWith({'GET /orchestrator/transaction/total/ana': [{data: totals}, {data: totals}, {status: 0}]});
  expect(await getIndexStoreWithMoreTransactions([{id: 'sol'}, {id: 'luna'}], 'ana')).toBe('luna');
  expect(await getIndexStoreWithMoreTransactions([], 'ana')).toBeNull();
  expect(await getIndexStoreWithMoreTransactions([{id: 'sol'}], 'ana')).toBeNull();
});
