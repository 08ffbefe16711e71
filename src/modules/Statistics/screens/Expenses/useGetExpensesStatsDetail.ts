/*
 * Asks for total expenses and those of each category, then adds to each category the title and
 * colour that the Transactions module has for it. The header figure gets the expense trend
 * function in place of the hook's own choice.
 */
import {useHeaderStat} from '@/modules/Statistics/hooks/useHeaderStat';
import {useStats} from '@/modules/Statistics/hooks/useStats';
import {apiStatisticsRepository} from '@/modules/Statistics/repositories/apiStatisticsRepository';
import {getExpensesStats} from '@/modules/Statistics/repositories/useCases';
import {StatsEnum} from '@/modules/Statistics/types';
import {calculateExpenseTrend} from '@/modules/Statistics/utils/trends';
import {useExpenseCategories} from '@/modules/Transactions/hooks/useExpenseCategories';

export function useGetExpensesStatsDetail() {
  const {getExpenseCategoryById} = useExpenseCategories();
  const describeHeader = useHeaderStat();
  const query = useStats('expenses-stats-detail', (params) =>
    getExpensesStats(apiStatisticsRepository)({...params, dataTypes: 'totalExpenses,expensesDetail'}),
  );
  const {totalExpenses, totalExpensesMargin: margin, interval, expensesDetail = []} = query.data ?? {};

  return {
    query,
    expensesStat: {
      ...describeHeader({value: totalExpenses, margin, interval, calculateTrend: calculateExpenseTrend}),
      id: StatsEnum.Expenses,
    },
    expensesDetail: expensesDetail.map((expenses) => {
      // A category that isn't found keeps its row and amount, but has no name, and its bar falls
      // back to the default colour.
      const {title, color} = getExpenseCategoryById(expenses.spendCategory) ?? {};
      return {...expenses, spendCategoryDescription: title, spendCategoryColor: color};
    }),
    isEmpty: totalExpenses === 0,
  };
}
