import {readFileSync} from 'node:fs';
import {parseEnv} from 'node:util';
import {fetchInTest} from '@/testing/network';

globalThis.fetch = fetchInTest;
// Some tests draw what only browsers do.
Object.assign(globalThis, {CSS: {supports: () => false}});

jest.mock('axios', () => {
  const axios = jest.requireActual('axios');
  axios.defaults.adapter = require('@/testing/network').createAdapter(axios);
  return axios;
});
// A lost request is sent again at once.
jest.mock('axios-retry', () => Object.assign(jest.requireActual('axios-retry'), {exponentialDelay: () => 0}));

jest.mock('i18next', () => {
  const texts = jest.requireActual('i18next');
  texts.on('initialized', () => {
    texts.options.saveMissing = true;
  });
  // Finished sentences come in as keys too, and are shown as they stand.
  texts.on('missingKey', (_languages: string[], _namespace: string, key: string, shown: string) => {
    const isKey = /^[\w-]+(\.[\w-]+)+$/.test(key);
    if (isKey && shown === key) require('@/testing/problems').reportProblem(`There is no text ${key}`);
  });
  return texts;
});

// What a phone or an outside service would do.
const mockConstants = {
  expoConfig: {
    version: '3.0.0',
    extra: {
      buildConfiguration: {
        ...parseEnv(readFileSync('.env', 'utf8')),
        API_SECRET_KEY: 'app-key',
        API_KEY: 'reports-key',
        WEB_API_KEY: 'web-key',
        API_KEY_HOME: 'home-key',
        HMAC_SECRET_KEY: 'signature-key',
        // Nothing is reported.
        COLLECTOR_URL: '',
      },
    },
  },
};
// The app gives its first screens some seconds before it starts this service.
jest.mock('@/modules/core/analytics/startProductAnalytics', () => ({startProductAnalytics: async () => {}}));
jest.mock('@amplitude/analytics-react-native', () => ({
  init: () => ({promise: Promise.resolve()}),
  track() {},
  setUserId() {},
  identify() {},
  Identify: class {
    setOnce() {}
    set() {}
  },
}));
jest.mock('expo-constants', () => ({__esModule: true, default: mockConstants}));
jest.mock('expo-application', () => ({
  applicationId: 'com.tallimo.app',
  nativeApplicationVersion: mockConstants.expoConfig.version,
}));
jest.mock('expo-crypto', () => ({randomUUID: () => crypto.randomUUID()}));
jest.mock('expo-secure-store', () => {
  const values = new Map<string, string>();
  return {
    getItemAsync: async (name: string) => values.get(name) ?? null,
    setItemAsync: async (name: string, value: string) => void values.set(name, value),
    deleteItemAsync: async (name: string) => void values.delete(name),
  };
});
jest.mock('@/platform/identity', () => require('@/testing/identity'));
jest.mock('@/platform/attestation', () => ({attestation: {start: async () => {}, getToken: async () => 'proof'}}));
jest.mock('@/platform/featureFlags', () => require('@/testing/featureFlags'));
jest.mock('@/modules/core/shell/tabs/WelcomeTabs', () => require('@/testing/tabs'));
jest.mock('@react-native-community/netinfo', () => require('@/testing/network').netInfo);
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('expo-notifications', () => ({
  getLastNotificationResponse: () => null,
  addNotificationReceivedListener: () => ({remove: () => {}}),
  addNotificationResponseReceivedListener: () => ({remove: () => {}}),
  setNotificationChannelAsync: async () => null,
  requestPermissionsAsync: async () => ({granted: false, canAskAgain: false}),
  unregisterForNotificationsAsync: async () => {},
  IosAuthorizationStatus: {},
  AndroidImportance: {},
}));
jest.mock('@preeternal/react-native-cookie-manager', () => {
  const cookies = new Map<string, Record<string, object>>();
  return {
    get: async (address: string) => cookies.get(address) ?? {},
    async set(address: string, cookie: {name: string}) {
      cookies.set(address, {...cookies.get(address), [cookie.name]: cookie});
    },
    clearAll: async () => cookies.clear(),
  };
});

jest.mock('react-native-file-viewer-turbo', () => ({open: async () => {}}));
jest.mock('react-native-share', () => ({__esModule: true, default: {open: async () => ({success: true})}}));

// These ask for a phone as soon as they are loaded. A test that uses one gives it what it needs.
jest.mock('expo-contacts', () => ({}));
jest.mock('expo-media-library', () => ({}));
jest.mock('react-native-webview', () => ({WebView: 'WebView'}));
