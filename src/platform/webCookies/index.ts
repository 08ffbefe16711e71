import CookieManager from '@preeternal/react-native-cookie-manager';
import type {WebCookies} from './types';

// iOS has a second store of cookies, which only requests of the app itself use.
const store = {iosCookieStore: 'webKit'} as const;

export const webCookies: WebCookies = {
  async get(address) {
    const cookies = await CookieManager.get(address, store);
    return Object.fromEntries(Object.entries(cookies).map(([name, {value}]) => [name, value]));
  },
  async set(address, name, value) {
    await CookieManager.set(address, {name, value, path: '/'}, store);
  },
  async clearAll() {
    await CookieManager.clearAll(store);
  },
};
