/*
 * Brings push messages to a browser through an `EventSource`. `getToken` registers with the server
 * at `PUSH_URL`, keeps the token and opens the stream; `handleMessage` then gives a message to the
 * `onReceived` listeners while the page is visible, and otherwise shows a notification whose click
 * leads to the `onOpened` ones.
 */
import {buildConfiguration} from '../buildConfiguration';
import {keyValueStorage} from '../keyValueStorage';
import type {PermissionAnswer} from '../permissions/types';
import {createListeners} from '../shared/createListeners';
import {requestJson} from '../shared/requestJson';
import type {PushMessage, PushMessages} from './types';

const TOKEN_KEY = 'platform:pushToken';

const {PUSH_URL} = buildConfiguration;
const answers: Record<NotificationPermission, PermissionAnswer> = {
  granted: 'granted',
  default: 'denied',
  denied: 'blocked',
};

const opened = createListeners<PushMessage>();
const received = createListeners<PushMessage>();
let stream: EventSource | undefined;

function handleMessage(message: PushMessage) {
  if (!document.hidden) {
    received.notify(message);
    return;
  }
  const {title, body} = message.notification ?? {};
  // With the page hidden, a message is dropped if it has no title or the user hasn't allowed
  // notifications.
  if (!title || Notification.permission !== 'granted') return;
  new Notification(title, {body}).onclick = () => {
    window.focus();
    opened.notify(message);
  };
}

function listen(token: string) {
  // Two open streams would deliver a message twice.
  stream?.close();
  stream = new EventSource(`${PUSH_URL}/messages?token=${encodeURIComponent(token)}`);
  stream.onmessage = ({data}) => handleMessage(JSON.parse(data));
}

export const pushMessages: PushMessages = {
  requestPermission: async () =>
    'Notification' in window ? answers[await Notification.requestPermission()] : 'unavailable',
  async getToken() {
    if (!PUSH_URL) return null;
    let token = await keyValueStorage.getItem(TOKEN_KEY);
    if (!token) {
      ({token} = await requestJson<{token: string}>(`${PUSH_URL}/devices`, {}));
      await keyValueStorage.setItem(TOKEN_KEY, token);
    }
    // After a reload the token is still stored but the stream is gone, so it is opened again;
    // further calls leave it running.
    if (!stream) listen(token);
    return token;
  },
  getAppleToken: async () => null,
  async deleteToken() {
    stream?.close();
    stream = undefined;
    const token = await keyValueStorage.getItem(TOKEN_KEY);
    if (!token) return;
    // Forgotten before the server is told: even if that request fails, the next `getToken`
    // registers anew.
    await keyValueStorage.removeItem(TOKEN_KEY);
    await fetch(`${PUSH_URL}/devices/${encodeURIComponent(token)}`, {method: 'DELETE'});
  },
  getLaunchMessage: async () => null,
  onOpened: (listener) => opened.add(listener),
  onReceived: (listener) => received.add(listener),
};
