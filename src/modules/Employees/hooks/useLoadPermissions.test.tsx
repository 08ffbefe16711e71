import {focusManager} from '@tanstack/react-query';
import {act, waitFor} from '@testing-library/react-native';
import {coreApi} from '@/modules/core/http/apiClients';
import {queryClient} from '@/modules/core/query/queryClient';
import {useStartingSession} from '@/modules/core/session/SessionContext';
import {PERMISSIONS} from '@/modules/core/tables/permissions';
import {ROLE} from '@/modules/core/tables/roles';
import {answerWith, currentSession, openShop, renderHookInApp, type Shop} from '@/testing/renderInApp';
import {useLoadPermissions} from './useLoadPermissions';

const ALL = Object.values(PERMISSIONS);

let shop: Shop;

beforeAll(async () => {
  shop = await (await openShop()).hire(ROLE.EMPLOYEE);
});

const listOf = (storeId: string) => `GET /core/permissions/${shop.userId}/${storeId}`;
const permissions = (...granted: string[]) => ({data: {permissions: granted}});

function start(isVerifying: boolean | 'unknown' = true, userType: ROLE = ROLE.EMPLOYEE) {
  const {result} = renderHookInApp(() => ({...useLoadPermissions(), ...useStartingSession()}), {
    shop,
    session: {userType},
    flags: {app_verify_permissions: isVerifying},
  });
  return {result, open: (id: string) => act(() => result.current.setStore({...shop.store, id}))};
}

it('holds in each store only what its own list says', async () => {
  answerWith({
    [listOf('own')]: [permissions('SHOW_INVENTORY', 'OPEN_BOX')],
    [listOf('sisters')]: [permissions('OPEN_BOX'), {data: new Promise(() => {})}],
    [listOf('strict')]: [permissions()],
    [listOf('broken')]: [{status: 400}],
  });
  const {result, open} = start();

  open('own');
  await waitFor(() => expect(result.current.permissions).toEqual(['SHOW_INVENTORY', 'OPEN_BOX']));
  for (const store of ['strict', 'broken']) {
    open(store);
    expect(result.current).toMatchObject({permissions: [], arePermissionsLoading: true});
    await waitFor(() => expect(result.current.arePermissionsLoading).toBe(false));
    expect(result.current.permissions).toEqual([]);
  }

  open('sisters');
  await waitFor(() => expect(result.current.permissions).toEqual(['OPEN_BOX']));
  act(() => void queryClient.invalidateQueries());
  expect(queryClient.isFetching({queryKey: ['get-permissions', 'sisters']})).toBe(1);
  expect(result.current).toMatchObject({permissions: ['OPEN_BOX'], arePermissionsLoading: false});
});

it('follows the rights when something is refused, and opens another store after a dismissal', async () => {
  answerWith({
    [listOf('own')]: [permissions('OPEN_BOX', 'SHOW_INVENTORY'), permissions('OPEN_BOX'), {status: 403}],
    'GET /core/contacts/own': [{status: 403}, {status: 403}],
  });
  const {result, open} = start();
  open('own');
  await waitFor(() => expect(result.current.permissions).toEqual(['OPEN_BOX', 'SHOW_INVENTORY']));

  const ask = () => queryClient.fetchQuery({queryKey: ['contacts'], queryFn: () => coreApi.get('/contacts/own')});
  for (const left of [['OPEN_BOX'], []]) {
    await expect(ask()).rejects.toThrow('403');
    await waitFor(() => expect(result.current.permissions).toEqual(left));
  }
  await waitFor(() => expect(currentSession().stores).toBeNull());
});

it('follows the rights when the app comes back to the front', async () => {
  answerWith({[listOf('own')]: [permissions(), permissions('OPEN_BOX')]});
  const {result, open} = start();
  open('own');
  await waitFor(() => expect(result.current.arePermissionsLoading).toBe(false));
  expect(result.current.permissions).toEqual([]);

  act(() => [false, true].forEach((isFocused) => focusManager.setFocused(isFocused)));
  await waitFor(() => expect(result.current.permissions).toEqual(['OPEN_BOX']));
});

it('holds every right when nobody checks them, and none before that is known', () => {
  answerWith({[listOf(shop.store.id)]: [{data: new Promise(() => {})}]});
  expect(start(false).result.current.permissions).toEqual(ALL);
  expect(start('unknown').result.current.permissions).toEqual([]);
});

it('opens to its owner without waiting for the list', () => {
  answerWith({[listOf(shop.store.id)]: [{data: new Promise(() => {})}]});
  expect(start(true, ROLE.OWNER).result.current).toMatchObject({permissions: ALL, arePermissionsLoading: false});
  expect(start(true, ROLE.ADMIN).result.current).toMatchObject({permissions: [], arePermissionsLoading: true});
});

it.each([
  {role: 'OWNER' as const, meanwhile: ALL},
  {role: 'ADMIN' as const, meanwhile: []},
  {role: 'EMPLOYEE' as const, meanwhile: []},
])('asks again until there is a list, and lets $role do $meanwhile so long', async ({role, meanwhile}) => {
  jest.useFakeTimers();
  answerWith({[listOf('own')]: [{status: 400}, permissions('OPEN_BOX')]});
  const {result, open} = start(true, ROLE[role]);
  open('own');
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(result.current).toMatchObject({permissions: meanwhile, arePermissionsLoading: false});

  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(result.current.permissions).toEqual(['OPEN_BOX']);
  jest.useRealTimers();
});
