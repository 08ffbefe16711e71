import {addNotificationReceivedListener, addNotificationResponseReceivedListener} from 'expo-notifications';
import type {PushMessage} from './types';
import {pushMessages} from '.';

jest.mock('expo-notifications', () => ({
  getLastNotificationResponse: () => null,
  addNotificationReceivedListener: jest.fn(),
  addNotificationResponseReceivedListener: jest.fn(),
}));

const data = {deeplink: 'tallimo://stats', isAlert: 'true'};

// Android hands the values over as they are; an iPhone has them among what else was sent.
it.each([
  {phone: 'Android', content: {title: 'Hola', data}, trigger: {type: 'push', remoteMessage: {}}},
  {phone: 'an iPhone', content: {title: 'Hola', data: null}, trigger: {type: 'push', payload: {aps: {}, ...data}}},
])('gives the values of a message on $phone', ({content, trigger}) => {
  const heard: PushMessage[] = [];
  pushMessages.onReceived((message) => heard.push(message));
  pushMessages.onOpened((message) => heard.push(message));

  const notification = {date: 0, request: {identifier: '1', content, trigger}} as never;
  jest.mocked(addNotificationReceivedListener).mock.lastCall![0](notification);
  jest.mocked(addNotificationResponseReceivedListener).mock.lastCall![0]({notification} as never);
  expect(heard).toMatchObject([
    {notification: {title: 'Hola'}, data},
    {notification: {title: 'Hola'}, data},
  ]);
});
