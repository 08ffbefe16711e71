import {useToastStore} from '@/modules/core/toast/useToast';
import {TOKEN_KEY} from '@/modules/core/http/tokenStorage';
import {queryClient} from '@/modules/core/query/queryClient';
import {crashLog} from '@/platform/crashLog';
import {identity} from '@/platform/identity';
import {keyValueStorage} from '@/platform/keyValueStorage';
import {protectedStorage} from '@/platform/protectedStorage';
import {pushMessages} from '@/platform/pushMessages';
import {webCookies} from '@/platform/webCookies';
import {endSession} from './endSession';
import {onSessionEnd} from './onSessionEnd';

jest.mock('@/platform/identity', () => ({
  identity: {currentAccount: () => null, onAccountChange: () => {}, signOut: jest.fn(async () => {})},
}));
jest.mock('@/platform/pushMessages', () => ({pushMessages: {deleteToken: jest.fn(async () => {})}}));
jest.mock('@/platform/webCookies', () => ({webCookies: {clearAll: jest.fn(async () => {})}}));
jest.mock('@/platform/protectedStorage', () => ({protectedStorage: {remove: jest.fn(async () => {})}}));

const clearFeature = jest.fn();
const forgetUser = jest.spyOn(crashLog, 'forgetUser');

beforeEach(async () => {
  jest.clearAllMocks();
  onSessionEnd(clearFeature);
  await keyValueStorage.setItem('@SelectedStore', 's1');
  queryClient.setQueryData(['get-stores', 'u1'], [{id: 's1'}]);
  useToastStore.getState().showToast({title: 'Venta guardada', duration: 0});
});

async function expectNothingLeft() {
  expect(clearFeature).toHaveBeenCalledTimes(1);
  expect(await keyValueStorage.getItem('@SelectedStore')).toBeNull();
  expect(queryClient.getQueryCache().getAll()).toEqual([]);
  expect(useToastStore.getState().toast.isOpen).toBe(false);
  expect(protectedStorage.remove).toHaveBeenCalledWith(TOKEN_KEY);
  expect(webCookies.clearAll).toHaveBeenCalled();
  expect(pushMessages.deleteToken).toHaveBeenCalled();
  expect(forgetUser).toHaveBeenCalled();
}

it('signs out once and leaves nothing of the user, however many roads lead there', async () => {
  await Promise.all([endSession(), endSession()]);

  expect(identity.signOut).toHaveBeenCalledTimes(1);
  await expectNothingLeft();
});

it.each([
  {step: 'signing out', fail: () => jest.mocked(identity.signOut).mockRejectedValueOnce(new Error('no'))},
  {step: 'the push service', fail: () => jest.mocked(pushMessages.deleteToken).mockRejectedValueOnce(new Error('no'))},
  {step: 'a feature', fail: () => clearFeature.mockImplementationOnce(() => Promise.reject(new Error('no')))},
])('forgets the rest when $step fails, and says so', async ({fail}) => {
  fail();

  await expect(endSession()).rejects.toThrow('no');
  await expectNothingLeft();
});
