import {keyValueStorage} from '@/platform/keyValueStorage';

/** Texts on the device that can run out. */
export const LocalAsyncStorage = {
  async getItem(key: string): Promise<string | null> {
    const entry = await keyValueStorage.getItem(key);
    if (!entry) return null;
    const {value, expireAt} = JSON.parse(entry);
    return expireAt && Date.now() > expireAt ? null : value;
  },

  /** The time to live is in milliseconds; without one the text stays. */
  setItem: (key: string, value: string, timeToLive?: number) =>
    keyValueStorage.setItem(key, JSON.stringify({value, expireAt: timeToLive ? Date.now() + timeToLive : 0})),

  removeItem: (key: string) => keyValueStorage.removeItem(key),
};
