import type {InfiniteData, UseInfiniteQueryResult} from '@tanstack/react-query';
import {getLoadState} from './getLoadState';
import {joinPages} from './joinPages';

/** What a list shows of a query with pages; `getId` tells its rows apart. */
export function readPages<Row>(
  query: UseInfiniteQueryResult<InfiniteData<{result?: Row[]}>>,
  getId: (row: Row) => string,
) {
  const {data, refetch, hasNextPage, isFetching, isFetchingNextPage, isFetchNextPageError, fetchNextPage} = query;
  // In place of a refresh that is running, the next page would leave the old rows as they are.
  const fetchMore = () => fetchNextPage({cancelRefetch: false});

  return {
    rows: joinPages(data?.pages, getId),
    ...getLoadState(query),
    refetch,
    hasMore: hasNextPage,
    isLoadingMore: isFetchingNextPage,
    hasMoreFailed: isFetchNextPageError,
    tryMoreAgain: () => void fetchMore(),
    /** Absent while there is nothing more to load, something is loading already, or the user has to ask for it. */
    loadMore: hasNextPage && !isFetching && !isFetchNextPageError ? fetchMore : undefined,
  };
}

export type Pages = Pick<ReturnType<typeof readPages>, 'isLoadingMore' | 'hasMoreFailed' | 'tryMoreAgain' | 'loadMore'>;
