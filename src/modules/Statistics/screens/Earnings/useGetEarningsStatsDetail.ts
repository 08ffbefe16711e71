/*
 * Asks for the total profit and the profit of each day, and shapes the answer for the earnings
 * screen.
 */
import {useHeaderStat} from '@/modules/Statistics/hooks/useHeaderStat';
import {useStats} from '@/modules/Statistics/hooks/useStats';
import {apiStatisticsRepository} from '@/modules/Statistics/repositories/apiStatisticsRepository';
import {getSalesStats} from '@/modules/Statistics/repositories/useCases';

export function useGetEarningsStatsDetail() {
  const describeHeader = useHeaderStat();
  const query = useStats('earnings-stats-detail', (params) =>
    getSalesStats(apiStatisticsRepository)({...params, dataTypes: 'totalProfit,dailyProfit'}),
  );
  const {totalProfit, totalProfitMargin, interval, dailyProfit = []} = query.data ?? {};
  // Before an answer arrives the total is undefined, not 0, so a pending request doesn't count as
  // empty. At 0 the days are dropped too.
  const isEmpty = totalProfit === 0;

  return {
    query,
    earningsStat: describeHeader({value: totalProfit, margin: totalProfitMargin, interval}),
    dailyProfit: isEmpty ? [] : dailyProfit,
    isEmpty,
  };
}
