/*
 * Reads the stock figures of the current store through React Query, with 0 for both until an
 * answer is there.
 */
import {useQuery} from '@tanstack/react-query';
import {useSession} from '@/modules/core/session/SessionContext';
import {useIsStoreTypeRestaurant} from '@/modules/core/stores/useIsStoreTypeRestaurant';
import {apiProductsRepository} from '@/modules/Inventory/repositories/apiProductsRepository';
import {getProductsSummary} from '@/modules/Inventory/repositories/useCases';

/** How many products the store has and what its stock is worth. Restaurants don't count stock. */
export function useGetProductsSummary() {
  const {store} = useSession();
  const {isRestaurant} = useIsStoreTypeRestaurant();
  // The store's id is part of the key, so switching stores never shows the other one's figures.
  // Mounting again doesn't refetch what is cached; newer figures need an explicit refetch or an
  // invalidated query.
  const {data, isError, isLoading, refetch} = useQuery({
    queryKey: ['get-products-summary', store.id],
    queryFn: () => getProductsSummary(apiProductsRepository)({storeId: store.id}),
    enabled: !isRestaurant,
    refetchOnMount: false,
  });

  return {
    totalReferences: data?.totalReferences ?? 0,
    totalCost: data?.totalCost ?? 0,
    isError,
    isLoading,
    refetch,
  };
}
