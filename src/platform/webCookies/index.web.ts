import type {WebCookies} from './types';

// A browser lets no app set cookies for another host, so `WebView` hands these to the pages.
const cookiesByHost = new Map<string, Record<string, string>>();

const getHost = (address: string) => new URL(address).host;

export const webCookies: WebCookies = {
  get: async (address) => cookiesByHost.get(getHost(address)) ?? {},
  async set(address, name, value) {
    cookiesByHost.set(getHost(address), {...cookiesByHost.get(getHost(address)), [name]: value});
  },
  clearAll: async () => cookiesByHost.clear(),
};
