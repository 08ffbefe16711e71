/*
 * Shows the earnings of the chosen range by handing the hook's query, days and header figure to
 * the shared list. Each day becomes an EarningsItem, and a range that counts as empty has its own
 * view, without a button. Only the subtitle of that view depends on the type of store.
 */
import {useTranslation} from 'react-i18next';
import {useIsStoreTypeRestaurant} from '@/modules/core/stores/useIsStoreTypeRestaurant';
import {StatisticsList} from '@/modules/Statistics/components/StatisticsList';
import {StatsDetailHeader} from '@/modules/Statistics/components/StatsDetailHeader';
import {StatsEmpty} from '@/modules/Statistics/components/StatsEmpty';
import {EarningsItem} from './EarningsItem';
import {useGetEarningsStatsDetail} from './useGetEarningsStatsDetail';

/** What the sales of the chosen days earned once the products are paid for, day by day. */
export function StatisticsEarnings() {
  const {t} = useTranslation('translation', {keyPrefix: 'statistics'});
  const {isRestaurant} = useIsStoreTypeRestaurant();
  const {query, earningsStat, dailyProfit, isEmpty} = useGetEarningsStatsDetail();

  // The date serves as the row's key, so a day may occur only once in dailyProfit.
  return (
    <StatisticsList
      query={query}
      data={dailyProfit}
      keyExtractor={({date}) => date}
      renderItem={({item}) => <EarningsItem item={item} />}
      isEmpty={isEmpty}
      header={<StatsDetailHeader data={earningsStat} title={t('earningsDetail.title')} />}
      emptyView={
        <StatsEmpty
          imageSource="core.search"
          title={t('earningsEmpty.title')}
          subtitle={t(isRestaurant ? 'earningsEmpty.description' : 'earningsEmpty.descriptionAllStoreType')}
          withCta={false}
        />
      }
      testID="earnings-detail-list"
    />
  );
}
