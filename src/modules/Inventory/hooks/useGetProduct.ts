import {skipToken, useQuery} from '@tanstack/react-query';
import {useState} from 'react';
import {isGone} from '@/modules/core/http/readStatus';
import {apiProductsRepository} from '@/modules/Inventory/repositories/apiProductsRepository';
import {getProduct} from '@/modules/Inventory/repositories/useCases';
import {useGetCategories} from './useGetCategories';

/** One product with its combinations. */
export function useGetProduct({productId}: {productId?: string}) {
  const [openedAt] = useState(Date.now);
  const {categories, isUpToDate} = useGetCategories();
  const {data, dataUpdatedAt, isPending, isFetching, isError, error, refetch} = useQuery({
    queryKey: ['get-product', productId],
    queryFn: productId ? () => getProduct(apiProductsRepository)({id: productId}) : skipToken,
  });
  const hasLostCategory = isUpToDate && !categories.some(({id}) => id === data?.storeCategoriesId);

  return {
    product: data && hasLostCategory ? {...data, categoryName: undefined, storeCategoriesId: undefined} : data,
    /** Fetched since the screen opened, so its stock knows of the last sales. Later fetches don't change this. */
    isFresh: dataUpdatedAt >= openedAt,
    isLoading: isPending,
    isFetching,
    isError,
    /** Somebody has deleted it since. */
    isGone: isGone(error),
    refetch,
  };
}
