import {keyValueStorage} from '@/platform/keyValueStorage';
import type {StorageKey} from './storageKeys';

/** Values on the device, written as JSON. */
export const jsonStorage = {
  /** Null where nothing is stored. An unreadable text rejects, as a failing storage does. */
  async getItem<Value>(key: StorageKey): Promise<Value | null> {
    return JSON.parse((await keyValueStorage.getItem(key)) ?? 'null');
  },

  setItem: (key: StorageKey, value: unknown) => keyValueStorage.setItem(key, JSON.stringify(value)),
  removeItem: (key: StorageKey) => keyValueStorage.removeItem(key),
};
