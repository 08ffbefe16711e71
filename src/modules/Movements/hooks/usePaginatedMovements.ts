import {useInfiniteQuery} from '@tanstack/react-query';
import {getLoadState} from '@/modules/core/query/getLoadState';
import {joinPages} from '@/modules/core/query/joinPages';
import {useMovementsQueryOptions} from './useMovementsQueryOptions';

type MovementsRequest = Parameters<typeof useMovementsQueryOptions>;

/** The rows of the pages that are loaded so far, and the way to more. */
export function usePaginatedMovements(...request: MovementsRequest) {
  const options = useMovementsQueryOptions(...request);
  const query = useInfiniteQuery(options);
  const {data, isPending, isFetching, isFetchingNextPage, isFetchNextPageError, hasNextPage, refetch, fetchNextPage} =
    query;
  const transactions = joinPages(data?.pages, ({id}) => id);

  return {
    listId: options.queryKey.join(),
    transactions,
    isEmpty: data !== undefined && transactions.length === 0,
    isLoading: isPending,
    // While it is tried again, the rows of before stand there.
    isError: getLoadState(query).isError && !isFetching,
    isLoadingMore: isFetchingNextPage,
    hasMoreFailed: isFetchNextPageError,
    tryMoreAgain: () => void fetchNextPage(),
    refetch,
    /** Absent while there is nothing more to load, or something is loading already. */
    loadMoreTransactions: hasNextPage && !isFetching && !isFetchNextPageError ? fetchNextPage : undefined,
  };
}
