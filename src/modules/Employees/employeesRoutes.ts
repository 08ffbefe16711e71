import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';
import type {RouteRecord} from '@/modules/core/navigation/RouteRecord';

export type EmployeesParamList = {
  employees: undefined;
  employeeDetail: undefined;
};

export const ConfirmEmployeeModal = placeholderScreen('confirmEmployee');
export const SelectCountryModal = placeholderScreen('selectCountry');
export const SelectRoleModal = placeholderScreen('selectRole');
export const EmployeeDeleteModal = placeholderScreen('deleteEmployee');
export const PermissionsModal = placeholderScreen('selectPermissions');

export const employeesRoutes: RouteRecord<keyof EmployeesParamList>[] = [
  {
    name: 'employees',
    component: placeholderScreen('employees'),
    options: ({t}) => ({title: t('employees.titles.employeesList'), ...titled('employees.titles.employeesList')}),
  },
  {
    name: 'employeeDetail',
    component: placeholderScreen('employeeDetail'),
    options: ({route}: {route: {params?: {employee?: {id?: number}}}}) =>
      titled(route.params?.employee?.id ? 'employees.titles.editEmployee' : 'employees.titles.createEmployee'),
  },
];

function titled(title: string) {
  return {headerShown: true, globalHeaderProps: {isSimpleHeader: true, title}};
}
