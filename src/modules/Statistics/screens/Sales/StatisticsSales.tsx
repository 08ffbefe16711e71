/*
 * Shows the products sold in the chosen range by handing the hook's query, rows and header figure
 * to the shared list. A range that counts as empty gets a view whose subtitle and button text
 * depend on the type of store.
 */
import {useTranslation} from 'react-i18next';
import {useIsStoreTypeRestaurant} from '@/modules/core/stores/useIsStoreTypeRestaurant';
import {StatisticsList} from '@/modules/Statistics/components/StatisticsList';
import {StatsDetailHeader} from '@/modules/Statistics/components/StatsDetailHeader';
import {StatsEmpty} from '@/modules/Statistics/components/StatsEmpty';
import {ProductItem} from './ProductItem';
import {useGetSalesStatsDetail} from './useGetSalesStatsDetail';

/** What was sold in the chosen days, product by product. */
export function StatisticsSales() {
  const {t} = useTranslation('translation', {keyPrefix: 'statistics'});
  const {isRestaurant} = useIsStoreTypeRestaurant();
  const {query, salesStat, soldProducts, isEmpty} = useGetSalesStatsDetail();

  // The product's id is the row's key and must be unique. The heading for the rows is blank until
  // there are products, so it never stands above nothing, for instance while the first answer is
  // pending.
  return (
    <StatisticsList
      query={query}
      data={soldProducts}
      keyExtractor={({productId}) => productId}
      renderItem={({item}) => <ProductItem item={item} />}
      isEmpty={isEmpty}
      header={<StatsDetailHeader data={salesStat} title={soldProducts.length > 0 ? t('salesDetail.title') : ''} />}
      emptyView={
        <StatsEmpty
          title={t('salesEmpty.title')}
          subtitle={t(isRestaurant ? 'salesEmpty.restaurantDescription' : 'salesEmpty.businessDescription')}
          ctaTitle={t(isRestaurant ? 'salesEmpty.restaurantAction' : 'salesEmpty.businessAction')}
        />
      }
      testID="sales-detail-list"
    />
  );
}
