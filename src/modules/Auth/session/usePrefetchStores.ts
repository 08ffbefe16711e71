import {useQueryClient} from '@tanstack/react-query';
import {apiStoresRepository} from '@/modules/core/stores/apiStoresRepository';
import {getStores} from '@/modules/core/stores/useCases';

/** Fetches the user's stores and leaves them in the cache for the store screens. */
export function usePrefetchStores() {
  const queryClient = useQueryClient();

  return (userId: string) =>
    queryClient.fetchQuery({
      queryKey: ['get-stores', userId],
      queryFn: () => getStores(apiStoresRepository)({userId}),
      // Nobody should wait on the launch screen for a second try, which the user can ask for.
      retry: false,
    });
}
