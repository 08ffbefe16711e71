import {waitFor} from '@testing-library/react-native';
import {useIsStoreTypeRestaurant} from '@/modules/core/stores/useIsStoreTypeRestaurant';
import {ROLE} from '@/modules/core/tables/roles';
import {openShop, renderHookInApp} from '@/testing/renderInApp';
import {useMainTabs} from './mainTabs';

it.each([
  {role: 'OWNER' as const, isRestaurant: false, tabs: ['Home', 'Balance', 'Debts', 'Inventory']},
  {role: 'ADMIN' as const, isRestaurant: true, tabs: ['Home', 'Balance', 'Debts', 'Inventory']},
  {role: 'EMPLOYEE' as const, isRestaurant: true, tabs: ['Tables', 'Balance', 'Debts', 'Inventory']},
  {role: 'COOK' as const, isRestaurant: true, permissions: [], tabs: ['Tables', 'Balance', 'Debts']},
  {role: 'EMPLOYEE_LIMITED' as const, isRestaurant: false, permissions: [], tabs: ['Balance', 'Debts']},
])('shows $tabs to $role', async ({role, isRestaurant, permissions = ['SHOW_INVENTORY'], tabs}) => {
  const owner = await openShop({type: isRestaurant ? 'restaurant' : 'toys'});
  const shop = role === 'OWNER' ? owner : await owner.hire(ROLE[role]);
  const {result} = renderHookInApp(() => ({tabs: useMainTabs(), ...useIsStoreTypeRestaurant()}), {
    shop,
    session: {permissions},
  });
  await waitFor(() => expect(result.current.isRestaurant).toBe(isRestaurant));
  expect(result.current.tabs.map(({name}) => name)).toEqual(tabs);
});
