/*
 * Checks that leaving a store goes through although both the request and the write to the device
 * are rejected. Session and authentication are mocked, so the outcome is read from the mocked
 * setters.
 */
import {act, renderHook} from '@testing-library/react-native';
import {ApiProvider} from '@/modules/core/http/ApiProvider';
import {keyValueStorage} from '@/platform/keyValueStorage';
import {useSelectStore} from './useSelectStore';

const mockSession = {user: {id: 'ana'}, store: {id: 'luna'}, setStore: jest.fn(), setStores: jest.fn()};
jest.mock('@/modules/core/session/SessionContext', () => ({useStartingSession: () => mockSession}));
jest.mock('@/modules/Auth/hooks/useAuthentication', () => ({useAuthentication: () => ({userFirebase: {uid: 'a1'}})}));

it('leaves a store even when neither the back end nor the device takes note', async () => {
  const post = jest.spyOn(ApiProvider.prototype, 'post').mockRejectedValue(new Error('offline'));
  jest.spyOn(keyValueStorage, 'setItem').mockRejectedValue(new Error('disk full'));
  const {result} = renderHook(() => useSelectStore());
  await act(() => result.current.setDefaultStore({storeId: 'sol'}));

  // The record names 'luna', the store being left, and not 'sol', the one chosen.
  expect(post.mock.calls).toEqual([['/users/sync/set-store-selected', {storeId: 'luna', userId: 'ana', uid: 'a1'}]]);
  // Null empties the session's store despite both failures.
  expect(mockSession.setStore).toHaveBeenCalledWith(null);
  expect(mockSession.setStores).toHaveBeenCalledWith(null);
});
