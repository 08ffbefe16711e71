/*
 * Pages through either the debts or the payments of one contact, as type decides, and flattens
 * them into transactions. The type is also part of the query key, which keeps the two lists apart
 * in the cache.
 */
import {useInfiniteQuery} from '@tanstack/react-query';
import {apiDebtsRepository} from '@/modules/Contact/repositories/apiDebtsRepository';
import {getTransactionsByContact} from '@/modules/Contact/repositories/useCases';
import {ContactTransactionType} from '@/modules/Contact/types';
import {readPages} from '@/modules/core/query/readPages';
import {useSession} from '@/modules/core/session/SessionContext';

interface ContactTransactionsParams {
  contactId: string;
  type: ContactTransactionType;
}

/** A contact's pending debts, or the payments made on its debts, page by page. */
export function useGetTransactionsByContact({contactId, type}: ContactTransactionsParams) {
  const {store} = useSession();
  const isPayment = type === ContactTransactionType.PAYMENTS;
  const query = useInfiniteQuery({
    queryKey: [`${type}-by-contact`, store.id, contactId],
    // This endpoint counts its pages from 1, whereas the groups by contact start at 0.
    queryFn: ({pageParam}) =>
      getTransactionsByContact(apiDebtsRepository)({storeId: store.id, page: pageParam, contactId, isPayment}),
    initialPageParam: 1,
    getNextPageParam: ({nextPage}) => nextPage,
    enabled: Boolean(contactId),
  });
  const {rows, isError, ...state} = readPages(query, ({id}) => id);

  // Without a contactId the query is disabled and could never fail by itself, so the missing id is
  // reported as an error.
  return {...state, transactions: rows, isError: isError || !contactId};
}
