/*
 * Turns the answers of the statistics requests into dashboard cards: an id, a title, a value and,
 * where something was compared, a trend with a text about it. Sales and expenses pass their margin
 * through one shared helper, each with its own trend function, while employees and tips get cards
 * without a comparison. Translator and comparison text are handed in, so nothing here calls a
 * hook.
 */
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

/**
 * Makes two cards of one answer. The empty text is spread after describeChange and so replaces its
 * comparativeDescription, while statTrend stays. Earnings take theirs only if the margin is 0 as
 * well: with an interval, a profit of 0 and a margin of -100 keep the comparison.
 */
export function createSalesStat(
  {totalSales = 0, totalSalesMargin = 0, totalProfit = 0, totalProfitMargin = 0, interval}: SalesStats,
  {t, describeComparison}: CardTexts,
): Card[] {
  const comparison = {interval, describeComparison, calculateTrend: calculateSalesTrend};
  return [
    {
      id: StatsEnum.Sales,
      title: t('salesStats.totalSalesTitle'),
      value: totalSales,
      ...describeChange(totalSalesMargin, comparison),
      ...(totalSales === 0 && {comparativeDescription: t('statsDashboard.salesEmpty')}),
    },
    {
      id: StatsEnum.Earnings,
      title: t('statsDashboard.earningsTitle'),
      value: totalProfit,
      ...describeChange(totalProfitMargin, comparison),
      ...(totalProfit === 0 && totalProfitMargin === 0 && {comparativeDescription: t('statsDashboard.earningsEmpty')}),
    },
  ];
}

export const createExpensesStat = (
  {totalExpenses = 0, totalExpensesMargin = 0, interval}: ExpensesStats,
  {t, describeComparison}: CardTexts,
): Card => ({
  id: StatsEnum.Expenses,
  title: t('expensesStats.totalExpensesTitle'),
  value: totalExpenses,
  ...describeChange(totalExpensesMargin, {interval, describeComparison, calculateTrend: calculateExpenseTrend}),
  ...(totalExpenses === 0 && {comparativeDescription: t('statsDashboard.expensesEmpty')}),
});

export const createEmployeesStat = ({averageSales}: EmployeesStats, {t}: CardTexts): Card => ({
  id: StatsEnum.Employees,
  title: t('statsDashboard.employeeSalesAverage'),
  value: averageSales,
});

/**
 * Reads the AllTips entry and doesn't add up the list; a list without that entry gives 0.
 */
export const createTipsStat = (tips: TipsStat[], {t}: CardTexts): Card => ({
  id: StatsEnum.Tips,
  title: t('tipCategories.allTips'),
  value: tips.find(({id}) => id === TipsEnum.AllTips)?.amount ?? 0,
});

interface Comparison extends Pick<CardTexts, 'describeComparison'> {
  interval?: StatsInterval;
  calculateTrend: typeof calculateSalesTrend;
}

/** Without an interval nothing was compared; without a margin there was nothing to compare with. */
function describeChange(margin: number | null, {interval, describeComparison, calculateTrend}: Comparison) {
  // Only null stops here; a margin of 0 goes on as '0'. Spreading undefined adds no keys to the
  // card.
  if (!interval || margin === null) return undefined;
  return {
    statTrend: {percentage: String(margin), trend: calculateTrend(margin)},
    comparativeDescription: describeComparison(interval),
  };
}
