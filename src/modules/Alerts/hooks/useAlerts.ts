import {useQuery} from '@tanstack/react-query';
import {ALERT_QUERY_KEYS, alertsService} from '@/modules/Alerts/repositories/alertsService';
import {isOfLastRun} from '@/modules/core/query/queryClient';
import {useSession} from '@/modules/core/session/SessionContext';

const FOUR_HOURS = 4 * 3_600_000;

/** The user's alerts about the store, newest first. */
export function useAlerts() {
  const {user, store} = useSession();

  return useQuery({
    queryKey: ALERT_QUERY_KEYS.allByUserAndStoreId(user.id, store.id),
    queryFn: () => alertsService.get(user.id, store.id),
    // Whoever declined messages learns only here what came since the app was last open.
    staleTime: (query) => (isOfLastRun(query) ? 0 : FOUR_HOURS),
  });
}
