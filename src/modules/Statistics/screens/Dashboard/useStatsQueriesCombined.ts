import {useQuery} from '@tanstack/react-query';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {useIsStoreTypeRestaurant} from '@/modules/core/stores/useIsStoreTypeRestaurant';
import {useStatisticsQueryParams} from '@/modules/Statistics/hooks/useStatisticsQueryParams';
import {apiStatisticsRepository} from '@/modules/Statistics/repositories/apiStatisticsRepository';
import {
  getEmployeesStats,
  getExpensesStats,
  getSalesStats,
  getTipsStats,
} from '@/modules/Statistics/repositories/useCases';

/** The answers of the dashboard's requests, and how they fare as one. Only restaurants take tips. */
export function useStatsQueriesCombined() {
  const {params, isEnabled} = useStatisticsQueryParams();
  const {isRestaurant} = useIsStoreTypeRestaurant();
  const {isConnected} = useInternetConnection();

  const sales = useQuery({
    queryKey: ['sales-stats', params],
    queryFn: () => getSalesStats(apiStatisticsRepository)({...params, dataTypes: 'totalSales,totalProfit'}),
    enabled: isEnabled,
  });
  const expenses = useQuery({
    queryKey: ['expenses-stats', params],
    queryFn: () => getExpensesStats(apiStatisticsRepository)({...params, dataTypes: 'totalExpenses'}),
    enabled: isEnabled,
  });
  const employees = useQuery({
    queryKey: ['employees-stats', params],
    queryFn: () => getEmployeesStats(apiStatisticsRepository)({...params, dataTypes: 'averageSales'}),
    enabled: isEnabled,
  });
  const tips = useQuery({
    queryKey: ['tips-stats', params],
    queryFn: () => getTipsStats(apiStatisticsRepository)(params),
    enabled: isEnabled && isRestaurant,
  });

  const queries = [sales, expenses, employees, ...(isRestaurant ? [tips] : [])];
  const isIncomplete = queries.some(({data}) => data === undefined);
  const hasFailed = queries.some(({isError, isFetching}) => isError && !isFetching);

  return {
    data: {
      salesStats: sales.data,
      expensesStats: expenses.data,
      employeesStats: employees.data,
      tipsStats: isRestaurant ? tips.data : undefined,
    },
    isOffline: isIncomplete && !isConnected,
    isError: hasFailed && isConnected,
    // A screen that has just come to the front asks in a moment, and knows nothing until then.
    isLoading: isIncomplete && isConnected && !hasFailed,
    refetch() {
      // Told to, the library would also ask for what is switched off.
      if (isEnabled) queries.forEach(({refetch}) => void refetch());
    },
  };
}
