/*
 * Fetches the debt balance of the current store; the store id in the key keeps the figures of two
 * stores apart in the cache.
 */
import {useQuery} from '@tanstack/react-query';
import {apiDebtsRepository} from '@/modules/Contact/repositories/apiDebtsRepository';
import {getBalanceDebts} from '@/modules/Contact/repositories/useCases';
import {useSession} from '@/modules/core/session/SessionContext';

export function useGetBalanceDebts() {
  const {store} = useSession();

  return useQuery({
    queryKey: ['balance-debts', store.id],
    queryFn: () => getBalanceDebts(apiDebtsRepository)(store.id),
  });
}
