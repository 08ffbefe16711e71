import {useSDUIHome} from '@/modules/HomeV2/SDUIHomeContext';

/**
 * Only the very first answer is worth waiting for. A layout that was held stays in view while a newer one is on its
 * way, and the built-in one as soon as the home service has failed once.
 */
export function useIsHomeLoading() {
  const {isRefetching, isPaused, dataUpdatedAt, failureCount, errorUpdateCount} = useSDUIHome().SDUIHomeResponse;
  const hasFailed = failureCount + errorUpdateCount > 0;

  return {isHomeLoading: dataUpdatedAt === 0 && isRefetching && !isPaused && !hasFailed};
}
