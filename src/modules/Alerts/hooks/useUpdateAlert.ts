import {useMutation, useQueryClient} from '@tanstack/react-query';
import {ALERT_QUERY_KEYS, alertsService} from '@/modules/Alerts/repositories/alertsService';
import {useSession} from '@/modules/core/session/SessionContext';

/** Marks an alert as opened. It is no `useWrite`, since the next alert may be opened while this one is still sent. */
export function useUpdateAlert() {
  const {user, store} = useSession();
  const queryClient = useQueryClient();

  return useMutation({
    mutationFn: alertsService.update,
    onSuccess() {
      void queryClient.invalidateQueries({queryKey: ALERT_QUERY_KEYS.allByUserAndStoreId(user.id, store.id)});
      void queryClient.invalidateQueries({queryKey: ALERT_QUERY_KEYS.unopenedAlerts(user.id)});
    },
  });
}
