/*
 * Shows the sales of each employee by handing the hook's query, rows and average to the shared
 * list. A range that counts as empty gets a view whose button leads to the employees screen.
 */
import {useNavigation} from '@react-navigation/native';
import {useTranslation} from 'react-i18next';
import {StatisticsList} from '@/modules/Statistics/components/StatisticsList';
import {StatsDetailHeader} from '@/modules/Statistics/components/StatsDetailHeader';
import {StatsEmpty} from '@/modules/Statistics/components/StatsEmpty';
import {EmployeeItem} from './EmployeeItem';
import {useGetEmployeesStatsDetail} from './useGetEmployeesStatsDetail';

/** What each employee sold in the chosen days. */
export function StatisticsEmployees() {
  const {t} = useTranslation('translation', {keyPrefix: 'statistics'});
  const navigation = useNavigation();
  const {query, employeesStat, employees, isEmpty} = useGetEmployeesStatsDetail();

  // The employee's id is both the row's key and part of its test id, so it has to be unique in the
  // list. With pop, navigating returns to an 'employees' screen already in the stack instead of
  // putting another on top.
  return (
    <StatisticsList
      query={query}
      data={employees}
      keyExtractor={({id}) => id}
      renderItem={({item}) => <EmployeeItem item={item} testID={`employee-item-${item.id}`} />}
      isEmpty={isEmpty}
      header={<StatsDetailHeader data={employeesStat} title={t('employeesTable.title')} />}
      emptyView={
        <StatsEmpty
          imageSource="core.search"
          title={t('employeesEmpty.title')}
          subtitle={t('employeesEmpty.description')}
          ctaTitle={t('employeesEmpty.action')}
          ctaAction={() => navigation.navigate('employees', undefined, {pop: true})}
        />
      }
      testID="employees-detail-list"
    />
  );
}
