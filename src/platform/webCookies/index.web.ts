import type {WebCookies} from './types';

export const webCookies: WebCookies = {
  get: async () => ({}),
  set: async () => {},
  clearAll: async () => {},
};
