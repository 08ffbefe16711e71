import type {InfiniteData, UseInfiniteQueryResult} from '@tanstack/react-query';
import {getLoadState} from '@/modules/core/query/getLoadState';
import {joinPages} from '@/modules/core/query/joinPages';

/** What a list shows of a query with pages; `getId` tells its rows apart. */
export function readPages<Row>(
  query: UseInfiniteQueryResult<InfiniteData<{result: Row[]}>>,
  getId: (row: Row) => string,
) {
  const {data, refetch, hasNextPage, isFetching, isFetchingNextPage, isFetchNextPageError, fetchNextPage} = query;
  const canLoadMore = hasNextPage && !isFetching;

  return {
    rows: joinPages(data?.pages, getId),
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

export type Pages = Pick<
  ReturnType<typeof readPages>,
  'isFetchingNextPage' | 'hasMoreFailed' | 'isMoreDue' | 'loadMore'
>;
