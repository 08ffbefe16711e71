import {useQuery} from '@tanstack/react-query';
import {useSession} from '@/modules/core/session/SessionContext';
import {apiVariantsRepository} from '@/modules/Inventory/repositories/apiVariantsRepository';
import {getStoreAttributesByStore} from '@/modules/Inventory/repositories/useCases';
import type {StoreAttribute} from '@/modules/Inventory/types';

const NONE: StoreAttribute[] = [];

/** What the store's products differ in, each with all options that any of them has. A name leaves those called like it. */
export function useGetAttributesByStore(attributeName?: string) {
  const {store} = useSession();
  const {data, isLoading, isError, isFetched, isFetchedAfterMount, refetch} = useQuery({
    queryKey: ['get-variants-by-store', store.id, attributeName],
    queryFn: () => getStoreAttributesByStore(apiVariantsRepository)({storeId: store.id, attributeName}),
  });

  return {
    attributes: data ?? NONE,
    isLoading,
    isError,
    isEmpty: isFetched && !data?.length,
    isFetchedAfterMount,
    refetch,
  };
}
