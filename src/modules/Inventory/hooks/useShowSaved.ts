import {useQueryClient, type InfiniteData} from '@tanstack/react-query';
import type {Product, ProductsPage} from '@/modules/Inventory/types';

/** Puts a changed product into the list that shows it, which may take long to fetch all its pages again. */
export function useShowSaved() {
  const queryClient = useQueryClient();

  return (saved: Product) => {
    const replace = (product: Product) => (product.id === saved.id ? saved : product);
    queryClient.setQueriesData<InfiniteData<ProductsPage, number>>(
      {queryKey: ['get-products']},
      // The lists of single categories have no pages.
      (list) =>
        list?.pages && {...list, pages: list.pages.map((page) => ({...page, result: page.result?.map(replace)}))},
    );
  };
}
