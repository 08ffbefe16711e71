import {useHeaderStat} from '@/modules/Statistics/hooks/useHeaderStat';
import {useStatsDetail} from '@/modules/Statistics/hooks/useStatsDetail';
import {apiStatisticsRepository} from '@/modules/Statistics/repositories/apiStatisticsRepository';
import {getSalesStats} from '@/modules/Statistics/repositories/useCases';

export function useGetSalesStatsDetail() {
  const describeHeader = useHeaderStat();
  const query = useStatsDetail('sales-stats-detail', (params) =>
    getSalesStats(apiStatisticsRepository)({...params, dataTypes: 'totalSales,totalProfit,soldProducts'}),
  );
  const {totalSales, totalSalesMargin, interval, soldProducts = []} = query.data ?? {};

  return {
    query,
    salesStat: describeHeader({value: totalSales, margin: totalSalesMargin, interval}),
    soldProducts,
    isEmpty: totalSales === 0,
  };
}
