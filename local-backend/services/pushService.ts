import {randomUUID} from 'node:crypto';
import type {Outbox} from './outbox';

export interface PushMessage {
  notification?: {title?: string; body?: string};
  data?: Record<string, string>;
}

type Listener = (message: PushMessage) => void;

/** Hands messages to the browsers that listen. Those that arrive while a device is away wait for it. */
export function createPushService(outbox: Outbox) {
  const devices = new Map<string, {listener?: Listener; waiting: PushMessage[]}>();

  return {
    register() {
      const token = randomUUID();
      devices.set(token, {waiting: []});
      return token;
    },
    tokens: () => [...devices.keys()],
    forget: (token: string) => devices.delete(token),
    listen(token: string, listener: Listener) {
      const device = devices.get(token) ?? {waiting: []};
      devices.set(token, device);
      device.listener = listener;
      device.waiting.splice(0).forEach(listener);
      return () => {
        if (device.listener === listener) device.listener = undefined;
      };
    },
    send(token: string, message: PushMessage) {
      const {title = '', body = ''} = message.notification ?? {};
      outbox.add({kind: 'push', to: token, text: [title, body].filter(Boolean).join(': '), data: message.data});
      const device = devices.get(token);
      if (device?.listener) device.listener(message);
      else device?.waiting.push(message);
    },
  };
}

export type PushService = ReturnType<typeof createPushService>;
