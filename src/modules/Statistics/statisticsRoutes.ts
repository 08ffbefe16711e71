import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import {titled, type FeatureRoutes} from '@/modules/core/navigation/routes';

export type StatisticsParamList = {
  Stats: {showNavbar?: boolean; fromLocation?: string} | undefined;
  StatisticsSales: undefined;
  StatisticsEarnings: undefined;
  StatisticsEmployees: undefined;
  StatisticsTips: undefined;
  StatisticsExpenses: undefined;
};

export const statisticsRoutes: FeatureRoutes<StatisticsParamList> = {
  Stats: {
    component: lazyScreen(() => import('./screens/Dashboard/StatisticsPage'), 'StatisticsPage'),
    options: titled('welcome.statistics.title'),
  },
  StatisticsSales: {
    component: lazyScreen(() => import('./screens/Sales/StatisticsSales'), 'StatisticsSales'),
    options: titled('statistics.salesScreenTitle'),
  },
  StatisticsEarnings: {
    component: lazyScreen(() => import('./screens/Earnings/StatisticsEarnings'), 'StatisticsEarnings'),
    options: titled('statistics.earningsScreenTitle'),
  },
  StatisticsEmployees: {
    component: lazyScreen(() => import('./screens/Employees/StatisticsEmployees'), 'StatisticsEmployees'),
    options: titled('statistics.employeesScreenTitle'),
  },
  StatisticsTips: {
    component: lazyScreen(() => import('./screens/Tips/StatisticsTips'), 'StatisticsTips'),
    options: titled('statistics.tipsScreenTitle'),
  },
  StatisticsExpenses: {
    component: lazyScreen(() => import('./screens/Expenses/StatisticsExpenses'), 'StatisticsExpenses'),
    options: titled('statistics.expensesScreenTitle'),
  },
};
