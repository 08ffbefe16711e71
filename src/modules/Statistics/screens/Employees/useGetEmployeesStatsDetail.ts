/*
 * Asks for the average sales and the sales of each employee. The header figure is built right here
 * from a title and a value, since no margin is read for it.
 */
import {useTranslation} from 'react-i18next';
import {useStats} from '@/modules/Statistics/hooks/useStats';
import {apiStatisticsRepository} from '@/modules/Statistics/repositories/apiStatisticsRepository';
import {getEmployeesStats} from '@/modules/Statistics/repositories/useCases';

export function useGetEmployeesStatsDetail() {
  const {t} = useTranslation('translation', {keyPrefix: 'statistics.employeesStats'});
  const query = useStats('employees-stats-detail', (params) =>
    getEmployeesStats(apiStatisticsRepository)({...params, dataTypes: 'averageSales,salesDetail'}),
  );
  const {averageSales, salesDetail = []} = query.data ?? {};
  // Only an average of exactly 0 is empty; without an answer it is undefined.
  const isEmpty = averageSales === 0;

  return {
    query,
    employeesStat: {title: t('totalSalesAverage'), value: averageSales},
    employees: isEmpty ? [] : salesDetail,
    isEmpty,
  };
}
