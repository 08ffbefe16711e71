import {useEffect, useEffectEvent, useState} from 'react';
import {getENV} from '@/modules/core/config/env';
import {ApiProvider} from '@/modules/core/http/ApiProvider';

const coreApi = new ApiProvider({baseURL: getENV().CORE_API_URL});

const getEmployeesInfo = (body: unknown) => coreApi.post<unknown>('/user/employees-info', body);

export function useGetEmployeesInfo(employees: unknown[] = []) {
  const [employeesInfo, setEmployeesInfo] = useState<unknown>();
  const [error, setError] = useState<unknown>();
  const load = useEffectEvent(() => getEmployeesInfo(employees).then(({data}) => setEmployeesInfo(data), setError));

  useEffect(() => {
    if (employees.length > 0) load();
  }, [employees.length]);

  return {employeesInfo, error, getEmployeesInfo};
}
