import {isKeptByPlatform} from './isKeptByPlatform';
import type {KeyValueStorage} from './types';

export const keyValueStorage: KeyValueStorage = {
  getItem: async (key) => localStorage.getItem(key),
  async setItem(key, value) {
    localStorage.setItem(key, value);
  },
  async removeItem(key) {
    localStorage.removeItem(key);
  },
  async clear() {
    Object.keys(localStorage)
      .filter((key) => !isKeptByPlatform(key))
      .forEach((key) => localStorage.removeItem(key));
  },
};
