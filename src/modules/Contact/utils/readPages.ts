import type {InfiniteData, UseInfiniteQueryResult} from '@tanstack/react-query';
import {isRefused} from '@/modules/core/http/readStatus';

/** What a list shows of a query with pages; `getId` tells its rows apart. */
export function readPages<Row>(
  query: UseInfiniteQueryResult<InfiniteData<{result: Row[]}>>,
  getId: (row: Row) => string,
) {
  const {data, isLoading, isPending, isPaused, isLoadingError, error, refetch} = query;
  const {hasNextPage, isFetching, isFetchingNextPage, isFetchNextPageError, fetchNextPage} = query;
  const canLoadMore = hasNextPage && !isFetching;
  const rows = data?.pages.flatMap(({result}) => result) ?? [];

  return {
    // A debt recorded in the meantime pushes a row from the end of one page to the start of the next.
    rows: [...new Map(rows.map((row) => [getId(row), row])).values()],
    isLoading,
    // What is there stays in view while a refresh fails. Without a connection a browser doesn't even try.
    isError: isLoadingError || isRefused(error) || (isPending && isPaused),
    refetch,
    isFetchingNextPage,
    hasMoreFailed: isFetchNextPageError && !isFetching,
    /** Whether the next page is worth loading without being asked for. */
    isMoreDue: canLoadMore && !isFetchNextPageError,
    loadMore: () => {
      if (canLoadMore) void fetchNextPage();
    },
  };
}

export type Pages = Pick<ReturnType<typeof readPages>, 'isFetchingNextPage' | 'hasMoreFailed' | 'isMoreDue' | 'loadMore'>;
