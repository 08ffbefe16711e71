import type {UseInfiniteQueryResult, UseQueryResult} from '@tanstack/react-query';
import {isRefused} from '@/modules/core/http/readStatus';

/** What was loaded once stays in view while a refresh fails, unless it was refused. */
export const getLoadState = ({
  isLoading,
  isLoadingError,
  error,
  isPending,
  isPaused,
}: UseQueryResult | UseInfiniteQueryResult) => ({
  isLoading,
  // Without a connection a browser doesn't even try.
  isError: isLoadingError || isRefused(error) || (isPending && isPaused),
});
