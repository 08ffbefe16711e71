import type {UseQueryResult} from '@tanstack/react-query';
import {isRefused} from '@/modules/core/http/readStatus';

/** For queries of one record: what the back end no longer has or gives isn't worth asking for again. */
export const retryUnlessRefused = (failures: number, error: Error) => failures < 3 && !isRefused(error);

/** What was loaded once stays in view while a refresh fails, unless it was refused. */
export const getLoadState = ({isLoading, isLoadingError, error, isPending, isPaused}: UseQueryResult) => ({
  isLoading,
  // Without a connection a browser doesn't even try.
  isError: isLoadingError || isRefused(error) || (isPending && isPaused),
});
