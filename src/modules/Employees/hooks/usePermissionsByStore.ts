import {useQuery} from '@tanstack/react-query';
import {useStartingSession} from '@/modules/core/session/SessionContext';
import {permissionsService} from '@/modules/Employees/repositories/permissionsService';

const FIVE_DAYS = 5 * 24 * 60 * 60 * 1000;

export function usePermissionsByStore() {
  const {store, user} = useStartingSession();
  const storeId = store?.id ?? '';
  const userId = user?.id ?? '';

  return useQuery({
    queryKey: ['get-permissions', storeId, userId],
    queryFn: () => permissionsService.getPermissions({storeId, userId}),
    enabled: Boolean(storeId && userId),
    refetchOnMount: 'always',
    // The owner may have changed them since, and greyed buttons tell nobody to refresh.
    refetchOnWindowFocus: 'always',
    gcTime: FIVE_DAYS,
  });
}
