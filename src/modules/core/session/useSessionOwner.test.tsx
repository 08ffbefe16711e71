/*
 * Checks what happens when the account goes while the hook is mounted, between two mounts, or
 * before the back end has confirmed it. Each test starts with Ana signed in and one stored entry,
 * and then looks at that entry, the query cache or the toast. The language import is needed
 * because the toast is compared by its translated text.
 */
import '@/modules/core/language/i18n';
import {act, renderHookAsync, waitFor} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {GlobalContext, type GlobalContextValue} from '@/modules/core/country/GlobalContext';
import {queryClient} from '@/modules/core/query/queryClient';
import {useToastStore} from '@/modules/core/toast/useToast';
import {keyValueStorage} from '@/platform/keyValueStorage';
import {signIn} from '@/testing/identity';
import {endSession} from './endSession';
import {useSessionOwner} from './useSessionOwner';

const openApp = (registered = true) =>
  renderHookAsync(useSessionOwner, {
    wrapper: ({children}: {children: ReactNode}) => (
      <GlobalContext value={{registered} as GlobalContextValue}>{children}</GlobalContext>
    ),
  });

beforeEach(async () => {
  // The toast store outlives a test, so an earlier message could pass for a new one.
  useToastStore.getState().hideToast();
  await keyValueStorage.clear();
  await keyValueStorage.setItem('books', 'of Ana');
  signIn('ana');
});

const readToast = () => useToastStore.getState().toast.title;
const getBooks = () => keyValueStorage.getItem('books');

it('forgets what an account has left when it goes', async () => {
  await openApp();
  expect(await getBooks()).toBe('of Ana');
  await act(async () => signIn(null));
  expect(await getBooks()).toBeNull();
  await waitFor(() => expect(readToast()).toBe('Sesión finalizada'));
});

it('forgets what it has in memory when another tab signs out and clears the storage', async () => {
  await openApp();
  queryClient.setQueryData(['debts-search'], ['of Ana']);
  // This takes the stored owner away too, so only the hook's own memory still tells that a session
  // was open.
  await keyValueStorage.clear();
  await act(async () => signIn(null));
  expect(queryClient.getQueryData(['debts-search'])).toBeUndefined();
  await waitFor(() => expect(readToast()).toBe('Sesión finalizada'));
});

it('leaves the message to whoever signs out here', async () => {
  await openApp();
  // The account goes while `endSession` is running, so the hook neither ends the session again nor
  // shows its message.
  await act(() => endSession());
  expect(readToast()).toBe('');
});

it('forgets it at the next start when the account went before anything was drawn', async () => {
  await (await openApp()).unmountAsync();
  // No hook is mounted to see this change; the next one learns of it from the stored owner.
  signIn(null);
  await openApp();
  expect(await getBooks()).toBeNull();
  await waitFor(() => expect(readToast()).toBe('Sesión finalizada'));
});

it('keeps what waits for a sign-in when a new account is turned away', async () => {
  signIn(null);
  // While `registered` is false, the hook neither stores an owner nor ends a session.
  await openApp(false);
  await act(async () => signIn('luis'));
  await act(async () => signIn(null));
  expect(await getBooks()).toBe('of Ana');
});
