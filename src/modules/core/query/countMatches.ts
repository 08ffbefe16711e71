import type {UseQueryResult} from '@tanstack/react-query';
import {isOfLastRun} from './queryClient';

export type ListQuery = Pick<UseQueryResult, 'dataUpdatedAt' | 'isError' | 'isFetching' | 'isPaused' | 'refetch'>;

/** How many rows a search finds in a list that loads in one piece; nothing while there may be more than these. */
export function countMatches(query: ListQuery, found: number) {
  // Of a long list the device keeps only a part. What isn't found at all another phone may just have made.
  const mayBeMore = found > 0 ? isOfLastRun({state: query}) : query.isFetching || query.isError || query.isPaused;
  return mayBeMore ? undefined : found;
}
