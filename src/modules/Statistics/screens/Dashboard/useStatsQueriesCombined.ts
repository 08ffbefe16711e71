import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {useIsStoreTypeRestaurant} from '@/modules/core/stores/useIsStoreTypeRestaurant';
import {useStats} from '@/modules/Statistics/hooks/useStats';
import {apiStatisticsRepository} from '@/modules/Statistics/repositories/apiStatisticsRepository';
import {
  getEmployeesStats,
  getExpensesStats,
  getSalesStats,
  getTipsStats,
} from '@/modules/Statistics/repositories/useCases';

/** The answers of the dashboard's requests, and how they fare as one. Only restaurants take tips. */
export function useStatsQueriesCombined() {
  const {isRestaurant} = useIsStoreTypeRestaurant();
  const {isConnected} = useInternetConnection();

  const sales = useStats('sales-stats', (params) =>
    getSalesStats(apiStatisticsRepository)({...params, dataTypes: 'totalSales,totalProfit'}),
  );
  const expenses = useStats('expenses-stats', (params) =>
    getExpensesStats(apiStatisticsRepository)({...params, dataTypes: 'totalExpenses'}),
  );
  const employees = useStats('employees-stats', (params) =>
    getEmployeesStats(apiStatisticsRepository)({...params, dataTypes: 'averageSales'}),
  );
  const tips = useStats('tips-stats', getTipsStats(apiStatisticsRepository), {isWanted: isRestaurant});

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
    // Told to, the library would ask for tips everywhere.
    refetch: () => queries.forEach(({refetch}) => void refetch()),
  };
}
