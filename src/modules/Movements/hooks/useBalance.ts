/*
 * Asks for the totals of the current store, days and filters, and returns zeros until there is
 * data. Without both ends of a range the query does not run.
 */
import {skipToken, useQuery} from '@tanstack/react-query';
import {useSession} from '@/modules/core/session/SessionContext';
import {apiTransactionsRepository} from '@/modules/Transactions/repositories/apiTransactionsRepository';
import {getBalance} from '@/modules/Transactions/repositories/useCases';
import {useGetTransactionsQueryParams} from './useGetTransactionsQueryParams';

/** The totals of the chosen days and filters. The last known ones stay while newer ones load or fail to. */
export function useBalance() {
  const {store} = useSession();
  const params = useGetTransactionsQueryParams();
  const {startDate, endDate} = params;

  // The parameters are part of the key as text, so each combination has its own cache entry.
  const {data, isPending, isLoadingError, refetch} = useQuery({
    queryKey: ['balance', store.id, JSON.stringify(params)],
    queryFn:
      startDate && endDate
        ? () => getBalance(apiTransactionsRepository)({...params, storeId: store.id, startDate, endDate})
        : skipToken,
  });

  // isLoadingError is set only when a first load fails; a failed refetch keeps the data and
  // reports no error here.
  return {
    salesTotal: data?.salesTotal ?? 0,
    expensesTotal: data?.expensesTotal ?? 0,
    balanceTotal: data?.balanceTotal ?? 0,
    isLoading: isPending,
    isError: isLoadingError,
    refetch,
  };
}
