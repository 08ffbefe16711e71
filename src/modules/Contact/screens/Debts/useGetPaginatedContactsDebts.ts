/*
 * Loads the debts of the store grouped by contact, starting at page 0, and joins the rows with
 * their contacts. A change of store or of transaction types changes the key and so begins a list
 * of its own.
 */
import {useInfiniteQuery} from '@tanstack/react-query';
import {useJoinContacts} from '@/modules/Contact/hooks/useJoinContacts';
import {apiDebtsRepository} from '@/modules/Contact/repositories/apiDebtsRepository';
import {getContactsDebts} from '@/modules/Contact/repositories/useCases';
import {readPages} from '@/modules/core/query/readPages';
import {useSession} from '@/modules/core/session/SessionContext';

/** What is owed, by contact: the newest debts first, page by page. */
export function useGetPaginatedContactsDebts({transactionTypeIds}: {transactionTypeIds: string[]}) {
  const {store} = useSession();
  const storeId = store.id;
  const query = useInfiniteQuery({
    queryKey: ['debts-group-by-contact', storeId, transactionTypeIds],
    queryFn: ({pageParam}) => getContactsDebts(apiDebtsRepository)({storeId, transactionTypeIds, page: pageParam}),
    initialPageParam: 0,
    // Null or undefined here means that there is no further page.
    getNextPageParam: ({nextPage}) => nextPage,
  });
  // isEmpty also looks at query.data, so a list that hasn't loaded yet doesn't count as empty.
  const {rows, ...state} = readPages(query, ({contactId}) => contactId);

  return {
    ...state,
    debts: useJoinContacts(rows),
    isEmpty: query.data !== undefined && rows.length === 0,
    loadMoreDebts: state.loadMore,
  };
}
