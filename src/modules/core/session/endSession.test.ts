/*
 * Checks that ending a session removes what the user left on the device and in memory. Before each
 * test a trace is put in storage, the token store, cookies, the query cache and the toast, and
 * `expectNothingLeft` looks for them all afterwards. The tests then vary the road there: two calls
 * at once, a failing step, a running cache persister and a push service that stays silent.
 */
import {persistQueryClientSubscribe} from '@tanstack/react-query-persist-client';
import {TOKEN_KEY} from '@/modules/core/http/tokenStorage';
import {asyncStoragePersister, queryClient} from '@/modules/core/query/queryClient';
import {useToastStore} from '@/modules/core/toast/useToast';
import {crashLog} from '@/platform/crashLog';
import {identity} from '@/platform/identity';
import {keyValueStorage} from '@/platform/keyValueStorage';
import {protectedStorage} from '@/platform/protectedStorage';
import {pushMessages} from '@/platform/pushMessages';
import {webCookies} from '@/platform/webCookies';
import {signIn} from '@/testing/identity';
import {endSession} from './endSession';
import {onSessionEnd} from './onSessionEnd';

const PAGE = 'https://app.tallimo.example';

const clearFeature = jest.fn();
/**
 * The spies let the real calls through, except where a test queues another outcome.
 */
const signOut = jest.spyOn(identity, 'signOut');
const deletePushToken = jest.spyOn(pushMessages, 'deleteToken');
const forgetUser = jest.spyOn(crashLog, 'forgetUser');

beforeEach(async () => {
  jest.clearAllMocks();
  // The registered clears are a Set, so adding the same function before each test still leads to
  // one call per ending.
  onSessionEnd(clearFeature);
  await keyValueStorage.setItem('@SelectedStore', 's1');
  await protectedStorage.set(TOKEN_KEY, 'token');
  await webCookies.set(PAGE, 'USER_TOKEN', 'token');
  queryClient.setQueryData(['get-stores', 'u1'], [{id: 's1'}]);
  useToastStore.getState().showToast({title: 'Venta guardada', duration: 0});
});

async function expectNothingLeft() {
  expect(clearFeature).toHaveBeenCalledTimes(1);
  expect(await keyValueStorage.getItem('@SelectedStore')).toBeNull();
  expect(await protectedStorage.get(TOKEN_KEY)).toBeNull();
  expect(await webCookies.get(PAGE)).toEqual({});
  expect(queryClient.getQueryCache().getAll()).toEqual([]);
  expect(useToastStore.getState().toast.isOpen).toBe(false);
  expect(deletePushToken).toHaveBeenCalled();
  expect(forgetUser).toHaveBeenCalled();
}

it('signs out once and leaves nothing of the user, however many roads lead there', async () => {
  // The second call finds `running` set and gets the same promise, so the account is signed out
  // once.
  await Promise.all([endSession(), endSession()]);

  expect(signOut).toHaveBeenCalledTimes(1);
  await expectNothingLeft();
});

it.each([
  {step: 'signing out', fail: () => signOut.mockRejectedValueOnce(new Error('no'))},
  {step: 'the push service', fail: () => deletePushToken.mockRejectedValueOnce(new Error('no'))},
  {step: 'a feature', fail: () => clearFeature.mockImplementationOnce(() => Promise.reject(new Error('no')))},
])('forgets the rest when $step fails, and says so', async ({fail}) => {
  // The failure is queued here and not while the table is built, or an earlier test would use it
  // up.
  fail();

  await expect(endSession()).rejects.toThrow('no');
  await expectNothingLeft();
});

it('writes nothing more of the books to the device', async () => {
  jest.useFakeTimers();
  signIn('ana');
  const stopKeeping = persistQueryClientSubscribe({queryClient, persister: asyncStoragePersister});
  const setItem = jest.spyOn(keyValueStorage, 'setItem');
  const countWritten = () => setItem.mock.calls.filter(([, text]) => text.includes('Marta owes')).length;
  queryClient.setQueryData(['debts-search'], ['Marta owes 50.000']);
  // By then the next change would be written at once.
  await jest.advanceTimersByTimeAsync(3000);
  // Shows that the persister does write the debts; without this, the zero below would prove
  // nothing.
  expect(countWritten()).toBeGreaterThan(0);

  setItem.mockClear();
  await endSession();
  await jest.advanceTimersByTimeAsync(3000);
  expect(countWritten()).toBe(0);
  stopKeeping();
  jest.useRealTimers();
});

it('ends the next session too when the push service never answers', async () => {
  jest.useFakeTimers();
  // This promise never settles, so only the limit of 5000 ms can end the wait.
  deletePushToken.mockReturnValueOnce(new Promise(() => {}));
  // The expectation is attached before the clock moves, so the rejection finds a handler when it
  // comes.
  const ending = expect(endSession()).rejects.toThrow('No answer');
  await jest.advanceTimersByTimeAsync(5000);
  await ending;

  await endSession();
  // `running` was cleared after the failure, so the second call signs out anew instead of
  // returning the old promise.
  expect(signOut).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
