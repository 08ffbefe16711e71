import {renderHook} from '@testing-library/react-native';
import '@/modules/core/language/i18n';
import {useStartingSession} from '@/modules/core/session/SessionContext';
import {useIsStoreTypeRestaurant} from '@/modules/core/stores/useIsStoreTypeRestaurant';
import {ROLE} from '@/modules/core/tables/roles';
import {useMainTabs} from './mainTabs';

jest.mock('@/modules/core/session/SessionContext');
jest.mock('@/modules/core/stores/useIsStoreTypeRestaurant');

it.each([
  {role: 'OWNER' as const, isRestaurant: false, tabs: ['Home', 'Balance', 'Debts', 'Inventory']},
  {role: 'ADMIN' as const, isRestaurant: true, tabs: ['Home', 'Balance', 'Debts', 'Inventory']},
  {role: 'EMPLOYEE' as const, isRestaurant: true, tabs: ['Tables', 'Balance', 'Debts', 'Inventory']},
  {role: 'COOK' as const, isRestaurant: true, permissions: [], tabs: ['Tables', 'Balance', 'Debts']},
  {role: 'EMPLOYEE_LIMITED' as const, isRestaurant: false, permissions: [], tabs: ['Balance', 'Debts']},
])('shows $tabs to $role', ({role, isRestaurant, permissions = ['SHOW_INVENTORY'], tabs}) => {
  jest.mocked(useStartingSession, {shallow: true}).mockReturnValue({
    userType: ROLE[role],
    isPermissionGranted: (permission: string) => permissions.includes(permission),
  } as ReturnType<typeof useStartingSession>);
  jest.mocked(useIsStoreTypeRestaurant).mockReturnValue({isRestaurant, storeTypeKey: undefined});

  const {result} = renderHook(() => useMainTabs());
  expect(result.current.map(({name}) => name)).toEqual(tabs);
});
