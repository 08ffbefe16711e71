import {act, waitFor} from '@testing-library/react-native';
import {onStoreLeave} from '@/modules/core/session/onStoreLeave';
import {useToastStore} from '@/modules/core/toast/useToast';
import {keyValueStorage} from '@/platform/keyValueStorage';
import {currentSession, failRequests, openShop, renderHookInApp, sentTo} from '@/testing/renderInApp';
import {useSelectStore} from './useSelectStore';

it('leaves a store and what names its records even when neither the back end nor the device takes note', async () => {
  const forget = jest.fn();
  onStoreLeave(forget);
  const shop = await openShop();
  failRequests({path: '/core/users/sync', status: 'drop'});
  const store = jest.spyOn(keyValueStorage, 'setItem').mockRejectedValue(new Error('disk full'));
  const {result} = renderHookInApp(useSelectStore, {shop});
  await act(() => result.current.setDefaultStore({storeId: 'sol'}));
  store.mockRestore();

  expect(currentSession()).toMatchObject({store: null, stores: null});
  expect(forget).toHaveBeenCalledTimes(1);
  const {userId, uid} = shop;
  const note = {storeId: shop.store.id, userId, uid};
  await waitFor(() => expect(sentTo('POST /core/users/sync/set-store-selected')[0]?.body).toEqual(note));
});

it.each([
  {who: 'the owner', userType: 1, title: 'Tienda Sol ya no existe'},
  {who: 'a seller', userType: 4, title: 'Ya no tienes acceso a Tienda Sol'},
])('tells $who why another store opens', async ({userType, title}) => {
  const shop = await openShop();
  const store = {...shop.store, userType, name: 'Tienda Sol'};
  const {result} = renderHookInApp(useSelectStore, {shop, session: {store}});
  await act(async () => result.current.leaveLostStore());
  expect(useToastStore.getState().toast.title).toBe(title);
});
