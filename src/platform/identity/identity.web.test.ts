/** @jest-environment jsdom */
import {URL, URLSearchParams} from 'node:url';
import type {Identity} from './types';

jest.mock('../buildConfiguration', () => ({buildConfiguration: {IDENTITY_URL: 'http://identity.test'}}));

// The set-up for phones takes away those that the page has.
Object.assign(globalThis, {URL, URLSearchParams});

/** The service names each token after the account that it belongs to. */
const answer = (path: string, body: string) => {
  // The account is found in the request itself: a body with "for luis" gives luis, and one with
  // the renewal token "ana" gives ana.
  const account = /ana|luis/.exec(body)?.[0];
  // The comparison heeds capitals, so a path that ends in "Token" is not taken for a renewal.
  if (path.endsWith('token')) return {id_token: `renewed for ${account}`, refresh_token: account};
  if (path.endsWith('lookup')) return {users: [{localId: account}]};
  return {idToken: `token of ${account}`, refreshToken: account};
};

async function start(signedIn?: string): Promise<Identity> {
  const session = signedIn && JSON.stringify({account: {uid: signedIn}, renewalToken: signedIn});
  if (session) localStorage.setItem('platform:session', session);
  else localStorage.clear();
  // Without the reset, require would hand back the module of the previous test with the state it
  // still holds in memory.
  jest.resetModules();
  return jest.requireActual('./index.web').identity;
}

beforeEach(() => {
  // Each reply is worked out from the path and body of its request; a test puts a one-time reply
  // in front of this where it needs a failure.
  globalThis.fetch = jest.fn(async (address, options) => {
    const {pathname} = new URL(String(address));
    return {ok: true, json: async () => answer(pathname, String(options?.body))} as Response;
  });
});
afterEach(() => jest.useRealTimers());

it('starts with nobody signed in when the stored session was damaged', async () => {
  localStorage.setItem('platform:session', '{"account":{"uid":"an');
  jest.resetModules();
  expect(jest.requireActual('./index.web').identity.currentAccount()).toBeNull();
});

it('hands no token of the last account to the next one', async () => {
  const identity = await start('ana');
  await identity.signOut();
  // The same module instance serves both accounts, so a token of ana kept in memory would show up
  // in the check below.
  await identity.signInWithCustomToken('for luis');

  expect(await identity.getToken()).toBe('token of luis');
});

it('keeps the session when the line breaks within the answer to a renewal', async () => {
  const identity = await start('ana');
  await identity.getToken();
  // The status has arrived but the body breaks off. This must count as a network failure and not
  // as a good answer without tokens, which would overwrite the stored renewal token.
  const broken = {ok: true, json: () => Promise.reject(new Error('aborted'))} as unknown as Response;
  jest.mocked(fetch).mockResolvedValueOnce(broken);
  await expect(identity.getToken(true)).rejects.toThrow('auth/network-request-failed');

  expect(localStorage.getItem('platform:session')).toContain('"renewalToken":"ana"');
});

it('withdraws the session at sign-out, and signs out when that fails', async () => {
  const identity = await start('ana');
  await identity.getToken();
  jest.mocked(fetch).mockRejectedValueOnce(new Error('offline'));
  await identity.signOut();

  expect(jest.mocked(fetch).mock.lastCall).toMatchObject([
    expect.stringContaining('accounts:signOut'),
    {body: expect.stringContaining('"refreshToken":"ana"')},
  ]);
  expect(identity.currentAccount()).toBeNull();
});

it('signs out a page that is opened again by "back" after a sign-out', async () => {
  const identity = await start('ana');
  const listener = jest.fn();
  identity.onAccountChange(listener);
  // The storage is emptied without the module's doing, as a sign-out elsewhere would do it.
  // Browsers fire pageshow also for a page restored from memory, whose scripts do not run again.
  localStorage.clear();
  window.dispatchEvent(new Event('pageshow'));

  expect(listener).toHaveBeenLastCalledWith(null);
  expect(await identity.getToken()).toBeNull();
});

it('renews a token from the future, which a clock that was ahead has left', async () => {
  // Begins nine hours after time zero, which leaves room to set the clock back. The two functions
  // named stay real, so that code waiting on them goes on without the fake clock being advanced.
  jest.useFakeTimers({now: 9 * 3_600_000, doNotFake: ['nextTick', 'queueMicrotask']});
  const identity = await start();
  await identity.signInWithCustomToken('for ana');
  expect(await identity.getToken()).toBe('token of ana');

  // The token now seems to have been issued nine hours ahead. Its negative age must not pass for a
  // young one.
  jest.setSystemTime(0);
  expect(await identity.getToken()).toBe('renewed for ana');
});
