import {useQueryClient} from '@tanstack/react-query';
import {useSession} from '@/modules/core/session/SessionContext';
import {usePermissionsRefresh} from '@/modules/Employees/hooks/usePermissionsRefresh';

/** The query families that the Balance tab shows. */
export const MOVEMENT_FAMILIES = ['get-incomes', 'get-expenses', 'balance'] as const;

/** Asks again for the balance and both lists of the store, and for what the user may do there. */
export function useRefetchMovements() {
  const {store} = useSession();
  const queryClient = useQueryClient();
  const {permissionsRefresh} = usePermissionsRefresh();

  const refetchMovements = () => {
    for (const family of MOVEMENT_FAMILIES) {
      void queryClient.invalidateQueries({queryKey: [family, store.id]});
    }
    void permissionsRefresh();
  };

  return {refetchMovements};
}
