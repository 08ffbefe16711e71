import {QueryClientProvider} from '@tanstack/react-query';
import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import '@/modules/core/config/initConfig';
import {queryClient} from '@/modules/core/query/queryClient';
import type {FlagAttributes} from '@/platform/featureFlags/types';
import {useEverySplitFeature, useSomeSplitFeature, useSplitFeature} from './splitFeatures';
import {SplitIOContextProvider, useSplitIO as useAppFlags} from './SplitIOContextProvider';
import {useSplitIO} from './useSplitIO';
import {useSplitIOV3} from './useSplitIOV3';

let mockSession: {user?: {id: string}; store?: {storeTypeId: number}};
jest.mock('@/modules/core/session/SessionContext', () => ({useStartingSession: () => mockSession}));
jest.mock('@/modules/core/country/GlobalContext', () => ({useGlobalContext: () => ({country: {id: 0}})}));

const mockFlags = {
  treatments: {} as Record<string, string>,
  config: null as string | null,
  evaluations: [] as (FlagAttributes | undefined)[],
  opened: [] as string[],
  destroyed: [] as string[],
  load: () => {},
};

// The flags arrive when a test says so.
jest.mock('@/platform/featureFlags', () => {
  const createClient = (trafficKey: string) => {
    const listeners = new Set<() => void>();
    let isReady = false;
    const load = mockFlags.load;
    mockFlags.load = () => {
      load();
      isReady = true;
      listeners.forEach((listener) => listener());
    };
    const read = (name: string, attributes?: FlagAttributes) => {
      mockFlags.evaluations.push(attributes);
      return (isReady && mockFlags.treatments[name]) || 'control';
    };
    return {
      onReady(listener: () => void) {
        listeners.add(listener);
        return () => listeners.delete(listener);
      },
      getTreatment: read,
      getTreatments: (names: string[], attributes: FlagAttributes) =>
        Object.fromEntries(names.map((name) => [name, read(name, attributes)])),
      getTreatmentWithConfig: (name: string, attributes: FlagAttributes) => ({
        treatment: read(name, attributes),
        config: mockFlags.config,
      }),
      destroy: () => mockFlags.destroyed.push(trafficKey),
    };
  };

  return {
    featureFlags: {
      createFactory({trafficKey}: {trafficKey: string}) {
        const clients = new Map<string, ReturnType<typeof createClient>>();
        return {
          client(key = trafficKey) {
            if (!clients.has(key)) {
              mockFlags.opened.push(key);
              clients.set(key, createClient(key));
            }
            return clients.get(key);
          },
        };
      },
    },
  };
});

beforeEach(() => {
  mockSession = {};
  Object.assign(mockFlags, {treatments: {}, config: null, evaluations: [], opened: [], destroyed: [], load: () => {}});
});

const load = () => act(() => mockFlags.load());

it.each([
  {treatment: 'on', isOn: true},
  {treatment: 'off', isOn: false},
  {treatment: 'blue', isOn: undefined},
])('draws again once a flag that is $treatment is loaded', ({treatment, isOn}) => {
  mockSession = {user: {id: `user of ${treatment}`}};
  mockFlags.treatments = {cs_new_home: treatment};
  const {result} = renderHook(() => useSplitIO('cs_new_home'));
  expect(result.current.clientStateOn).toBe(false);

  load();
  expect(result.current).toEqual({clientStateOn: isOn, loading: false});
});

it.each([
  {user: {id: 'ana'}, userId: undefined, asked: 'ana'},
  {user: {id: 'ana'}, userId: 'store 1', asked: 'store 1'},
  {user: undefined, userId: undefined, asked: 'anonymous'},
])('asks for $asked', ({user, userId, asked}) => {
  mockSession = {user, store: {storeTypeId: 7}};
  renderHook(() => useSplitIO('wallet', userId));
  expect(mockFlags.evaluations[0]).toMatchObject({userID: asked, country: 0, storeType: 7});
});

it.each([
  {text: null, config: {}},
  {text: '{"limit": 3}', config: {limit: 3}},
  {text: 'limit 3', config: null},
])('reads the configuration $text', ({text, config}) => {
  mockFlags.config = text;
  const {result} = renderHook(() => useSplitIOV3({treatmentName: 'wallet'}));
  expect(result.current).toEqual({clientStateOn: false, loading: false, config});
});

it('names the variant of a flag, and asks whether some or all of several are on', () => {
  mockFlags.treatments = {colour: 'blue', reports: 'on', tips: 'off'};
  const {result} = renderHook(() => [
    useSplitFeature('colour'),
    useSplitFeature('unknown'),
    useSomeSplitFeature(['reports', 'tips']),
    useEverySplitFeature(['reports', 'tips']),
  ]);
  expect(result.current).toEqual([undefined, undefined, false, false]);

  load();
  expect(result.current).toEqual(['blue', undefined, true, false]);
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
    mockFlags.treatments = {app_verify_permissions: 'off'};
    expect(read()).toEqual([undefined, true]);
    load();
    expect(read()).toEqual([false, false]);
    expect(mockFlags.evaluations[0]).toMatchObject({userID: 'anonymous', country: 1});

    isLogged = true;
    mockSession = {user: {id: 'ana'}};
    rerender({});
    expect(read()).toEqual([undefined, true]);
    mockSession = {user: {id: 'ana'}, store: {storeTypeId: 7}};
    rerender({});
    load();
    mockFlags.treatments = {app_verify_permissions: 'on'};
    act(() => jest.advanceTimersByTime(600_001));
    expect(read()).toEqual([true, false]);

    unmount();
    expect(mockFlags.opened).toEqual(['anonymous', 'ana', 'ana']);
    expect(mockFlags.destroyed).toEqual(mockFlags.opened);
  });

  it('stay as they were last known while the service is silent or has forgotten them', () => {
    mockFlags.treatments = {app_verify_permissions: 'on'};
    const firstRun = start();
    load();
    firstRun.unmount();

    const {read} = start();
    act(() => jest.advanceTimersByTime(600_000));
    expect(read()).toEqual([true, true]);
    mockFlags.treatments = {};
    load();
    expect(read()).toEqual([true, false]);
  });
});
