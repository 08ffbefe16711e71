import {coreApi} from '@/modules/core/http/apiClients';
import type {StoreEmployee} from '@/modules/Employees/types';
import {employeeNormalizer, type StoreEmployeeDto} from '@/modules/Employees/utils/employeeNormalizer';

export interface EmployeesQuery {
  /** True leaves the owner out; false also lists those who have left, no longer `enabled`. */
  onlyEmployees: boolean;
}

export const storeEmployeesRepository = {
  async getStoreEmployees(storeId: string, params?: EmployeesQuery) {
    const {data} = await coreApi.get<StoreEmployeeDto[] | null>(`/employees/get-employees/${storeId}`, {params});
    return (data || []).map(employeeNormalizer);
  },

  async createStoreEmployee(storeId: string, employee: StoreEmployee, key: string) {
    const path = `/employees/create-employee/${storeId}`;
    const {data} = await coreApi.post<StoreEmployee>(path, employee, {key});
    return employeeNormalizer({employee: data, enabled: true});
  },

  /** With what the changes replace; without it all of the employee counts as changed. */
  async updateStoreEmployee(storeId: string, employee: StoreEmployee & {was?: object}, key: string) {
    const path = `/employees/update-employee/${storeId}`;
    const {data} = await coreApi.post<StoreEmployee>(path, employee, {key});
    return employeeNormalizer({employee: data, enabled: true});
  },

  async deleteStoreEmployee(storeId: string, {id}: StoreEmployee, key: string) {
    await coreApi.post(`/employees/delete-employee/${storeId}`, {id}, {key});
  },
};
