import {sentTo, startBackEnd} from '@/modules/Auth/testing/backEnd';
import {renderHook, waitFor} from '@testing-library/react-native';
import {attribution} from '@/platform/attribution';
import {pushMessages} from '@/platform/pushMessages';
import {useUpdateMessageToken} from './useUpdateMessageToken';

jest.mock('@/platform/buildConfiguration', () => ({
  buildConfiguration: {CORE_API_URL: '/core', API_ORCHESTRATOR: '/orchestrator'},
}));
jest.mock('@/modules/core/session/SessionContext', () => ({useSession: () => ({user: {id: 'u1', uid: 'ana'}})}));

const ALERTS = 'POST /orchestrator/notifications/message-token';
const USER = 'PATCH /core/users/u1';

it('makes the device known, also when the alerts service is down', async () => {
  startBackEnd({[ALERTS]: [{status: 400}], [USER]: [{}]});
  jest.spyOn(pushMessages, 'requestPermission').mockResolvedValue('limited');
  jest.spyOn(pushMessages, 'getToken').mockResolvedValue('t1');
  jest.spyOn(pushMessages, 'getAppleToken').mockResolvedValue('apple');
  const setUninstallToken = jest.spyOn(attribution, 'setUninstallToken');

  const {result} = renderHook(useUpdateMessageToken);
  await waitFor(() => expect(sentTo(USER)).toHaveLength(1));

  expect(result.current.token).toBe('t1');
  expect(sentTo(ALERTS)[0]!.body).toEqual({userId: 'u1', userUid: 'ana', token: 't1'});
  expect(sentTo(USER)[0]!.body).toEqual({messageToken: 't1'});
  expect(setUninstallToken).toHaveBeenCalledWith('apple');
});

it('asks for no token without permission', async () => {
  const getToken = jest.spyOn(pushMessages, 'getToken').mockClear();
  const request = jest.spyOn(pushMessages, 'requestPermission').mockResolvedValue('denied');
  renderHook(useUpdateMessageToken);
  await waitFor(() => expect(request).toHaveBeenCalled());
  expect(getToken).not.toHaveBeenCalled();
});
