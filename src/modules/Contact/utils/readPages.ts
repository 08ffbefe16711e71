import type {InfiniteData, UseInfiniteQueryResult} from '@tanstack/react-query';
import {getLoadState} from '@/modules/core/query/getLoadState';

/** What a list shows of a query with pages; `getId` tells its rows apart. */
export function readPages<Row>(
  query: UseInfiniteQueryResult<InfiniteData<{result: Row[]}>>,
  getId: (row: Row) => string,
) {
  const {data, refetch, hasNextPage, isFetching, isFetchingNextPage, isFetchNextPageError, fetchNextPage} = query;
  const canLoadMore = hasNextPage && !isFetching;
  const rows = data?.pages.flatMap(({result}) => result) ?? [];

  return {
    // A debt recorded in the meantime pushes a row from the end of one page to the start of the next.
    rows: [...new Map(rows.map((row) => [getId(row), row])).values()],
    ...getLoadState(query),
    refetch,
    hasMore: hasNextPage,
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
