import {useQueryClient} from '@tanstack/react-query';
import {useSession} from '@/modules/core/session/SessionContext';

/** Asks again what the user may do in the store. */
export function usePermissionsRefresh() {
  const queryClient = useQueryClient();
  const {store, user} = useSession();

  return {
    permissionsRefresh: () => queryClient.invalidateQueries({queryKey: ['get-permissions', store.id, user.id]}),
  };
}
