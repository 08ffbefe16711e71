import {useQuery} from '@tanstack/react-query';
import {useSession} from '@/modules/core/session/SessionContext';
import {storeEmployeesRepository, type EmployeesQuery} from '@/modules/Employees/repositories/storeEmployeesRepository';
import {getStoreEmployees} from '@/modules/Employees/repositories/useCases';

export function useStoreEmployees({queryParams}: {queryParams?: EmployeesQuery} = {}) {
  const {store} = useSession();

  return useQuery({
    queryKey: ['employees', store.id, queryParams],
    queryFn: () => getStoreEmployees(storeEmployeesRepository)(store.id, queryParams),
    initialData: [],
    // The empty list is as old as can be, so that a stored or a fetched one takes its place.
    initialDataUpdatedAt: 0,
  });
}
