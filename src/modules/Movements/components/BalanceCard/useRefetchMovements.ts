import {useQueryClient} from '@tanstack/react-query';
import {useSession} from '@/modules/core/session/SessionContext';

/** Asks again for the balance and both lists of the store. */
export function useRefetchMovements() {
  const {store} = useSession();
  const queryClient = useQueryClient();

  const refetchMovements = () => {
    for (const family of ['get-incomes', 'get-expenses', 'balance']) {
      void queryClient.invalidateQueries({queryKey: [family, store.id]});
    }
  };

  return {refetchMovements};
}
