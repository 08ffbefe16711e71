import {useQuery, type QueryMeta} from '@tanstack/react-query';
import type {QueryFamily} from '@/modules/core/query/QueryFamily';
import type {StatsQueryParams} from '@/modules/Statistics/repositories/apiStatisticsRepository';
import {useStatisticsQueryParams} from './useStatisticsQueryParams';

interface StatsOptions {
  /** False for what this store doesn't have. */
  isWanted?: boolean;
  meta?: QueryMeta;
}

/** Statistics of the chosen days, under a family of their own. */
export function useStats<Answer>(
  family: QueryFamily,
  getStats: (params: StatsQueryParams) => Promise<Answer>,
  {isWanted = true, meta}: StatsOptions = {},
) {
  const {params, isEnabled} = useStatisticsQueryParams();
  return useQuery({
    queryKey: [family, params],
    queryFn: () => getStats(params),
    enabled: isEnabled && isWanted,
    // Other phones go on selling while this one is put away.
    refetchOnWindowFocus: true,
    meta,
  });
}
