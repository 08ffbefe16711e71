import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import {lazySheet} from '@/modules/core/navigation/lazySheet';
import {titled, type FeatureRoutes} from '@/modules/core/navigation/routes';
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
  confirmEmployee: {employee: StoreEmployee};
  selectCountry: undefined;
  selectRole: {selectRole?: number; selectPermissions: string[]};
  deleteEmployee: {employee: StoreEmployee};
  selectPermissions: {initialPermissions: string[]; role: number};
};

export const employeesRoutes: FeatureRoutes<EmployeesParamList> = {
  employees: {
    component: lazyScreen(() => import('./screens/Employees/EmployeesPage'), 'EmployeesPage'),
    options: titled('employees.titles.employeesList'),
  },
  employeeDetail: {
    component: lazyScreen(() => import('./screens/EmployeeDetail/EmployeeDetailPage'), 'EmployeeDetailPage'),
    options: ({route}) =>
      titled(route.params?.employee?.id ? 'employees.titles.editEmployee' : 'employees.titles.createEmployee'),
  },
  confirmEmployee: lazySheet(() => import('./screens/ConfirmEmployee/ConfirmEmployeeModal'), 'ConfirmEmployeeModal'),
  selectCountry: lazySheet(() => import('./screens/SelectCountry/SelectCountryModal'), 'SelectCountryModal'),
  selectRole: lazySheet(() => import('./screens/SelectRole/SelectRoleModal'), 'SelectRoleModal'),
  deleteEmployee: lazySheet(() => import('./screens/DeleteEmployee/EmployeeDeleteModal'), 'EmployeeDeleteModal'),
  selectPermissions: lazySheet(() => import('./screens/SelectPermissions/PermissionsModal'), 'PermissionsModal'),
};
