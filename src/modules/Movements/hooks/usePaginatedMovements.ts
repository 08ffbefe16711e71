import {skipToken, useInfiniteQuery} from '@tanstack/react-query';
import {fetchOncePerStart} from '@/modules/core/query/queryClient';
import {useSession} from '@/modules/core/session/SessionContext';
import {apiTransactionsRepository} from '@/modules/Transactions/repositories/apiTransactionsRepository';
import {getPaginatedTransactions} from '@/modules/Transactions/repositories/useCases';
import type {TransactionType} from '@/modules/Transactions/transactionEnumerations';
import type {Transaction} from '@/modules/Transactions/types';
import {useGetTransactionsQueryParams} from './useGetTransactionsQueryParams';

interface MovementsRequest {
  /** First part of the cache key, by which writes make the list stale. */
  family: string;
  transactionTypeId: TransactionType;
  search: string;
}

/** The movements of one type on the chosen days, page by page. */
export function usePaginatedMovements({family, transactionTypeId, search}: MovementsRequest) {
  const {store} = useSession();
  const params = useGetTransactionsQueryParams();
  const {startDate, endDate} = params;

  const {data, isPending, isError, isFetching, isRefetching, refetch, fetchNextPage} = useInfiniteQuery({
    queryKey: [family, store.id, JSON.stringify(params), search],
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
    getNextPageParam: ({nextPage}) => nextPage,
    refetchOnMount: fetchOncePerStart,
  });

  const transactions = joinPages(data?.pages);

  const loadMoreTransactions = async () => {
    // A list tells only once that its end is near, and a running refresh would swallow the wish for another page.
    if (isRefetching) await refetch({cancelRefetch: false});
    await fetchNextPage({cancelRefetch: false});
  };

  return {
    transactions,
    isEmpty: data !== undefined && transactions.length === 0,
    isLoading: isPending,
    // While it is tried again, the rows of before stand there.
    isError: isError && !isFetching,
    refetch,
    loadMoreTransactions,
  };
}

/** A sale recorded in the meantime pushes a row from the end of one page to the start of the next. */
function joinPages(pages: {result: Transaction[]}[] = []) {
  const rows = pages.flatMap(({result}) => result);
  return [...new Map(rows.map((row) => [row.id, row])).values()];
}
