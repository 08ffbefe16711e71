/*
 * Shows the tips of the chosen range and how the selected kind is divided among the employees. Two
 * sources work together: the tips query supplies the kinds with their amounts, and the selected
 * amount goes into a second hook that returns the employees' shares. Selecting a card in the
 * header changes the id in state, and with it the amount to divide.
 */
import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StatisticsDetailSkeleton} from '@/modules/Statistics/components/StatisticsDetailSkeleton';
import {StatisticsList} from '@/modules/Statistics/components/StatisticsList';
import {StatsEmpty} from '@/modules/Statistics/components/StatsEmpty';
import {StatsError} from '@/modules/Statistics/components/StatsError';
import {TipsEnum} from '@/modules/Statistics/types';
import {TipCard} from './TipCard';
import {TipsDetailHeader} from './TipsDetailHeader';
import {useGetTipsStatsDetail} from './useGetTipsStatsDetail';
import {useTipsByEmployee} from './useTipsByEmployee';

/** The tips of the chosen days, by how they were given, and what each employee is to receive. */
export function StatisticsTips() {
  const {t} = useTranslation('translation', {keyPrefix: 'statistics'});
  const navigation = useNavigation();
  // Holds the id rather than the tip itself, so the amount is looked up afresh whenever new tips
  // arrive.
  const [selectedId, setSelectedId] = useState<string>(TipsEnum.AllTips);
  const {query, tips, isEmpty} = useGetTipsStatsDetail();
  const selectedTip = tips.find(({id}) => id === selectedId);
  // An id that isn't among the tips falls back to the first of them, and an empty list to 0.
  const {employees, ...employeesQuery} = useTipsByEmployee((selectedTip ?? tips[0])?.amount ?? 0);

  // Loading and failure come first, or a list that is merely pending would be reported as having
  // no employees.
  const renderNoEmployees = () => {
    if (employeesQuery.isLoading) return <StatisticsDetailSkeleton />;
    if (employeesQuery.isError) return <StatsError onPress={employeesQuery.refetch} />;
    return (
      <StatsEmpty
        imageSource="core.search"
        title={t('tipsEmployeesEmpty.title')}
        subtitle={t('tipsEmployeesEmpty.description')}
        ctaTitle={t('tipsEmployeesEmpty.ctaLabel')}
        ctaAction={() => navigation.navigate('employees', undefined, {pop: true})}
      />
    );
  };

  // Employees come from a separate request and may be there before the tips; they are held back
  // until the tips have arrived, so no rows appear with shares of 0. An employee without an id is
  // keyed by phone.
  return (
    <StatisticsList
      query={query}
      data={query.isSuccess && !isEmpty ? employees : []}
      keyExtractor={({id, phone}) => id ?? phone}
      renderItem={({item}) => <TipCard item={item} testID={`tip-card-${item.id}`} />}
      isEmpty={isEmpty}
      header={<TipsDetailHeader tips={tips} selectedTip={selectedTip} onTipSelect={({id}) => setSelectedId(id)} />}
      emptyView={
        <StatsEmpty
          imageSource="core.money"
          title={t('tipsEmpty.title')}
          subtitle={t('tipsEmpty.description')}
          ctaTitle={t('tipsEmpty.ctaLabel')}
          ctaAction={() => navigation.navigate('Tables', undefined, {pop: true})}
        />
      }
      noRowsView={renderNoEmployees()}
      testID="tips-detail-list"
    />
  );
}
