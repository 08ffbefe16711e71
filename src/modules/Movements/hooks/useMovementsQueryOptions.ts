import {infiniteQueryOptions, skipToken, useQueryClient} from '@tanstack/react-query';
import {fetchOncePerStart} from '@/modules/core/query/queryClient';
import {useSession} from '@/modules/core/session/SessionContext';
import {apiTransactionsRepository} from '@/modules/Transactions/repositories/apiTransactionsRepository';
import {getPaginatedTransactions} from '@/modules/Transactions/repositories/useCases';
import {TransactionType} from '@/modules/Transactions/transactionEnumerations';
import {useGetTransactionsQueryParams} from './useGetTransactionsQueryParams';

/** The first parts of the cache keys, by which writes make the lists stale. */
const FAMILIES = {[TransactionType.SALE]: 'get-incomes', [TransactionType.SPENDING]: 'get-expenses'} as const;

const REFRESHED_PAGES = 5;

/** The sales or the expenses of the chosen days, page by page. */
export function useMovementsQueryOptions(transactionTypeId: keyof typeof FAMILIES, search = '') {
  const queryClient = useQueryClient();
  const {store} = useSession();
  const params = useGetTransactionsQueryParams();
  const {startDate, endDate} = params;
  const queryKey = [FAMILIES[transactionTypeId], store.id, JSON.stringify(params), search] as const;

  const isRefreshing = () => {
    const state = queryClient.getQueryState(queryKey);
    return state?.fetchStatus === 'fetching' && !state.fetchMeta?.fetchMore;
  };

  return infiniteQueryOptions({
    queryKey,
    queryFn:
      startDate && endDate
        ? ({pageParam: page}) =>
            getPaginatedTransactions(apiTransactionsRepository)({
              ...params,
              startDate,
              endDate,
              storeId: store.id,
              transactionTypeId,
              search,
              page,
            })
        : skipToken,
    initialPageParam: 1,
    // After a write the pages are fetched one after the other and shown together. Somebody who has scrolled through
    // thousands of rows would wait long for the new one, so the later pages are left to the next scrolling.
    getNextPageParam: ({nextPage}, pages) => (pages.length >= REFRESHED_PAGES && isRefreshing() ? undefined : nextPage),
    refetchOnMount: fetchOncePerStart,
  });
}
