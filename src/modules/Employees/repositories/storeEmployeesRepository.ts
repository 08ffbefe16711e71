import {getENV} from '@/modules/core/config/env';
import {ApiProvider} from '@/modules/core/http/ApiProvider';
import type {StoreEmployee} from '@/modules/Employees/types';

const coreApi = new ApiProvider({baseURL: getENV().CORE_API_URL});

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
