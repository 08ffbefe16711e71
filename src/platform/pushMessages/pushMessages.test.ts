/*
 * Tests the phones' push messages against a mocked `expo-notifications` that acts on `mockPhone`.
 * That object and the state of the tested module last through all the tests, so tokens are
 * compared with earlier ones instead of fixed values, and the launch message can be read in one
 * test only.
 */
import {
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  unregisterForNotificationsAsync,
} from 'expo-notifications';
import {setConnected} from '@/testing/network';
import type {PushMessage} from './types';
import {pushMessages} from '.';

/** As Android has it: a token lasts until it is deleted, and nobody is asked before there is a channel. */
const mockPhone = {token: 1, channels: [] as string[]};

// Jest lifts this above the imports, where `mockPhone` has no value yet. That works because the
// functions read it only when called, and `getLastNotificationResponse`, which runs while the
// module loads, doesn't use it.
jest.mock('expo-notifications', () => ({
  getLastNotificationResponse: () => ({
    notification: {request: {identifier: 'launch', content: {title: 'Ayer vendiste', data: null}, trigger: null}},
  }),
  addNotificationReceivedListener: jest.fn(),
  addNotificationResponseReceivedListener: jest.fn(),
  AndroidImportance: {HIGH: 6},
  IosAuthorizationStatus: {PROVISIONAL: 3},
  setNotificationChannelAsync: async (id: string, {importance}: {importance: number}) => {
    mockPhone.channels.push(`${id} ${importance}`);
  },
  // Grants only when a channel exists, so asking before making one would give "denied".
  requestPermissionsAsync: async () => ({granted: mockPhone.channels.length > 0, canAskAgain: true}),
  getDevicePushTokenAsync: async () => ({data: `t${mockPhone.token}`}),
  unregisterForNotificationsAsync: jest.fn(async () => {
    // A deletion that succeeds changes the next token, from "t1" to "t2" for example.
    mockPhone.token += 1;
  }),
}));

const deleteAtService = jest.mocked(unregisterForNotificationsAsync);

const data = {deeplink: 'tallimo://stats', isAlert: 'true'};

// Android hands the values over as they are; an iPhone has them among what else was sent.
it.each([
  {phone: 'Android', content: {title: 'Hola', data}, trigger: {type: 'push', remoteMessage: {}}},
  {phone: 'an iPhone', content: {title: 'Hola', data: null}, trigger: {type: 'push', payload: {aps: {}, ...data}}},
])('gives the values of a message on $phone', ({content, trigger}) => {
  const heard: PushMessage[] = [];
  pushMessages.onReceived((message) => heard.push(message));
  pushMessages.onOpened((message) => heard.push(message));

  // The identifier must differ from "launch", or `onOpened` would skip the tap as the one that
  // started the app.
  const notification = {date: 0, request: {identifier: '1', content, trigger}} as never;
  // Calling the listener registered last plays the part of the system delivering a message.
  jest.mocked(addNotificationReceivedListener).mock.lastCall![0](notification);
  jest.mocked(addNotificationResponseReceivedListener).mock.lastCall![0]({notification} as never);
  expect(heard).toMatchObject([
    {notification: {title: 'Hola'}, data},
    {notification: {title: 'Hola'}, data},
  ]);
});

it('gives the message that has started the app once, though Android may draw its first page again', async () => {
  expect(await pushMessages.getLaunchMessage()).toMatchObject({notification: {title: 'Ayer vendiste'}});
  expect(await pushMessages.getLaunchMessage()).toBeNull();
});

it('has a channel of high importance when it asks the user', async () => {
  expect(await pushMessages.requestPermission('Avisos')).toBe('granted');
  expect(mockPhone.channels).toEqual(['messages 6']);
});

it('gives the next user another token, though the last one could not be deleted at the sign-out', async () => {
  const token = await pushMessages.getToken();
  // Fails only once. The mark of a left token is stored before this call and survives it, so the
  // next `getToken` deletes first and then reads a new token.
  deleteAtService.mockRejectedValueOnce(new Error('SERVICE_NOT_AVAILABLE'));
  await expect(pushMessages.deleteToken()).rejects.toThrow();
  expect(await pushMessages.getToken()).not.toBe(token);

  const next = await pushMessages.getToken();
  // The mark is gone after the successful deletion, so asking again doesn't change the token.
  expect(await pushMessages.getToken()).toBe(next);
});

it('deletes the token once the connection is back, even if nobody signs in', async () => {
  setConnected(false);
  deleteAtService.mockRejectedValueOnce(new Error('SERVICE_NOT_AVAILABLE'));
  await expect(pushMessages.deleteToken()).rejects.toThrow();
  // Read after the failure, which has left the number as it was.
  const {token} = mockPhone;

  setConnected(true);
  // Nobody hands out the promise of the deletion that the connection sets off, so the test lets
  // pending steps run for one turn of the event loop.
  await new Promise(setImmediate);
  expect(mockPhone.token).toBe(token + 1);
});

it('waits for a slow deletion, which would take the new token too', async () => {
  let finish = () => {};
  // This deletion ends only when the test calls `finish`, and it leaves the token's number alone.
  deleteAtService.mockImplementationOnce(() => new Promise<void>((resolve) => (finish = resolve)));
  const deletion = pushMessages.deleteToken();
  const heard = jest.fn();
  // Finds the mark of the running deletion and waits for that same one instead of starting
  // another.
  const token = pushMessages.getToken().then(heard);
  // Lets the deletion reach the mock, which sets `finish`, and gives `getToken` the chance to
  // answer too early.
  await new Promise(setImmediate);
  expect(heard).not.toHaveBeenCalled();

  finish();
  await Promise.all([deletion, token]);
  expect(heard).toHaveBeenCalledTimes(1);
});
