import {useQuery} from '@tanstack/react-query';
import type {StatsQueryParams} from '@/modules/Statistics/repositories/apiStatisticsRepository';
import {useStatisticsQueryParams} from './useStatisticsQueryParams';

/** What a detail screen shows of the chosen days, under its own family. */
export function useStatsDetail<Answer>(family: string, getStats: (params: StatsQueryParams) => Promise<Answer>) {
  const {params, isEnabled} = useStatisticsQueryParams();
  return useQuery({
    queryKey: [family, params],
    queryFn: () => getStats(params),
    enabled: isEnabled,
    // Thousands of products in each range would soon be more than a phone keeps.
    meta: {persist: false},
  });
}
