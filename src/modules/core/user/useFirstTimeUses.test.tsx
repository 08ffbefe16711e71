/*
 * Checks that the seen hints stay in agreement between the session, the device and the back end,
 * also when calls overlap, fail or outlast the session. A test may put flags on the device with
 * store, then opens the hook with openScreen, calls it and reads the device back with readStored.
 * The replies of the back end are set with answerWith, and sentTo gives the requests that went
 * out.
 */
import {act} from '@testing-library/react-native';
import {queryClient} from '@/modules/core/query/queryClient';
import {registeredClears} from '@/modules/core/session/onSessionEnd';
import type {FirstTimes} from '@/modules/core/session/Session';
import {useSession} from '@/modules/core/session/SessionContext';
import {keyValueStorage} from '@/platform/keyValueStorage';
import {answerWith, openShop, renderHookInApp, sentTo, type Shop} from '@/testing/renderInApp';
import {useFirstTimeUses} from './useFirstTimeUses';
import {hideModal} from './userFirstTimes';

const READ = 'POST /core/user/props/firstTimes';
const WRITE = 'POST /core/user/set-props/firstTimes';

const home = {home_walkthrough_showed: true};
const inbox = {alert_inbox_walkthrough_showed: true};

let shop: Shop;
let userId: string;

beforeAll(async () => {
  shop = await openShop();
  userId = shop.userId;
});

/**
 * The empty act lets promises started by the mounting settle before the test goes on.
 */
async function openScreen() {
  const {result} = renderHookInApp(() => ({...useFirstTimeUses(), session: useSession()}), {shop});
  await act(async () => {});
  return result;
}
/**
 * Gives null both for a key that was never written and for a stored null.
 */
const readStored = async () => JSON.parse((await keyValueStorage.getItem('firstTimes')) ?? 'null');
const store = (flags: FirstTimes | null) => keyValueStorage.setItem('firstTimes', JSON.stringify(flags));

it('writes a seen hint everywhere, also for the screens that are open', async () => {
  const [screen, other] = [await openScreen(), await openScreen()];
  await act(() => screen.current.setFirstTimeUseRequest({userId, newFirstTimeUse: home}));

  expect(await readStored()).toEqual(home);
  expect(screen.current.session.firstTimes).toMatchObject(home);
  expect(other.current.firstTimes).toEqual(home);
  expect((await shop.post('/core/user/props/firstTimes', {id: userId})).body).toMatchObject(home);
});

it('keeps both of two hints that are seen together', async () => {
  const [screen, other] = [await openScreen(), await openScreen()];
  // Both calls start before either has written, so neither can count on finding the other's flag
  // on the device. Each adds its flag to the shared newFlags before its first await, and so the
  // later write contains both.
  await act(() =>
    Promise.all([
      screen.current.setFirstTimeUseRequest({userId, newFirstTimeUse: home}),
      other.current.setFirstTimeUseRequest({userId, newFirstTimeUse: inbox}),
    ]),
  );

  expect(await readStored()).toEqual({...home, ...inbox});
});

it('replaces only the copy of the device when the flags are not to be merged', async () => {
  await store(home);
  const screen = await openScreen();
  await act(() => screen.current.setFirstTimeUseRequest({userId, newFirstTimeUse: inbox, mergeValues: false}));

  // Without merging, home is gone from the device, while the back end is sent the new flags alone,
  // just as with merging.
  expect(await readStored()).toEqual(inbox);
  expect(sentTo(WRITE).map(({body}) => body)).toEqual([{userId, props: inbox}]);
});

it('tells of a failure only whoever asked for it', async () => {
  answerWith({[WRITE]: [{status: 400}]});
  const screen = await openScreen();
  const request = {userId, newFirstTimeUse: home};

  // This call swallows the failure, whereas saveFirstTimes below rejects with it. Both write to
  // the device before they tell the back end, so home is stored either way.
  await act(() => screen.current.setFirstTimeUseRequest(request));
  await act(() => expect(screen.current.saveFirstTimes(request)).rejects.toThrow('400'));
  expect(await readStored()).toEqual(home);
});

it('keeps a hidden notice away after a restart, too', async () => {
  answerWith({[WRITE]: [{status: 0}]});
  await store(home);
  // The firstTimes passed here are empty, so the home flag expected below can only come from the
  // copy on the device.
  await hideModal({setFirstTimes: () => {}, firstTimes: {}, newFields: {payment_tab: false}, user_id: userId});

  expect(await readStored()).toEqual({...home, payment_tab: false});
  // Only the notice just hidden is sent, not the merged flags.
  expect(sentTo(WRITE)[0]!.body).toEqual({userId, props: {payment_tab: false}});
});

describe('fetching', () => {
  /** Lets the test answer the request for the flags when it likes. */
  function holdAnswer() {
    let answer = (_flags: FirstTimes) => {};
    // A promise runs its callback at once, so answer is already the resolver when the test gets
    // its function.
    answerWith({[READ]: [{data: new Promise<FirstTimes>((resolve) => (answer = resolve))}]});
    return (flags: FirstTimes) => answer(flags);
  }

  // The rows say isUserKnown because the table is built before beforeAll has set userId. Without a
  // user the back end isn't asked, even when forced; with one, it is asked when forced or when the
  // device has no flags.
  it.each([
    {stored: home, isUserKnown: true, forceFetch: false, asks: false},
    {stored: home, isUserKnown: true, forceFetch: true, asks: true},
    {stored: home, isUserKnown: false, forceFetch: true, asks: false},
    {stored: null, isUserKnown: true, forceFetch: false, asks: true},
  ])('asks the back end: $asks, for $isUserKnown and $forceFetch with $stored on the device', async (start) => {
    const {stored, isUserKnown, forceFetch, asks} = start;
    await store(stored);
    answerWith({[READ]: [{data: inbox}]});
    const screen = await openScreen();

    const request = {userId: isUserKnown ? userId : undefined, forceFetch};
    const flags = await act(() => screen.current.fetchFirstTimeUses(request));
    // Fetched flags replace those of the device: the forced row starts with home and ends with
    // inbox alone.
    expect(flags).toEqual(asks ? inbox : stored);
    expect(await readStored()).toEqual(flags);
  });

  it('does not bring back a hint that was seen meanwhile', async () => {
    const answer = holdAnswer();
    const screen = await openScreen();
    // Not awaited yet, since the answer comes only further down and the test would hang here.
    const fetched = screen.current.fetchFirstTimeUses({userId, forceFetch: true});
    await act(() => screen.current.setFirstTimeUseRequest({userId, newFirstTimeUse: home}));
    // The answer still has false for home, as if read before the hint was seen. The flag set
    // meanwhile must win, while inbox is taken from the answer.
    answer({home_walkthrough_showed: false, ...inbox});
    await act(() => fetched);

    expect(await readStored()).toEqual({...home, ...inbox});
  });

  it('leaves nothing behind when the session has ended meanwhile', async () => {
    const answer = holdAnswer();
    const fetched = (await openScreen()).current.fetchFirstTimeUses({userId, forceFetch: true});
    await act(async () => {
      // One of these clears replaces the session object in useFirstTimeUses. The pending fetch
      // compares it with the one it started in, finds another and keeps nothing.
      for (const clear of registeredClears()) await clear();
      queryClient.clear();
      await keyValueStorage.clear();
    });
    answer(home);
    await act(() => fetched);

    // Had the late answer been kept, home would be back on the cleared device.
    expect(await readStored()).toBeNull();
  });
});
