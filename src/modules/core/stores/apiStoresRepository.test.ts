import {ApiProvider} from '@/modules/core/http/ApiProvider';
import {apiStoresRepository} from './apiStoresRepository';
import {getIndexStoreWithMoreTransactions} from './getIndexStoreWithMoreTransactions';

const respondWith = (verb: 'get' | 'post' | 'delete', data: unknown) =>
  jest.spyOn(ApiProvider.prototype, verb).mockResolvedValue({data} as never);

it('creates every store as one of the app, and fails when none comes back', async () => {
  const post = respondWith('post', {store: {id: 's1'}});
  expect(await apiStoresRepository.createStore({name: 'Sol', countryId: 1, originId: 2}, 'key')).toEqual({id: 's1'});
  expect(post).toHaveBeenCalledWith('/stores/stores/create-store', {name: 'Sol', countryId: 1, originId: 1}, {key: 'key'});

  respondWith('post', {});
  await expect(apiStoresRepository.createStore({name: 'Sol', countryId: 1}, 'key')).rejects.toThrow();
});

it('deletes a store by a list of its id', async () => {
  const remove = respondWith('delete', {});
  await apiStoresRepository.deleteStore('s1', 'key');
  expect(remove).toHaveBeenCalledWith('/store/delete', ['s1'], {key: 'key'});
});

it('gives each store type its drawing, and an unknown one the general drawing', async () => {
  respondWith('get', [{id: 1, description: 'Granja', typeKey: 'farming'}, {id: 2, description: '?', typeKey: 'new'}]);
  const icons = (await apiStoresRepository.getStoreTypes({countryID: 1, isVisible: true})).map(({icon}) => icon);
  expect(icons).toEqual(['cow', 'other']);

  respondWith('get', {message: 'Down'});
  await expect(apiStoresRepository.getStoreTypes({countryID: 1, isVisible: true})).rejects.toThrow();
});

it('names the busiest of the stores that are left', async () => {
  respondWith('get', [{store_id: 'deleted'}, {store_id: 'luna'}, {store_id: 'sol'}]);
  expect(await getIndexStoreWithMoreTransactions([{id: 'sol'}, {id: 'luna'}], 'ana')).toBe('luna');
  expect(await getIndexStoreWithMoreTransactions([], 'ana')).toBeNull();

  jest.spyOn(ApiProvider.prototype, 'get').mockRejectedValue(new Error('offline'));
  expect(await getIndexStoreWithMoreTransactions([{id: 'sol'}], 'ana')).toBeNull();
});
