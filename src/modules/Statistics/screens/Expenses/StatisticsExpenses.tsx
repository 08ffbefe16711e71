/*
 * Shows the expenses of the chosen range by handing the hook's query, categories and header figure
 * to the shared list. A range that counts as empty gets a view whose subtitle depends on the type
 * of store and whose button leads to the balance screen.
 */
import {useNavigation} from '@react-navigation/native';
import {useTranslation} from 'react-i18next';
import {useIsStoreTypeRestaurant} from '@/modules/core/stores/useIsStoreTypeRestaurant';
import {StatisticsList} from '@/modules/Statistics/components/StatisticsList';
import {StatsDetailHeader} from '@/modules/Statistics/components/StatsDetailHeader';
import {StatsEmpty} from '@/modules/Statistics/components/StatsEmpty';
import {ExpenseItem} from './ExpenseItem';
import {useGetExpensesStatsDetail} from './useGetExpensesStatsDetail';

/** What was spent in the chosen days, category by category. */
export function StatisticsExpenses() {
  const {t} = useTranslation('translation', {keyPrefix: 'statistics'});
  const navigation = useNavigation();
  const {isRestaurant} = useIsStoreTypeRestaurant();
  const {query, expensesStat, expensesDetail, isEmpty} = useGetExpensesStatsDetail();

  // The category's id is the row's key, so each category may occur only once. With pop, navigating
  // returns to a 'Balance' screen already in the stack instead of putting another on top.
  return (
    <StatisticsList
      query={query}
      data={expensesDetail}
      keyExtractor={({spendCategory}) => spendCategory}
      renderItem={({item}) => <ExpenseItem item={item} />}
      isEmpty={isEmpty}
      header={<StatsDetailHeader data={expensesStat} title={t('expensesDetail.title')} />}
      emptyView={
        <StatsEmpty
          imageSource="core.walletMoney"
          title={t('expensesEmpty.title')}
          subtitle={t(isRestaurant ? 'expensesEmpty.restaurantDescription' : 'expensesEmpty.businessDescription')}
          ctaTitle={t('expensesEmpty.action')}
          ctaAction={() => navigation.navigate('Balance', undefined, {pop: true})}
        />
      }
      testID="expenses-detail-list"
    />
  );
}
