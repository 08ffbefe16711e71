/*
 * Feeds the dashboard's combined requests into the card makers and keys the cards by id. Without
 * any answers there are no cards and isEmpty is true, so read it together with the loading and
 * error flags.
 */
import {useStatsQueriesCombined} from './useStatsQueriesCombined';
import {useStatsTransform} from './useStatsTransform';

/** The dashboard's cards by what they are about. */
export function useGetStats() {
  const {data, ...state} = useStatsQueriesCombined();
  const stats = useStatsTransform({
    salesStatsData: data.salesStats,
    expensesStatsData: data.expensesStats,
    employeesStatsData: data.employeesStats,
    tipsStatsData: data.tipsStats,
  });

  return {
    ...state,
    statsMap: Object.fromEntries(stats.map((stat) => [stat.id, stat])),
    isEmpty: stats.every(({value}) => !value),
  };
}
