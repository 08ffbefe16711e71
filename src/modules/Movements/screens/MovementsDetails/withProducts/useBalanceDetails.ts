import {skipToken, useQuery} from '@tanstack/react-query';
import {useSession} from '@/modules/core/session/SessionContext';
import {apiTransactionsRepository} from '@/modules/Transactions/repositories/apiTransactionsRepository';
import {getBalanceDetails} from '@/modules/Transactions/repositories/useCases';
import type {DetailParams} from './detailRange';

/** Sales and expenses of a range by how they were paid. Without a range there is nothing to ask for or to add up. */
export function useBalanceDetails({startDateTp: startDate, endDateTp: endDate}: DetailParams['dateRangeData']) {
  const {store, user, userType} = useSession();
  const hasRange = Boolean(startDate && endDate);
  const params = {userId: [user.id], storeId: store.id, startDate, endDate, userType};

  const {data, isLoadingError, refetch} = useQuery({
    queryKey: ['balanceDetails', store.id, JSON.stringify(params)],
    queryFn:
      startDate && endDate
        ? () => getBalanceDetails(apiTransactionsRepository)({...params, startDate, endDate})
        : skipToken,
    refetchOnWindowFocus: true,
  });
  const {sales, expenses} = hasRange ? (data ?? {}) : {sales: {}, expenses: {}};

  return {sales, expenses, isError: hasRange && isLoadingError, refetch};
}
