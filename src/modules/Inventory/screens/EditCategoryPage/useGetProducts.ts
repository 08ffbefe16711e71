import {skipToken, useQuery} from '@tanstack/react-query';
import {useSession} from '@/modules/core/session/SessionContext';
import {holdsText} from '@/modules/core/utils/holdsText';
import {apiProductsRepository} from '@/modules/Inventory/repositories/apiProductsRepository';
import {getPaginatedProductsV2} from '@/modules/Inventory/repositories/useCases';
import type {Product, ProductCategory} from '@/modules/Inventory/types';

const NONE: Product[] = [];

/** The products of a category whose name, description or code holds the searched text. */
export function useGetProducts({category, search}: {category?: ProductCategory; search: string}) {
  const {store} = useSession();
  const {data, isPending, isError, refetch} = useQuery({
    queryKey: ['get-products', store.id, category?.id],
    queryFn: category
      ? async () => {
          const request = {storeId: store.id, category: category.name, storeCategoriesId: category.id};
          return (await getPaginatedProductsV2(apiProductsRepository)(request)).result ?? NONE;
        }
      : skipToken,
  });

  const products = (data ?? NONE).filter(({name, description, sku}) =>
    [name, description, sku].some((text) => text && holdsText(text, search)),
  );

  return {products, isPending, isError: isError && !data, refetch};
}
