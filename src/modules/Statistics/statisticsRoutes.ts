import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';
import {titled, type FeatureRoutes} from '@/modules/core/navigation/routes';

export type StatisticsParamList = {
  Stats: undefined;
  StatisticsSales: undefined;
  StatisticsEarnings: undefined;
  StatisticsEmployees: undefined;
  StatisticsTips: undefined;
  StatisticsExpenses: undefined;
};

export const statisticsRoutes: FeatureRoutes<StatisticsParamList> = {
  Stats: {component: placeholderScreen('Stats'), options: titled('welcome.statistics.title')},
  StatisticsSales: {component: placeholderScreen('StatisticsSales'), options: titled('statistics.salesScreenTitle')},
  StatisticsEarnings: {
    component: placeholderScreen('StatisticsEarnings'),
    options: titled('statistics.earningsScreenTitle'),
  },
  StatisticsEmployees: {
    component: placeholderScreen('StatisticsEmployees'),
    options: titled('statistics.employeesScreenTitle'),
  },
  StatisticsTips: {component: placeholderScreen('StatisticsTips'), options: titled('statistics.tipsScreenTitle')},
  StatisticsExpenses: {
    component: placeholderScreen('StatisticsExpenses'),
    options: titled('statistics.expensesScreenTitle'),
  },
};
