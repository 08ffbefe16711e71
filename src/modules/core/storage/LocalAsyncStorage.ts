import {jsonStorage} from './jsonStorage';
import type {StorageKey} from './storageKeys';

interface Entry {
  value: string;
  /** 0 for what stays. */
  expireAt: number;
}

/** Texts on the device that can run out. */
export const LocalAsyncStorage = {
  async getItem(key: StorageKey) {
    const entry = await jsonStorage.getItem<Entry>(key);
    if (!entry) return null;
    return entry.expireAt && Date.now() > entry.expireAt ? null : entry.value;
  },

  /** The time to live is in milliseconds; without one the text stays. */
  setItem: (key: StorageKey, value: string, timeToLive?: number) =>
    jsonStorage.setItem(key, {value, expireAt: timeToLive ? Date.now() + timeToLive : 0} satisfies Entry),

  removeItem: jsonStorage.removeItem,
};
