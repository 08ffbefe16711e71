import {useInfiniteQuery} from '@tanstack/react-query';
import {isRefused} from '@/modules/core/http/readStatus';
import type {Transaction} from '@/modules/Transactions/types';
import {useMovementsQueryOptions} from './useMovementsQueryOptions';

type MovementsRequest = Parameters<typeof useMovementsQueryOptions>;

/** The rows of the pages that are loaded so far, and the way to more. */
export function usePaginatedMovements(...request: MovementsRequest) {
  const options = useMovementsQueryOptions(...request);
  const query = useInfiniteQuery(options);
  const {data, isPending, isFetching, isFetchingNextPage, hasNextPage, refetch, fetchNextPage} = query;
  const transactions = joinPages(data?.pages);

  return {
    listId: options.queryKey.join(),
    transactions,
    isEmpty: data !== undefined && transactions.length === 0,
    isLoading: isPending,
    // The rows of before stay while they are refreshed, and when that fails without being refused.
    isError: query.isError && (!query.isRefetchError || isRefused(query.error)) && !isFetching,
    isLoadingMore: isFetchingNextPage,
    refetch,
    /** Absent while there is nothing more to load, or something is loading already. */
    loadMoreTransactions: hasNextPage && !isFetching ? fetchNextPage : undefined,
  };
}

/** A sale recorded in the meantime pushes a row from the end of one page to the start of the next. */
function joinPages(pages: {result: Transaction[]}[] = []) {
  const rows = pages.flatMap(({result}) => result);
  return [...new Map(rows.map((row) => [row.id, row])).values()];
}
