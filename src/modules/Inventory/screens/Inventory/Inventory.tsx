/*
 * Puts the inventory tab together from three queries: the products, their categories and the stock
 * summary. The first load shows a skeleton; after that a single list stays mounted and its header,
 * rows and placeholder change with the state of the queries. Search and category come from shared
 * filters that the product query answers to, so this component passes the results on and filters
 * nothing itself. Retrying and pulling down go through the same refetch.
 */
import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {RefreshControl, StyleSheet, View} from 'react-native';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {actionsFirst} from '@/modules/core/design/Layout';
import {ListEnd} from '@/modules/core/design/ListEnd';
import {GenericError} from '@/modules/core/design/states/GenericError';
import {Offline} from '@/modules/core/design/states/Offline';
import {SpokenMatches} from '@/modules/core/design/states/SpokenMatches';
import {useIsStoreTypeRestaurant} from '@/modules/core/stores/useIsStoreTypeRestaurant';
import {CategoryList} from '@/modules/Inventory/components/CategoryList';
import {EmptyInventory} from '@/modules/Inventory/components/EmptyInventory';
import {EmptyProducts} from '@/modules/Inventory/components/EmptyProducts';
import {ProductList} from '@/modules/Inventory/components/ProductList/ProductList';
import {useGetCategories} from '@/modules/Inventory/hooks/useGetCategories';
import {useGetPaginatedProducts} from '@/modules/Inventory/hooks/useGetPaginatedProducts';
import {useGetProductsFilters} from '@/modules/Inventory/hooks/useGetProductsFilters';
import {useNavbarSearch} from '@/modules/Inventory/hooks/useNavbarSearch';
import {useRefetchInventoryOnFocus} from '@/modules/Inventory/hooks/useRefetchInventoryOnFocus';
import {categoryAll} from '@/modules/Inventory/stores/useInventoryStore';
import {Footer} from './Footer';
import {Loading, RestaurantInventoryLoading} from './Loading';
import {ProductsSummary} from './ProductsSummary';
import {useGetProductsSummary} from './useGetProductsSummary';
import {useVariantsWelcome} from './useVariantsWelcome';

/** The Inventory tab: what the store sells. */
export function Inventory() {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.apiError'});
  const {style} = useThemedStyleAdapter(inventoryStyles);
  const {isConnected} = useInternetConnection();
  const {isRestaurant} = useIsStoreTypeRestaurant();
  const {search} = useGetProductsFilters();
  const categories = useGetCategories();
  const summary = useGetProductsSummary();
  const list = useGetPaginatedProducts();
  useNavbarSearch();
  useRefetchInventoryOnFocus();
  const {isWelcomed} = useVariantsWelcome();

  // Without a connection the skeleton might stay for good, so that case falls through to the
  // offline placeholder. The return has to stay below the hooks.
  if (list.isInitialLoading && isConnected) return isRestaurant ? <RestaurantInventoryLoading /> : <Loading />;

  const refetchAll = () => {
    void list.refetch();
    void categories.refetch();
    // The summary query is disabled for restaurants, but calling refetch would run it regardless,
    // hence the condition.
    if (!isRestaurant) void summary.refetch();
  };

  // The order matters. A lost connection is named before the error it may cause, and an error
  // before emptiness, since a failed read doesn't show that the store has no products. What
  // remains is a list emptied by the search or the category.
  const renderPlaceholder = () => {
    if (!isConnected) return <Offline withPadding={false} onPress={refetchAll} />;
    if (list.isError) {
      return (
        <GenericError
          withPadding={false}
          title={t(isRestaurant ? 'title' : 'inventoryTitle')}
          subtitle={t('subtitle')}
          ctaLabel={t('ctaLabel')}
          onPress={refetchAll}
        />
      );
    }
    if (list.isEmptyInventory) return <EmptyInventory />;
    return (
      <EmptyProducts
        search={search}
        isEmptyBySearch={list.isEmptyBySearch}
        isEmptyByCategory={list.isEmptyByCategory}
      />
    );
  };

  const renderHeader = () => (
    <View style={style.header}>
      {!isRestaurant && <ProductsSummary totalCost={summary.totalCost} totalReferences={summary.totalReferences} />}
      {/* One hint is enough for a first visit. */}
      <CategoryList categories={[categoryAll, ...categories.categories]} hasSortingHint={!isWelcomed} />
    </View>
  );
  // Offline, a pending list doesn't count as loading, so the placeholder can say that there is no
  // connection.
  const isPending = list.isPending && isConnected;
  // A search hides the header. Otherwise it stays for a chosen category even with 0 products or
  // after an error, because its category list is the way out; with neither products nor a category
  // the placeholder stands alone.
  const hasHeader = !search && (isPending || list.products.length > 0 || list.hasCategory);

  // The footer is dropped when an error left nothing to show, and stays if products are still
  // listed. SpokenMatches gets no count while the list is pending, so that 0 isn't taken for a
  // result. Pulling to refresh is off during a search.
  return (
    <View style={style.page}>
      {(!list.isError || list.products.length > 0) && <Footer />}
      <SpokenMatches search={search} count={isPending ? undefined : list.products.length} hasMore={list.hasMore} />
      <ProductList
        // What was found stands at the top.
        key={search}
        products={list.products}
        isPending={isPending}
        loadMore={list.loadMoreProducts}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        refreshControl={search ? undefined : <RefreshControl refreshing={false} onRefresh={refetchAll} />}
        ListHeaderComponent={hasHeader ? renderHeader() : null}
        ListEmptyComponent={renderPlaceholder()}
        ListFooterComponent={<ListEnd pages={list} />}
        style={style.list}
        contentContainerStyle={style.content}
      />
    </View>
  );
}

/**
 * The list takes the height that the footer leaves over.
 */
const inventoryStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    page: {flex: 1, ...actionsFirst, backgroundColor: colors.neutrals.gray_100},
    list: {flex: 1},
    content: {paddingHorizontal: spacing.m, paddingTop: spacing.m},
    header: {gap: spacing.m, paddingBottom: spacing.m},
  });
