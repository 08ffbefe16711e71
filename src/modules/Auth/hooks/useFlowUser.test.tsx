import '@/modules/core/language/i18n';
import {QueryClientProvider} from '@tanstack/react-query';
import {act, configure, renderHook, waitFor} from '@testing-library/react-native';
import {useState, type ReactNode} from 'react';
import {initAnalytics} from '@/modules/Auth/session/initAnalytics';
import {GlobalContext, type GlobalContextValue} from '@/modules/core/country/GlobalContext';
import {queryClient} from '@/modules/core/query/queryClient';
import {getSplitClient} from '@/modules/core/featureFlags/getSplitClient';
import {endSession} from '@/modules/core/session/endSession';
import {SessionContextProvider, useStartingSession} from '@/modules/core/session/SessionContext';
import {COUNTRIES_V2, type Country} from '@/modules/core/tables/countries';
import {identity} from '@/platform/identity';
import type {Account} from '@/platform/identity/types';
import {keyValueStorage} from '@/platform/keyValueStorage';
import {signIn} from '@/testing/identity';
import {answerWith, sentTo} from '@/testing/network';
import {useFlowUser} from './useFlowUser';

jest.mock('@/modules/Auth/session/initAnalytics', () => ({initAnalytics: jest.fn(async () => {})}));
jest.mock('@/modules/core/session/endSession', () => ({endSession: jest.fn(async () => {})}));

// Busy machines take their time.
configure({asyncUtilTimeout: 5000});

const USER = 'GET /orchestrator/users/info/ana';
const REGISTRATION = 'POST /core/users';
const STORES = 'GET /core/users/u1/stores';
const SELECTION = 'POST /core/users/sync/set-store-selected';
const typesOf = (countryId: number) => `GET /orchestrator/store/store_types?countryID=${countryId}&isVisible=true`;

const ana: Account = {
  uid: 'ana',
  displayName: 'Ana',
  email: 'ana@example.com',
  phoneNumber: '+573001234567',
  photoURL: null,
  providerData: [{providerId: 'phone'}],
};
const known = {data: {id: 'u1', uid: 'ana', firstName: 'Ana María', country_id: 18, props: [{isNew: true}]}};
const stores = {
  data: [
    {id: 's1', userType: 1},
    {id: 's2', userType: 4, countryId: 1, storeTypeId: 12},
  ],
};

/** Answers like a back end that knows of no other store type than restaurants. */
function startBackEnd(answers: Parameters<typeof answerWith>[0]) {
  const types = [{data: [{id: 12, typeKey: 'restaurant'}]}];
  answerWith({[typesOf(1)]: types, [typesOf(18)]: types, ...answers});
}

function Providers({children}: {children: ReactNode}) {
  const [country, setCountry] = useState<Partial<Country>>(COUNTRIES_V2[0]!);
  const global = {country, setCountry, setSignInMethod: () => {}} as unknown as GlobalContextValue;
  return (
    <QueryClientProvider client={queryClient}>
      <GlobalContext value={global}>
        <SessionContextProvider>{children}</SessionContextProvider>
      </GlobalContext>
    </QueryClientProvider>
  );
}

const start = (account = ana) =>
  renderHook(() => ({flow: useFlowUser(account), session: useStartingSession()}), {wrapper: Providers}).result;

jest.spyOn(getSplitClient(), 'ready').mockRejectedValue(new Error('The feature flags took too long'));

beforeEach(async () => {
  jest.clearAllMocks();
  signIn('ana');
  queryClient.clear();
  await keyValueStorage.clear();
});

afterAll(() => queryClient.clear());

it('takes a known user and the store chosen last into the session', async () => {
  await keyValueStorage.setItem('@SelectedStore', 's2');
  startBackEnd({[USER]: [known], [STORES]: [stores]});
  const result = start();
  expect(result.current.flow.isLoading).toBe(true);
  await waitFor(() => expect(result.current.flow.isLoading).toBe(false));

  const {user, store, userType, selectedStore} = result.current.session;
  expect(user).toMatchObject({id: 'u1', first_name: 'Ana María', last_name: '', country_id: 18});
  expect(user).toHaveProperty('props', [{is_new: true}]);
  expect(Object.keys(user!).filter((key) => /[A-Z]/.test(key))).toEqual([]);
  expect([store?.id, userType, selectedStore]).toEqual(['s2', 4, 's2']);
  // The first tab of a restaurant's employee depends on them.
  await waitFor(() => expect(queryClient.getQueryData(['get-store-types', 18])).toHaveLength(1));
  expect(sentTo(USER)).toHaveLength(1);
  expect(initAnalytics).toHaveBeenCalledTimes(1);
});

it.each([
  {provider: 'phone', contact: {phone: '+573001234567'}},
  {provider: 'google.com', contact: {email: 'ana@example.com'}},
])('registers a new user who signed in by $provider, who has no store yet', async ({provider, contact}) => {
  startBackEnd({[USER]: [{data: {}}], [REGISTRATION]: [{data: {id: 'u1'}}], [STORES]: [{data: []}]});
  const result = start({...ana, providerData: [{providerId: provider}]});
  await waitFor(() => expect(result.current.flow.isLoading).toBe(false));

  expect(sentTo(REGISTRATION).map(({body}) => body)).toEqual([
    {
      uid: 'ana',
      countryId: 1,
      firstName: 'Ana',
      lastName: '',
      imageUrl: null,
      lastVersion: expect.any(String),
      messageToken: '',
      ...contact,
    },
  ]);
  expect(result.current.flow).toMatchObject({storesCount: 0, store: null, hasFailed: false, user: {id: 'u1'}});
});

it('keeps the account and offers another try when nobody answers', async () => {
  // Each request is sent three times before it counts as failed.
  const thrice = (status: number) => [{status}, {status}, {status}];
  startBackEnd({[USER]: [...thrice(0), known], [STORES]: [...thrice(500), stores]});
  const result = start();
  await waitFor(() => expect(result.current.flow.hasFailed).toBe(true));
  expect(result.current.session.user).toBeNull();

  act(() => result.current.flow.retry());
  await waitFor(() => expect(result.current.session.user?.id).toBe('u1'));
  await waitFor(() => expect(result.current.flow.hasFailed).toBe(true));

  act(() => result.current.flow.retry());
  await waitFor(() => expect(result.current.session.store?.id).toBe('s1'));
  expect(endSession).not.toHaveBeenCalled();
});

describe('a later start', () => {
  const unanswered = [{data: new Promise(() => {})}];

  /** Leaves on the device what an hour ago was true. */
  async function startAgain(answers: Parameters<typeof answerWith>[0], selection = 's2') {
    const updatedAt = Date.now() - 3_600_000;
    const user = {id: 'u1', uid: 'ana', first_name: 'Ana', country_id: 1};
    queryClient.setQueryData(['session-user', 'ana'], user, {updatedAt});
    queryClient.setQueryData(['get-stores', 'u1'], stores.data, {updatedAt});
    await keyValueStorage.setItem('@SelectedStore', selection);
    startBackEnd(answers);
    return start();
  }

  it.each([
    {selection: 's2', opened: {store: {id: 's2'}, userType: 4}},
    {selection: '', opened: {store: {id: 's1'}, userType: 1}},
  ])('opens the shop as it was seen last, without waiting for anybody: $opened', async ({selection, opened}) => {
    const result = await startAgain({[USER]: unanswered, [STORES]: unanswered}, selection);
    await waitFor(() => expect(result.current.flow.isLoading).toBe(false), {timeout: 1000});
    expect(result.current.session).toMatchObject({user: {first_name: 'Ana'}, ...opened});
  });

  it.each([
    {news: 'a role and a name', listed: [{id: 's2', userType: 3, name: 'Luna'}], opened: {userType: 3, name: 'Luna'}},
    {news: 'a lost store', listed: [{id: 's3', userType: 2, name: 'Sol'}], opened: {userType: 2, name: 'Sol'}},
  ])('follows what the back end says of $news', async ({listed, opened}) => {
    const result = await startAgain({[USER]: [known], [STORES]: [{data: listed}], [SELECTION]: [{}]});
    await waitFor(() => expect(result.current.session.store).toMatchObject(opened));
    expect(result.current.session).toMatchObject({userType: opened.userType, stores: listed});
    expect(result.current.session.user?.first_name).toBe('Ana María');
  });

  it('ends once the back end turns the user away, until it lets him in again', async () => {
    const result = await startAgain({[USER]: [{status: 403}, known], [STORES]: [stores]});
    await waitFor(() => expect(result.current.flow.hasFailed).toBe(true));
    expect(result.current.flow.isLoading).toBe(true);

    act(() => result.current.flow.retry());
    await waitFor(() => expect(result.current.flow).toMatchObject({hasFailed: false, isLoading: false}));
  });

  it('waits for the chosen store that the device does not know yet', async () => {
    const result = await startAgain({[USER]: [known], [STORES]: Array(3).fill({status: 503})}, 's3');
    await waitFor(() => expect(result.current.flow.hasFailed).toBe(true));
    expect(result.current.session.store).toBeNull();
  });
});

it.each([401, 403, 429])('keeps the account when a back end answers %s', async (status) => {
  startBackEnd({[USER]: [{status}]});
  const result = start();
  await waitFor(() => expect(result.current.flow.hasFailed).toBe(true));
  expect(endSession).not.toHaveBeenCalled();
});

it('signs out an account that the identity service has closed', async () => {
  const closed = Object.assign(new Error(), {code: 'auth/user-disabled'});
  const service = jest.spyOn(identity, 'getToken').mockRejectedValue(closed);
  startBackEnd({[USER]: [{status: 401}]});
  start();
  await waitFor(() => expect(endSession).toHaveBeenCalledTimes(1));
  expect(sentTo(REGISTRATION)).toEqual([]);
  service.mockRestore();
});

it('loads the stores again once the store of the session is cleared', async () => {
  startBackEnd({[USER]: [known], [STORES]: [stores]});
  const result = start();
  await waitFor(() => expect(result.current.session.store?.id).toBe('s1'));

  await keyValueStorage.setItem('@SelectedStore', 's2');
  act(() => result.current.session.setStore(null));
  expect(result.current.flow.isLoading).toBe(true);
  await waitFor(() => expect(result.current.session.store?.id).toBe('s2'));
  expect(sentTo(USER)).toHaveLength(1);
});
