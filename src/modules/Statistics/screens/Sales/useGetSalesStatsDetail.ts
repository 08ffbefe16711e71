/*
 * Asks for the sales totals and the products sold, and shapes them for the sales screen.
 */
import {useHeaderStat} from '@/modules/Statistics/hooks/useHeaderStat';
import {useStats} from '@/modules/Statistics/hooks/useStats';
import {apiStatisticsRepository} from '@/modules/Statistics/repositories/apiStatisticsRepository';
import {getSalesStats} from '@/modules/Statistics/repositories/useCases';

export function useGetSalesStatsDetail() {
  const describeHeader = useHeaderStat();
  const query = useStats(
    'sales-stats-detail',
    (params) => getSalesStats(apiStatisticsRepository)({...params, dataTypes: 'totalSales,totalProfit,soldProducts'}),
    // Thousands of products in each range would soon be more than a phone keeps.
    {meta: {persist: false}},
  );
  // Without an answer the total is undefined, so isEmpty stays false and the product list is
  // empty; only a total of exactly 0 makes the range empty.
  const {totalSales, totalSalesMargin, interval, soldProducts = []} = query.data ?? {};

  return {
    query,
    salesStat: describeHeader({value: totalSales, margin: totalSalesMargin, interval}),
    soldProducts,
    isEmpty: totalSales === 0,
  };
}
