import {skipToken, useInfiniteQuery} from '@tanstack/react-query';
import {useState} from 'react';
import {fetchOncePerStart} from '@/modules/core/query/queryClient';
import {useSession} from '@/modules/core/session/SessionContext';
import {apiTransactionsRepository} from '@/modules/Transactions/repositories/apiTransactionsRepository';
import {getPaginatedTransactions} from '@/modules/Transactions/repositories/useCases';
import type {TransactionType} from '@/modules/Transactions/transactionEnumerations';
import {useGetTransactionsQueryParams} from './useGetTransactionsQueryParams';

/** The movements of one type on the chosen days, page by page. */
export function usePaginatedMovements(family: string, transactionTypeId: TransactionType) {
  const {store} = useSession();
  const params = useGetTransactionsQueryParams();
  const {startDate, endDate} = params;
  const [search, setSearch] = useState('');

  const {data, isPending, isError, isFetching, isRefetching, refetch, fetchNextPage} = useInfiniteQuery({
    queryKey: [family, store.id, JSON.stringify(params), search],
    queryFn:
      startDate && endDate
        ? ({pageParam}) =>
            getPaginatedTransactions(apiTransactionsRepository)({
              ...params,
              startDate,
              endDate,
              storeId: store.id,
              transactionTypeId,
              search,
              page: pageParam,
            })
        : skipToken,
    initialPageParam: 1,
    getNextPageParam: ({nextPage}) => nextPage,
    refetchOnMount: fetchOncePerStart,
  });

  const transactions = data?.pages.flatMap(({result}) => result) ?? [];

  const loadMoreTransactions = async () => {
    // A list tells only once that its end is near, and a refresh would swallow the wish for another page.
    if (isRefetching) await refetch({cancelRefetch: false});
    await fetchNextPage({cancelRefetch: false});
  };

  return {
    transactions,
    isEmpty: data !== undefined && transactions.length === 0,
    isLoading: isPending,
    // While it is tried again, the rows of before stand there.
    isError: isError && !isFetching,
    isFetching,
    refetch,
    loadMoreTransactions,
    setSearch,
  };
}
