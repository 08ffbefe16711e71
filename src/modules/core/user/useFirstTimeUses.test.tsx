import {notifyManager, QueryClientProvider} from '@tanstack/react-query';
import {act, renderHookAsync} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {coreApi} from '@/modules/core/http/apiClients';
import {queryClient} from '@/modules/core/query/queryClient';
import {registeredClears} from '@/modules/core/session/onSessionEnd';
import type {FirstTimes} from '@/modules/core/session/Session';
import {keyValueStorage} from '@/platform/keyValueStorage';
import {useFirstTimeUses} from './useFirstTimeUses';
import {getUserFirstTimes, updateUserFirstTimes} from './userFirstTimes';

const mockSetFirstTimes = jest.fn();
jest.mock('@/modules/core/session/SessionContext', () => ({
  useSession: () => ({setFirstTimes: mockSetFirstTimes}),
}));
jest.mock('./userFirstTimes', () => ({
  getUserFirstTimes: jest.fn(),
  updateUserFirstTimes: jest.fn(async () => {}),
}));

const wrapper = ({children}: {children: ReactNode}) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const openScreen = async () => (await renderHookAsync(useFirstTimeUses, {wrapper})).result;
const readStored = async () => JSON.parse((await keyValueStorage.getItem('firstTimes')) ?? 'null');

notifyManager.setScheduler(queueMicrotask);

const home = {home_walkthrough_showed: true};
const inbox = {alert_inbox_walkthrough_showed: true};

async function endSession() {
  registeredClears().forEach((clear) => clear());
  queryClient.clear();
  await keyValueStorage.clear();
}

beforeEach(async () => {
  await endSession();
  jest.clearAllMocks();
});

it('writes a seen hint everywhere, also for the screens that are open', async () => {
  const [screen, other] = [await openScreen(), await openScreen()];
  await act(() => screen.current.setFirstTimeUseRequest({userId: 'u1', newFirstTimeUse: home}));

  expect(await readStored()).toEqual(home);
  expect(mockSetFirstTimes).toHaveBeenCalledWith(home);
  expect(updateUserFirstTimes).toHaveBeenCalledWith('u1', home);
  expect(other.current.firstTimes).toEqual(home);
});

it('keeps both of two hints that are seen together', async () => {
  const [screen, other] = [await openScreen(), await openScreen()];
  await act(() =>
    Promise.all([
      screen.current.setFirstTimeUseRequest({userId: 'u1', newFirstTimeUse: home}),
      other.current.setFirstTimeUseRequest({userId: 'u1', newFirstTimeUse: inbox}),
    ]),
  );

  expect(await readStored()).toEqual({...home, ...inbox});
});

it('replaces only the copy of the device when the flags are not to be merged', async () => {
  await keyValueStorage.setItem('firstTimes', JSON.stringify(home));
  const screen = await openScreen();
  await act(() => screen.current.setFirstTimeUseRequest({userId: 'u1', newFirstTimeUse: inbox, mergeValues: false}));

  expect(await readStored()).toEqual(inbox);
  expect(updateUserFirstTimes).toHaveBeenCalledWith('u1', inbox);
});

it('tells of a failure only whoever asked for it', async () => {
  jest.mocked(updateUserFirstTimes).mockRejectedValue(new Error('offline'));
  const screen = await openScreen();
  const request = {userId: 'u1', newFirstTimeUse: home};

  await act(() => screen.current.setFirstTimeUseRequest(request));
  await act(() => expect(screen.current.saveFirstTimes(request)).rejects.toThrow('offline'));
  expect(await readStored()).toEqual(home);
});

it('keeps a hidden notice away after a restart, too', async () => {
  const {hideModal} = jest.requireActual('./userFirstTimes');
  const post = jest.spyOn(coreApi, 'post').mockRejectedValue(new Error('offline'));
  await keyValueStorage.setItem('firstTimes', JSON.stringify(home));
  await hideModal({setFirstTimes: mockSetFirstTimes, firstTimes: {}, newFields: {payment_tab: false}, user_id: 'u1'});

  expect(await readStored()).toEqual({...home, payment_tab: false});
  expect(post).toHaveBeenCalledWith('/user/set-props/firstTimes', {userId: 'u1', props: {payment_tab: false}});
});

describe('fetching', () => {
  /** Lets the test answer the request for the flags when it likes. */
  function holdAnswer() {
    let answer = (_flags: FirstTimes) => {};
    jest.mocked(getUserFirstTimes).mockReturnValue(new Promise((resolve) => (answer = resolve)));
    return (flags: FirstTimes) => answer(flags);
  }

  it.each([
    {stored: home, request: {userId: 'u1'}, asks: false},
    {stored: home, request: {userId: 'u1', forceFetch: true}, asks: true},
    {stored: home, request: {forceFetch: true}, asks: false},
    {stored: null, request: {userId: 'u1'}, asks: true},
  ])('asks the back end: $asks, for $request with $stored on the device', async ({stored, request, asks}) => {
    await keyValueStorage.setItem('firstTimes', JSON.stringify(stored));
    jest.mocked(getUserFirstTimes).mockResolvedValue(inbox);
    const screen = await openScreen();

    const flags = await act(() => screen.current.fetchFirstTimeUses(request));
    expect(flags).toEqual(asks ? inbox : stored);
    expect(await readStored()).toEqual(flags);
  });

  it('does not bring back a hint that was seen meanwhile', async () => {
    const answer = holdAnswer();
    const screen = await openScreen();
    const fetched = screen.current.fetchFirstTimeUses({userId: 'u1', forceFetch: true});
    await act(() => screen.current.setFirstTimeUseRequest({userId: 'u1', newFirstTimeUse: home}));
    answer({home_walkthrough_showed: false, ...inbox});
    await act(() => fetched);

    expect(await readStored()).toEqual({...home, ...inbox});
  });

  it('leaves nothing behind when the session has ended meanwhile', async () => {
    const answer = holdAnswer();
    const fetched = (await openScreen()).current.fetchFirstTimeUses({userId: 'u1', forceFetch: true});
    await endSession();
    answer(home);
    await act(() => fetched);

    expect(await readStored()).toBeNull();
    expect(mockSetFirstTimes).not.toHaveBeenCalled();
  });
});
