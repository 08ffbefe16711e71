import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';
import type {RouteRecord} from '@/modules/core/navigation/RouteRecord';
import type {StoreEmployee} from './types';

export type EmployeesParamList = {
  employees: undefined;
  /** The sheets hand back what was chosen by merging it into these params. */
  employeeDetail:
    | {
        employee?: StoreEmployee;
        selectRole?: number;
        selectPermissions?: string[];
        /** The dial code, such as "+57". */
        selectCountry?: string;
      }
    | undefined;
};

export type EmployeesModalsParamList = {
  confirmEmployee: {employee: StoreEmployee};
  selectCountry: undefined;
  selectRole: {selectRole?: number; selectPermissions: string[]};
  deleteEmployee: {employee: StoreEmployee};
  selectPermissions: {initialPermissions: string[]; role: number};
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
    options: ({route}: {route: {params?: EmployeesParamList['employeeDetail']}}) =>
      titled(route.params?.employee?.id ? 'employees.titles.editEmployee' : 'employees.titles.createEmployee'),
  },
];

function titled(title: string) {
  return {headerShown: true, globalHeaderProps: {isSimpleHeader: true, title}};
}
