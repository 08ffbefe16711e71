import {coreApi} from '@/modules/core/http/apiClients';
import type {StoreEmployee} from '@/modules/Employees/types';

export interface EmployeesQuery {
  /** Leaves the owner out. */
  onlyEmployees: boolean;
}

interface StoreEmployeeDto {
  employee: StoreEmployee;
  enabled: boolean;
}

export const storeEmployeesRepository = {
  async getStoreEmployees(storeId: string, params?: EmployeesQuery): Promise<StoreEmployee[]> {
    const {data} = await coreApi.get<StoreEmployeeDto[] | null>(`/employees/get-employees/${storeId}`, {params});
    return (data || []).map(({employee, enabled}) => ({...employee, enabled}));
  },
};
