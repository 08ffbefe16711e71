import {useQuery} from '@tanstack/react-query';
import {useSession} from '@/modules/core/session/SessionContext';
import {apiVariantsRepository} from '@/modules/Inventory/repositories/apiVariantsRepository';
import {getStoreAttributesByStore} from '@/modules/Inventory/repositories/useCases';
import type {StoreAttribute} from '@/modules/Inventory/types';

const NONE: StoreAttribute[] = [];

/** What the store's products differ in, each with all options that any of them has. */
export function useGetAttributesByStore() {
  const {store} = useSession();
  const {data, isFetchedAfterMount} = useQuery({
    queryKey: ['get-variants-by-store', store.id],
    queryFn: () => getStoreAttributesByStore(apiVariantsRepository)({storeId: store.id}),
  });

  return {attributes: data ?? NONE, isFetchedAfterMount};
}
