import {useSDUIHome} from '@/modules/HomeV2/SDUIHomeContext';

/** A layout that was held stays in view while a newer one is on its way; only the built-in one gives way at first. */
export function useIsHomeLoading() {
  const {isRefetching, isPaused, failureCount, dataUpdatedAt} = useSDUIHome().SDUIHomeResponse;

  return {isHomeLoading: dataUpdatedAt === 0 && isRefetching && !isPaused && failureCount === 0};
}
