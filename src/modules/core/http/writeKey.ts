export interface WriteOptions {
  /** The same key again stores nothing new and gives the same answer. */
  key?: string;
}

let expectedKey: string | undefined;

/** Calls `send`, whose request has to go out under the key. */
export function sendUnderKey<Answer>(key: string, send: (key: string) => Promise<Answer>) {
  expectedKey = key;
  try {
    return send(key);
  } finally {
    expectedKey = undefined;
  }
}

/** A forgotten key would be noticed only when a weak line has a sale stored twice. */
export function checkKey(key?: string) {
  if (expectedKey && key !== expectedKey) throw new Error('Hand the key of this write on to its request');
  return key;
}
