import {useQuery} from '@tanstack/react-query';
import {storePermissionsRepository} from '@/modules/Employees/repositories/storePermissionsRepository';
import {getStoreDefaultPermission} from '@/modules/Employees/repositories/useCases';

/** The roles with the rights that each starts with, fetched anew for every choice. */
export const useEmployeeRoles = () =>
  useQuery({
    queryKey: ['permissions-by-role'],
    queryFn: getStoreDefaultPermission(storePermissionsRepository),
    gcTime: 0,
  });
