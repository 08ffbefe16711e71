import {useInfiniteQuery, useQueryClient, type InfiniteData} from '@tanstack/react-query';
import {useEffect, useEffectEvent, useState} from 'react';
import {useShallow} from 'zustand/react/shallow';
import {readPages} from '@/modules/core/query/readPages';
import {useSession} from '@/modules/core/session/SessionContext';
import {apiProductsRepository, PRODUCTS_DEFAULT_LIMIT} from '@/modules/Inventory/repositories/apiProductsRepository';
import {getSortPreferences} from '@/modules/Inventory/repositories/sortPreferences';
import {getPaginatedProductsV2} from '@/modules/Inventory/repositories/useCases';
import {categoryAll, useInventoryStore} from '@/modules/Inventory/stores/useInventoryStore';
import type {ProductsPage} from '@/modules/Inventory/types';
import {appState} from '@/platform/appState';
import {createBlockReader} from './createBlockReader';

/** The products of the open store, page by page, as the search and the category narrow them. */
export function useGetPaginatedProducts() {
  const queryClient = useQueryClient();
  const {store} = useSession();
  const {search, activeCategory} = useInventoryStore(
    useShallow(({search, activeCategory}) => ({search, activeCategory})),
  );
  const hasCategory = activeCategory.id !== categoryAll.id;
  const queryKey = ['get-products', store.id, activeCategory.id, search] as const;

  const [readInBlocks] = useState(createBlockReader);

  const getPage = async (request: {page: number; limit: number}) => {
    const {productSortName, productOrder} = await getSortPreferences();
    return getPaginatedProductsV2(apiProductsRepository)({
      storeId: store.id,
      ...request,
      ...(search && {search}),
      ...(hasCategory && {category: activeCategory.name, storeCategoriesId: activeCategory.id}),
      ...(productSortName && productOrder && {sort: productSortName, order: productOrder}),
    });
  };

  /** Whether all that somebody has scrolled through is fetched again, so that the row in view can stay there. */
  const isRefreshingMany = () => {
    const state = queryClient.getQueryState<InfiniteData<ProductsPage>>(queryKey);
    return !state?.fetchMeta?.fetchMore && (state?.data?.pages.length ?? 0) > 1;
  };

  const list = useInfiniteQuery({
    queryKey,
    queryFn: ({pageParam: page}) =>
      isRefreshingMany() ? readInBlocks(page, getPage) : getPage({page, limit: PRODUCTS_DEFAULT_LIMIT}),
    initialPageParam: 1,
    getNextPageParam: findNextPage,
  });
  const {data, isPending, isError, isFetching, isFetchingNextPage} = list;
  const {rows: products, hasMore, hasMoreFailed, tryMoreAgain, loadMore} = readPages(list, ({id}) => id);
  const isEmpty = data !== undefined && products.length === 0;

  /** So that what follows fetches one page, not all that somebody has scrolled through. */
  const keepFirstPage = () =>
    queryClient.setQueryData<InfiniteData<ProductsPage, number>>(
      queryKey,
      (loaded) => loaded && {pages: loaded.pages.slice(0, 1), pageParams: loaded.pageParams.slice(0, 1)},
    );

  const rest = useEffectEvent(() => void keepFirstPage());
  useEffect(() => appState.addListener((activity) => activity !== 'active' && rest()), []);

  return {
    products,
    /** Out of a category that can't be loaded there has to be a way to the others. */
    hasCategory,
    isEmpty,
    isEmptyByCategory: isEmpty && hasCategory,
    isEmptyBySearch: isEmpty && Boolean(search),
    isEmptyInventory: isEmpty && !hasCategory && !search,
    isError,
    isPending,
    isLoading: isFetching && !isFetchingNextPage,
    /** More waits until the pages so far are refreshed. */
    isLoadingMore: isFetching && hasMore,
    /** Not even the categories are in view yet. */
    isInitialLoading: isPending && !search && !hasCategory,
    hasMore,
    hasMoreFailed,
    tryMoreAgain,
    loadMoreProducts: loadMore,
    refetch() {
      keepFirstPage();
      return list.refetch();
    },
  };
}

function findNextPage({result, total = 0, limit = 1, page}: ProductsPage) {
  if (!result?.length || !page) return undefined;
  return page < Math.ceil(total / limit) ? page + 1 : undefined;
}
