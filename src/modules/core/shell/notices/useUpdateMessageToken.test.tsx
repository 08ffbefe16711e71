/*
 * Follows a device's message token from the permission prompt to the places that need it: the user
 * record, the alerts service and attribution. The tests cover a failing alerts service, a refused
 * permission and a start without a connection. They share one shop, and read the requests sent to
 * tell what the hook did.
 */
import {act, waitFor} from '@testing-library/react-native';
import {attribution} from '@/platform/attribution';
import {pushMessages} from '@/platform/pushMessages';
import {failRequests, openShop, renderHookInApp, sentTo, setConnected, settle, type Shop} from '@/testing/renderInApp';
import {useUpdateMessageToken} from './useUpdateMessageToken';

const ALERTS = '/orchestrator/notifications/message-token';

let shop: Shop;

beforeAll(async () => {
  shop = await openShop();
});

it('makes the device known, also when the alerts service is down', async () => {
  failRequests({path: ALERTS, status: 400});
  // Limited permission is enough to fetch a token, just like granted in the last test.
  jest.spyOn(pushMessages, 'requestPermission').mockResolvedValue('limited');
  jest.spyOn(pushMessages, 'getToken').mockResolvedValue('t1');
  jest.spyOn(pushMessages, 'getAppleToken').mockResolvedValue('apple');
  const setUninstallToken = jest.spyOn(attribution, 'setUninstallToken');

  const {result} = renderHookInApp(useUpdateMessageToken, {shop});
  const user = `PATCH /core/users/${shop.userId}`;
  // The token is reported although the alerts request fails with 400.
  await waitFor(() => expect(result.current.token).toBe('t1'));

  expect(sentTo(user)).toMatchObject([{body: {messageToken: 't1'}}]);
  const {userId, uid: userUid} = shop;
  expect(sentTo(`POST ${ALERTS}`)).toMatchObject([{body: {userId, userUid, token: 't1'}}]);
  expect(setUninstallToken).toHaveBeenCalledWith('apple');
});

it('asks for no token without permission', async () => {
  // The first test spied on getToken too, so its calls are cleared before this one expects none.
  const getToken = jest.spyOn(pushMessages, 'getToken').mockClear();
  const request = jest.spyOn(pushMessages, 'requestPermission').mockResolvedValue('denied');
  renderHookInApp(useUpdateMessageToken, {shop});
  // Waits for the prompt first, since getToken would be uncalled at the start in any case.
  await waitFor(() => expect(request).toHaveBeenCalled());
  expect(getToken).not.toHaveBeenCalled();
});

it('makes a device that starts offline known once, when the connection is back', async () => {
  jest.spyOn(pushMessages, 'requestPermission').mockResolvedValue('granted');
  jest.spyOn(pushMessages, 'getToken').mockResolvedValue('t1');
  const {result} = renderHookInApp(useUpdateMessageToken, {shop, isConnected: false});
  // Gives the hook time to send something too early, so the empty list means that it held back.
  await settle();
  expect(sentTo(`POST ${ALERTS}`)).toEqual([]);

  act(() => setConnected(true));
  await waitFor(() => expect(result.current.token).toBe('t1'));
  // Drops the connection and restores it once more. The count must stay at 1, so a reconnect alone
  // doesn't register the device again.
  for (const isConnected of [false, true]) act(() => setConnected(isConnected));
  await settle();
  expect(sentTo(`POST ${ALERTS}`)).toHaveLength(1);
});
