import {randomUUID} from 'node:crypto';

export interface OutboxMessage {
  id: string;
  at: string;
  kind: 'code' | 'sms' | 'email' | 'push' | 'print' | 'event';
  to: string;
  text: string;
  code?: string;
  /** Addresses of what is attached. */
  files?: string[];
  data?: unknown;
}

const LONGEST = 5_000;

/** What a person or a device outside would have received, newest first. */
export function createOutbox() {
  const messages: OutboxMessage[] = [];

  return {
    add(message: Omit<OutboxMessage, 'id' | 'at'>) {
      messages.unshift({id: randomUUID(), at: new Date().toISOString(), ...message});
      messages.length = Math.min(messages.length, LONGEST);
    },
    list: () => messages,
    clear() {
      messages.length = 0;
    },
  };
}

export type Outbox = ReturnType<typeof createOutbox>;
