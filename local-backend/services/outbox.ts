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

/** What is kept of each kind, in letters, so that a flood of one can't push out the others or fill the memory. */
const MOST_LETTERS = 2_000_000;

const measure = (message: OutboxMessage) => JSON.stringify(message).length;

/** What a person or a device outside would have received, newest first. */
export function createOutbox() {
  const messages: OutboxMessage[] = [];
  const letters = new Map<string, number>();

  return {
    add(message: Omit<OutboxMessage, 'id' | 'at'>) {
      const {kind} = message;
      const added = {id: randomUUID(), at: new Date().toISOString(), ...message};
      messages.unshift(added);
      let total = (letters.get(kind) ?? 0) + measure(added);
      while (total > MOST_LETTERS) {
        const oldest = messages.findLastIndex((other) => other.kind === kind);
        total -= measure(messages[oldest]!);
        messages.splice(oldest, 1);
      }
      letters.set(kind, total);
    },
    list: () => messages,
    clear() {
      messages.length = 0;
      letters.clear();
    },
  };
}

export type Outbox = ReturnType<typeof createOutbox>;
