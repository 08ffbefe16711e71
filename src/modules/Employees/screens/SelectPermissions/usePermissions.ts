import {useQuery} from '@tanstack/react-query';
import {useSession} from '@/modules/core/session/SessionContext';
import {storePermissionsRepository} from '@/modules/Employees/repositories/storePermissionsRepository';
import {getStorePermissions} from '@/modules/Employees/repositories/useCases';

/** All rights that can be given in the store, in groups. */
export function usePermissions() {
  const {store} = useSession();

  return useQuery({
    queryKey: ['store-permissions', store.id],
    queryFn: () => getStorePermissions(storePermissionsRepository)({storeId: store.id, platform: 'mobile'}),
  });
}
