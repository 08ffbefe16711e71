import {StatisticsDateFilter} from '@/modules/Statistics/components/StatisticsDateFilter';
import {StatsDashboard} from './StatsDashboard';

/** The totals of the chosen days, each the way to its detail. */
export const StatisticsPage = () => (
  <StatisticsDateFilter>
    <StatsDashboard />
  </StatisticsDateFilter>
);
