/*
 * Loads the open store's product categories, cached per store, and adds flags that tell an empty
 * list from one that is still being fetched or has failed.
 */
import {useQuery} from '@tanstack/react-query';
import {useSession} from '@/modules/core/session/SessionContext';
import {apiCategoriesRepository} from '@/modules/Inventory/repositories/apiCategoriesRepository';
import {getCategories} from '@/modules/Inventory/repositories/useCases';
import type {ProductCategory} from '@/modules/Inventory/types';

/**
 * One shared array, so categories keeps the same identity between renders while there is no data
 * and does not set off effects that depend on it.
 */
const NONE: ProductCategory[] = [];

export function useGetCategories() {
  const {store} = useSession();
  const {data, isError, isFetching, refetch} = useQuery({
    queryKey: ['get-categories', store.id],
    // isLoading below follows isFetching, so it is also true during a refetch while older
    // categories are shown.
    queryFn: () => getCategories(apiCategoriesRepository)(store.id),
  });

  return {
    categories: data ?? NONE,
    isEmpty: !data?.length,
    /** Only then does a category that is missing here not exist. */
    isUpToDate: data !== undefined && !isFetching && !isError,
    isError,
    isLoading: isFetching,
    refetch,
  };
}
