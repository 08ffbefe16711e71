jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock'));
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('expo-notifications', () => ({
  getLastNotificationResponse: () => null,
  addNotificationReceivedListener: () => ({remove: () => {}}),
  addNotificationResponseReceivedListener: () => ({remove: () => {}}),
}));

// These ask for a phone as soon as they are loaded. A test that uses one gives it what it needs.
jest.mock('@dr.pogodin/react-native-fs', () => ({}));
jest.mock('@preeternal/react-native-cookie-manager', () => ({clearAll: async () => true}));
jest.mock('expo-contacts', () => ({}));
jest.mock('expo-media-library', () => ({}));
jest.mock('react-native-file-viewer-turbo', () => ({}));
jest.mock('react-native-share', () => ({}));
jest.mock('react-native-webview', () => ({WebView: 'WebView'}));
