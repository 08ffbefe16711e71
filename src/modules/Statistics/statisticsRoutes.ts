import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';
import type {RouteRecord} from '@/modules/core/navigation/RouteRecord';

export type StatisticsParamList = {
  Stats: undefined;
  StatisticsSales: undefined;
  StatisticsEarnings: undefined;
  StatisticsEmployees: undefined;
  StatisticsTips: undefined;
  StatisticsExpenses: undefined;
};

export const statisticsRoutes: RouteRecord<keyof StatisticsParamList>[] = [
  {name: 'Stats', component: placeholderScreen('Stats'), options: titled('welcome.statistics.title')},
  {
    name: 'StatisticsSales',
    component: placeholderScreen('StatisticsSales'),
    options: titled('statistics.salesScreenTitle'),
  },
  {
    name: 'StatisticsEarnings',
    component: placeholderScreen('StatisticsEarnings'),
    options: titled('statistics.earningsScreenTitle'),
  },
  {
    name: 'StatisticsEmployees',
    component: placeholderScreen('StatisticsEmployees'),
    options: titled('statistics.employeesScreenTitle'),
  },
  {
    name: 'StatisticsTips',
    component: placeholderScreen('StatisticsTips'),
    options: titled('statistics.tipsScreenTitle'),
  },
  {
    name: 'StatisticsExpenses',
    component: placeholderScreen('StatisticsExpenses'),
    options: titled('statistics.expensesScreenTitle'),
  },
];

function titled(title: string) {
  return {globalHeaderProps: {isSimpleHeader: true, title}};
}
