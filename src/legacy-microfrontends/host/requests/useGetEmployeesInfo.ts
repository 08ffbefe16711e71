import {useEffect, useEffectEvent, useState} from 'react';
import {coreApi} from '@/modules/core/http/apiClients';

const getEmployeesInfo = (body: unknown) => coreApi.post<unknown>('/user/employees-info', body);

/** What the back end knows of several employees. */
export function useGetEmployeesInfo(employees: unknown[] = []) {
  const [employeesInfo, setEmployeesInfo] = useState<unknown>();
  const [error, setError] = useState<unknown>();
  const load = useEffectEvent(() => getEmployeesInfo(employees).then(({data}) => setEmployeesInfo(data), setError));

  useEffect(() => {
    if (employees.length > 0) load();
  }, [employees.length]);

  return {employeesInfo, error, getEmployeesInfo};
}
