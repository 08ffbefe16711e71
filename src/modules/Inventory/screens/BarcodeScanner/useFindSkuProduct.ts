import {useQueries, useQueryClient} from '@tanstack/react-query';
import {useSession} from '@/modules/core/session/SessionContext';
import {apiProductsRepository} from '@/modules/Inventory/repositories/apiProductsRepository';

/** Looks up the product of each code. */
export function useFindSkuProduct(barcodes: string[]) {
  const storeId = useSession().store.id;
  const queryClient = useQueryClient();

  const searches = useQueries({
    queries: barcodes.map((sku) => ({
      queryKey: ['FIND_PRODUCT_SKU', storeId, sku],
      queryFn: async () => {
        const {result} = await apiProductsRepository.getPaginatedProductsV2({sku, storeId});
        return result?.[0] ?? null;
      },
      enabled: Boolean(storeId && sku),
      retry: false,
    })),
    combine: (searches) => ({
      isFetching: searches.some((search) => search.isFetching),
      /** A code without a product counts as well. */
      isError: searches.some(({data}) => !data),
      products: searches.flatMap(({data}, index) => (data ? {...data, code: barcodes[index] ?? ''} : [])),
    }),
  });

  return {
    ...searches,
    /** For a code that was looked up already, maybe without an answer. */
    searchAgain: (sku: string) => void queryClient.refetchQueries({queryKey: ['FIND_PRODUCT_SKU', storeId, sku]}),
  };
}
