import {randomUUID} from 'node:crypto';
import type {Outbox} from './outbox';

export interface PushMessage {
  notification?: {title?: string; body?: string};
  data?: Record<string, string>;
}

interface Device {
  listener?: (message: PushMessage) => void;
  waiting: PushMessage[];
}

/** Anybody can register devices. Above this the oldest that doesn't listen loses what waits for it. */
const MOST_DEVICES = 1_000;

/** Hands messages to the browsers that listen. Those that arrive while a device is away wait for it. */
export function createPushService(outbox: Outbox) {
  const devices = new Map<string, Device>();

  function add(token: string) {
    const device: Device = {waiting: []};
    devices.set(token, device);
    const idle = devices.size > MOST_DEVICES && [...devices].find(([, {listener}]) => !listener);
    if (idle) devices.delete(idle[0]);
    return device;
  }

  return {
    register() {
      const token = randomUUID();
      add(token);
      return token;
    },
    tokens: () => [...devices.keys()],
    forget: (token: string) => devices.delete(token),
    listen(token: string, listener: NonNullable<Device['listener']>) {
      const device = devices.get(token) ?? add(token);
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
