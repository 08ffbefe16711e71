import {startBackEnd} from '@/modules/Auth/testing/backEnd';
import {QueryClient, QueryClientProvider} from '@tanstack/react-query';
import {act, renderHook, waitFor} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {GlobalContext, type GlobalContextValue} from '@/modules/core/country/GlobalContext';
import {useSplitIO} from '@/modules/core/featureFlags/SplitIOContextProvider';
import type {SessionUser} from '@/modules/core/session/Session';
import {SessionContextProvider, useStartingSession} from '@/modules/core/session/SessionContext';
import type {Store} from '@/modules/core/stores/Store';
import {PERMISSIONS} from '@/modules/core/tables/permissions';
import {ROLE} from '@/modules/core/tables/roles';
import {permissionsService} from '@/modules/Employees/repositories/permissionsService';
import {useLoadPermissions} from './useLoadPermissions';

jest.mock('@/platform/buildConfiguration', () => ({buildConfiguration: {CORE_API_URL: '/core'}}));
jest.mock('@/platform/identity', () => ({identity: {currentAccount: () => null, onAccountChange: () => {}}}));
jest.mock('@/modules/core/analytics/startProductAnalytics', () => ({startProductAnalytics: async () => {}}));
jest.mock('@/modules/core/featureFlags/SplitIOContextProvider', () => ({useSplitIO: jest.fn()}));

const setVerifying = (app_verify_permissions?: boolean) =>
  jest.mocked(useSplitIO).mockReturnValue({splitState: {app_verify_permissions}, loading: false});

const queryClient = new QueryClient({defaultOptions: {queries: {retry: false, gcTime: Infinity}}});
const Providers = ({children}: {children: ReactNode}) => (
  <QueryClientProvider client={queryClient}>
    <GlobalContext value={{country: {}} as GlobalContextValue}>
      <SessionContextProvider>{children}</SessionContextProvider>
    </GlobalContext>
  </QueryClientProvider>
);

afterEach(() => queryClient.clear());

async function start() {
  const {result, rerender} = renderHook(() => ({...useLoadPermissions(), ...useStartingSession()}), {
    wrapper: Providers,
  });
  await act(async () => result.current.setUser({id: 'luis'} as SessionUser));
  return {result, rerender, open: (id: string) => act(() => result.current.setStore({id} as Store))};
}

it('holds in each store only what its own list says', async () => {
  setVerifying(true);
  startBackEnd({
    'GET /core/permissions/luis/own': [{data: {permissions: ['SHOW_INVENTORY', 'OPEN_BOX']}}],
    'GET /core/permissions/luis/sisters': [{data: {permissions: ['OPEN_BOX']}}],
    'GET /core/permissions/luis/strict': [{data: {permissions: []}}],
    'GET /core/permissions/luis/broken': [{status: 400}],
  });
  const {result, open} = await start();

  open('own');
  await waitFor(() => expect(result.current.permissions).toEqual(['SHOW_INVENTORY', 'OPEN_BOX']));
  open('sisters');
  expect(result.current).toMatchObject({permissions: [], arePermissionsLoading: true});
  await waitFor(() => expect(result.current.permissions).toEqual(['OPEN_BOX']));

  for (const store of ['strict', 'broken']) {
    open(store);
    await waitFor(() => expect(result.current.arePermissionsLoading).toBe(false));
    expect(result.current.permissions).toEqual([]);
  }

  const hanging = jest.spyOn(permissionsService, 'getPermissions').mockReturnValue(new Promise(() => {}));
  void queryClient.invalidateQueries();
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  expect(queryClient.isFetching()).toBe(1);
  expect(result.current.arePermissionsLoading).toBe(false);
  hanging.mockRestore();
});

const ALL = Object.values(PERMISSIONS);

it('holds every right when nobody checks them, and none before that is known', async () => {
  setVerifying(false);
  const {result, rerender} = await start();
  expect(result.current.permissions).toEqual(ALL);

  setVerifying(undefined);
  rerender({});
  expect(result.current.permissions).toEqual([]);
});

it.each([
  {role: 'OWNER' as const, meanwhile: ALL},
  {role: 'ADMIN' as const, meanwhile: []},
  {role: 'EMPLOYEE' as const, meanwhile: []},
])('asks again until there is a list, and lets $role do $meanwhile so long', async ({role, meanwhile}) => {
  setVerifying(true);
  startBackEnd({'GET /core/permissions/luis/own': [{status: 400}, {status: 400}, {data: {permissions: ['OPEN_BOX']}}]});
  const {result, open} = await start();
  jest.useFakeTimers({doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask']});
  act(() => result.current.setUserType(ROLE[role]));
  open('own');
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  expect(result.current).toMatchObject({permissions: meanwhile, arePermissionsLoading: false});

  await act(() => jest.advanceTimersByTimeAsync(15_000));
  expect(result.current.permissions).toEqual(['OPEN_BOX']);
  jest.useRealTimers();
});
