import {QueryClientProvider} from '@tanstack/react-query';
import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import '@/modules/core/config/initConfig';
import {queryClient} from '@/modules/core/query/queryClient';
import {lateFlags, loadFlags, resetLateFlags} from '@/testing/lateFlags';
import {lastFlags} from './lastFlags';
import {SplitIOContextProvider, useAppFlags} from './SplitIOContextProvider';
import {useSplitIO} from './useSplitIO';

let mockSession: {user?: {id: string}; store?: {storeTypeId: number}};
jest.mock('@/modules/core/session/SessionContext', () => ({useStartingSession: () => mockSession}));
jest.mock('@/modules/core/country/GlobalContext', () => ({useGlobalContext: () => ({country: {id: 0}})}));
jest.mock('@/platform/featureFlags', () => jest.requireActual('@/testing/lateFlags'));

beforeEach(() => {
  mockSession = {};
  resetLateFlags();
});

it.each([
  {treatment: 'on', isOn: true},
  {treatment: 'off', isOn: false},
  {treatment: 'blue', isOn: undefined},
])('draws again once a flag that is $treatment is loaded', ({treatment, isOn}) => {
  mockSession = {user: {id: `user of ${treatment}`}};
  lateFlags.treatments = {cs_new_home: treatment};
  const {result} = renderHook(() => useSplitIO('cs_new_home'));
  expect(result.current.clientStateOn).toBe(false);

  loadFlags();
  expect(result.current).toEqual({clientStateOn: isOn, loading: false});
});

it('begins as a flag was last known', () => {
  mockSession = {user: {id: 'ana of yesterday'}};
  lastFlags.keep('ana of yesterday', {cs_new_home: true});
  lateFlags.treatments = {cs_new_home: 'off'};
  const {result} = renderHook(() => useSplitIO('cs_new_home'));
  expect(result.current.clientStateOn).toBe(true);

  loadFlags();
  expect(result.current.clientStateOn).toBe(false);
  expect(lastFlags.read('ana of yesterday')).toEqual({cs_new_home: false});
});

it.each([
  {user: {id: 'ana'}, userId: undefined, asked: 'ana'},
  {user: {id: 'ana'}, userId: 'store 1', asked: 'store 1'},
  {user: undefined, userId: undefined, asked: 'anonymous'},
])('asks for $asked', ({user, userId, asked}) => {
  mockSession = {user, store: {storeTypeId: 7}};
  renderHook(() => useSplitIO('wallet', userId));
  expect(lateFlags.evaluations[0]).toMatchObject({userID: asked, country: 0, storeType: 7});
});

describe("the app's flags", () => {
  let isLogged = false;
  const wrapper = ({children}: {children: ReactNode}) => (
    <QueryClientProvider client={queryClient}>
      <SplitIOContextProvider isLogged={isLogged}>{children}</SplitIOContextProvider>
    </QueryClientProvider>
  );
  const start = () => {
    const {result, ...rest} = renderHook(() => useAppFlags(), {wrapper});
    return {...rest, read: () => [result.current.splitState.app_verify_permissions, result.current.loading]};
  };

  beforeEach(() => {
    isLogged = false;
    jest.useFakeTimers();
  });
  afterEach(() => {
    queryClient.clear();
    jest.useRealTimers();
  });

  it('come from a client for each user and kind of store', () => {
    const {read, rerender, unmount} = start();
    lateFlags.treatments = {app_verify_permissions: 'off'};
    expect(read()).toEqual([undefined, true]);
    loadFlags();
    expect(read()).toEqual([false, false]);
    expect(lateFlags.evaluations[0]).toMatchObject({userID: 'anonymous', country: 1});

    isLogged = true;
    mockSession = {user: {id: 'ana'}};
    rerender({});
    expect(read()).toEqual([undefined, true]);
    mockSession = {user: {id: 'ana'}, store: {storeTypeId: 7}};
    rerender({});
    loadFlags();
    lateFlags.treatments = {app_verify_permissions: 'on'};
    act(() => jest.advanceTimersByTime(600_001));
    expect(read()).toEqual([true, false]);

    unmount();
    expect(lateFlags.opened).toEqual(['anonymous', 'ana', 'ana']);
    expect(lateFlags.destroyed).toEqual(lateFlags.opened);
  });

  it('stay as they were last known while the service is silent or has forgotten them', () => {
    lateFlags.treatments = {app_verify_permissions: 'on'};
    const firstRun = start();
    loadFlags();
    firstRun.unmount();

    const {read} = start();
    act(() => jest.advanceTimersByTime(600_000));
    expect(read()).toEqual([true, true]);
    lateFlags.treatments = {};
    loadFlags();
    expect(read()).toEqual([true, false]);
  });
});
