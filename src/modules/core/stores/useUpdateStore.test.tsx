import {act} from '@testing-library/react-native';
import {queryClient} from '@/modules/core/query/queryClient';
import {useSession} from '@/modules/core/session/SessionContext';
import {answerWith, failRequests, openShop, renderHookInApp, type Shop} from '@/testing/renderInApp';
import type {Store} from './Store';
import {useUpdateStore} from './useUpdateStore';

const UPDATE = '/orchestrator/store/update';

let shop: Shop;
let luna: Store;

beforeEach(async () => {
  shop = await openShop({name: 'Tienda Sol'});
  const store = {name: 'Café Luna', countryId: 1, address: 'Calle 8'};
  luna = (await shop.post('/core/stores/stores/create-store', store)).body.store;
});

const stores = () => ['get-stores', shop.userId] as const;
const readStores = async () => (await shop.get(`/core/users/${shop.userId}/stores`)).body as Store[];

function openUpdate() {
  queryClient.setQueryData(stores(), [shop.store, luna]);
  const {result} = renderHookInApp(() => ({...useUpdateStore(), session: useSession()}), {shop});
  return {result, save: (changes: Partial<Store>) => act(async () => void (await result.current.updateStore(changes)))};
}

it("saves the session's store", async () => {
  const {result, save} = openUpdate();
  await save({phone: '300'});
  expect(result.current.session.store).toEqual({...shop.store, phone: '300'});
  expect(queryClient.getQueryState(stores())?.isInvalidated).toBe(true);
});

it("saves another store with its own name and address, and leaves the session's store alone", async () => {
  const {result, save} = openUpdate();
  const before = await readStores();
  await save({id: luna.id, phone: '301'});
  expect(await readStores()).toEqual(before.map((store) => (store.id === luna.id ? {...store, phone: '301'} : store)));
  expect(result.current.session.store).toEqual(shop.store);
  expect(queryClient.getQueryState(stores())?.isInvalidated).toBe(true);
});

it('keeps what the answer leaves out', async () => {
  const {userType, createdAt, ...answer} = {...shop.store, name: 'Sol'};
  answerWith({[`PUT ${UPDATE}`]: [{data: [answer]}]});
  const {result, save} = openUpdate();
  await save({name: 'Sol'});
  expect(result.current.session.store).toEqual({...shop.store, name: 'Sol'});
});

it('keeps the address of the menu that was chosen elsewhere in the meantime', async () => {
  const {result, save} = openUpdate();
  await shop.put('/orchestrator/store/update', [{id: shop.store.id, url_name: 'sol'}]);
  await save({phone: '302'});
  expect((await readStores())[0]).toMatchObject({phone: '302', urlName: 'sol'});
  expect(result.current.session.store.urlName).toBe('sol');
});

it('leads nobody back to a store they have left while it was being saved', async () => {
  const {result} = openUpdate();
  await act(async () => {
    const saving = result.current.updateStore({phone: '303'});
    result.current.session.setStore(luna);
    await saving;
  });
  expect((await readStores())[0]).toMatchObject({phone: '303'});
  expect(result.current.session.store).toEqual(luna);
});

it('starts the session again when the back end no longer lists the store', async () => {
  answerWith({[`PUT ${UPDATE}`]: [{data: []}]});
  const {result, save} = openUpdate();
  await save({name: 'Sol'});
  expect(result.current.session.store).toBeNull();
});

it('leaves the session as it was when saving fails', async () => {
  failRequests({path: UPDATE, status: 503});
  const {result, save} = openUpdate();
  await save({name: 'Sol'});
  expect(result.current.session.store).toEqual(shop.store);
});
