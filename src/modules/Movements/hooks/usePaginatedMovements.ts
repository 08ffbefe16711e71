import {useInfiniteQuery} from '@tanstack/react-query';
import {readPages} from '@/modules/core/query/readPages';
import {useMovementsQueryOptions} from './useMovementsQueryOptions';

type MovementsRequest = Parameters<typeof useMovementsQueryOptions>;

/** The rows of the pages that are loaded so far, and the way to more. */
export function usePaginatedMovements(...request: MovementsRequest) {
  const options = useMovementsQueryOptions(...request);
  const query = useInfiniteQuery(options);
  const {rows: transactions, isError, loadMore, ...pages} = readPages(query, ({id}) => id);

  return {
    ...pages,
    listId: options.queryKey.join(),
    transactions,
    isEmpty: query.data !== undefined && transactions.length === 0,
    isLoading: query.isPending,
    // While it is tried again, the rows of before stand there.
    isError: isError && !query.isFetching,
    loadMoreTransactions: loadMore,
  };
}
