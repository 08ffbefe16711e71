import {act, renderHookAsync} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {GlobalContext, type GlobalContextValue} from '@/modules/core/country/GlobalContext';
import {keyValueStorage} from '@/platform/keyValueStorage';
import {useSessionOwner} from './useSessionOwner';

let mockUid: string | null;
let report = () => {};
jest.mock('@/platform/identity', () => ({
  identity: {
    currentAccount: () => mockUid && {uid: mockUid},
    onAccountChange(listener: () => void) {
      report = listener;
      return () => {};
    },
    signOut: async () => {},
  },
}));
jest.mock('@/platform/pushMessages', () => ({pushMessages: {deleteToken: async () => {}}}));
jest.mock('@/platform/protectedStorage', () => ({protectedStorage: {remove: async () => {}}}));

const openApp = (registered = true) =>
  renderHookAsync(useSessionOwner, {
    wrapper: ({children}: {children: ReactNode}) => (
      <GlobalContext value={{registered} as GlobalContextValue}>{children}</GlobalContext>
    ),
  });

const reportAccount = (uid: string | null) =>
  act(async () => {
    mockUid = uid;
    report();
  });

beforeEach(async () => {
  await keyValueStorage.clear();
  await keyValueStorage.setItem('books', 'of Ana');
  mockUid = 'ana';
});

const getBooks = () => keyValueStorage.getItem('books');

it('forgets what an account has left when it goes', async () => {
  await openApp();
  expect(await getBooks()).toBe('of Ana');
  await reportAccount(null);
  expect(await getBooks()).toBeNull();
});

it('forgets it at the next start when the account went before anything was drawn', async () => {
  await (await openApp()).unmountAsync();
  mockUid = null;
  await openApp();
  expect(await getBooks()).toBeNull();
});

it('keeps what waits for a sign-in when a new account is turned away', async () => {
  mockUid = null;
  await openApp(false);
  await reportAccount('luis');
  await reportAccount(null);
  expect(await getBooks()).toBe('of Ana');
});
