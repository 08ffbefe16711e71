/*
 * Collects a contact's debts into one list by asking for page after page within a single query.
 * The result is neither persisted nor kept once no component uses it.
 */
import {useQuery} from '@tanstack/react-query';
import {apiDebtsRepository} from '@/modules/Contact/repositories/apiDebtsRepository';
import {getTransactionsByContact} from '@/modules/Contact/repositories/useCases';
import type {ContactTransaction} from '@/modules/Contact/types';
import {getLoadState} from '@/modules/core/query/getLoadState';
import {useSession} from '@/modules/core/session/SessionContext';

/** All debts of a contact, the oldest last, as they are when the screen opens. */
export function usePendingDebts(contactId: string, {isNeeded = true} = {}) {
  const {store} = useSession();
  const query = useQuery({
    queryKey: ['debts-by-contact', store.id, contactId, 'all'],
    async queryFn() {
      const debts = new Map<string, ContactTransaction>();
      // Each answer names the next page, so the requests run one after another: 45 debts take
      // pages of 20, 20 and 5, and the third ends the loop.
      for (let page: number | undefined = 1; page;) {
        const answer = await getTransactionsByContact(apiDebtsRepository)({storeId: store.id, contactId, page});
        // A debt that moved to a later page meanwhile is not listed twice; its newer row replaces
        // the first.
        answer.result.forEach((debt) => debts.set(debt.id, debt));
        page = answer.nextPage;
      }
      return [...debts.values()];
    },
    enabled: isNeeded && Boolean(contactId),
    gcTime: 0,
    meta: {persist: false},
  });
  return {debts: query.data, isError: getLoadState(query).isError || !contactId, refetch: query.refetch};
}
