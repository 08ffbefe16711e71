import {
  StatsEnum,
  TipsEnum,
  type EmployeesStats,
  type ExpensesStats,
  type SalesStats,
  type Stat,
  type StatsInterval,
  type TipsStat,
} from '@/modules/Statistics/types';
import type {StatisticsTexts} from '@/modules/Statistics/utils/getComparativeDescription';
import {calculateExpenseTrend, calculateSalesTrend} from '@/modules/Statistics/utils/trends';

export interface CardTexts {
  t: StatisticsTexts;
  describeComparison: (interval?: StatsInterval) => string | undefined;
}

type Card = Stat & {id: StatsEnum};

export function createSalesStat(
  {totalSales = 0, totalSalesMargin = 0, totalProfit = 0, totalProfitMargin = 0, interval}: SalesStats,
  {t, describeComparison}: CardTexts,
): Card[] {
  const salesTrend = describeTrend(totalSalesMargin, calculateSalesTrend, interval);
  const profitTrend = describeTrend(totalProfitMargin, calculateSalesTrend, interval);
  return [
    {
      id: StatsEnum.Sales,
      title: t('salesStats.totalSalesTitle'),
      value: totalSales,
      statTrend: salesTrend,
      comparativeDescription: totalSales === 0 ? t('statsDashboard.salesEmpty') : salesTrend && describeComparison(interval),
    },
    {
      id: StatsEnum.Earnings,
      title: t('statsDashboard.earningsTitle'),
      value: totalProfit,
      statTrend: profitTrend,
      comparativeDescription:
        totalProfit === 0 && totalProfitMargin === 0
          ? t('statsDashboard.earningsEmpty')
          : profitTrend && describeComparison(interval),
    },
  ];
}

export function createExpensesStat(
  {totalExpenses = 0, totalExpensesMargin = 0, interval}: ExpensesStats,
  {t, describeComparison}: CardTexts,
): Card {
  const statTrend = describeTrend(totalExpensesMargin, calculateExpenseTrend, interval);
  return {
    id: StatsEnum.Expenses,
    title: t('expensesStats.totalExpensesTitle'),
    value: totalExpenses,
    statTrend,
    comparativeDescription: totalExpenses === 0 ? t('statsDashboard.expensesEmpty') : statTrend && describeComparison(interval),
  };
}

export const createEmployeesStat = ({averageSales}: EmployeesStats, {t}: CardTexts): Card => ({
  id: StatsEnum.Employees,
  title: t('statsDashboard.employeeSalesAverage'),
  value: averageSales,
});

export const createTipsStat = (tips: TipsStat[], {t}: CardTexts): Card => ({
  id: StatsEnum.Tips,
  title: t('tipCategories.allTips'),
  value: tips.find(({id}) => id === TipsEnum.AllTips)?.amount ?? 0,
});

/** Without an interval nothing was compared; without a margin there was nothing to compare with. */
const describeTrend = (margin: number | null, calculateTrend: typeof calculateSalesTrend, interval?: StatsInterval) =>
  interval && margin !== null ? {percentage: String(margin), trend: calculateTrend(margin)} : undefined;
