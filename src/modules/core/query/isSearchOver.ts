import type {UseQueryResult} from '@tanstack/react-query';
import {isOfLastRun} from './queryClient';

export type ListQuery = Pick<UseQueryResult, 'dataUpdatedAt' | 'isError' | 'isFetching' | 'isPaused' | 'refetch'>;

/** Whether these are all the matches of a search in a list that loads in one piece. */
export function isSearchOver(query: ListQuery, matches: number) {
  // Of a long list the device keeps only a part.
  if (matches > 0) return !isOfLastRun({state: query});
  // Another phone may just have made what is missing.
  return !query.isFetching && !query.isError && !query.isPaused;
}
