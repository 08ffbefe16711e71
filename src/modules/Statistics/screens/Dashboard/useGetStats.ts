import {useTranslation} from 'react-i18next';
import {useComparativeDescription} from '@/modules/Statistics/hooks/useComparativeDescription';
import {createEmployeesStat, createExpensesStat, createSalesStat, createTipsStat} from './createStats';
import {useStatsQueriesCombined} from './useStatsQueriesCombined';

/** The dashboard's cards by what they are about. */
export function useGetStats() {
  const {t} = useTranslation('translation', {keyPrefix: 'statistics'});
  const describeComparison = useComparativeDescription();
  const {data, isOffline, isLoading, isError, refetch} = useStatsQueriesCombined();
  const {salesStats, expensesStats, employeesStats, tipsStats} = data;
  const texts = {t, describeComparison};

  const stats = [
    ...(salesStats ? createSalesStat(salesStats, texts) : []),
    ...(expensesStats ? [createExpensesStat(expensesStats, texts)] : []),
    ...(employeesStats ? [createEmployeesStat(employeesStats, texts)] : []),
    ...(tipsStats ? [createTipsStat(tipsStats, texts)] : []),
  ];

  return {
    statsMap: Object.fromEntries(stats.map((stat) => [stat.id, stat])),
    isEmpty: stats.every(({value}) => !value),
    isOffline,
    isLoading,
    isError,
    refetch,
  };
}
