import {PrimaryButton, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useEffect, useEffectEvent} from 'react';
import {useTranslation} from 'react-i18next';
import {RefreshControl, StyleSheet, View} from 'react-native';
import {useProductCalculations} from '@/modules/Cart/useProductCalculations';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {KeyboardAwareScrollViewLegacy} from '@/modules/core/design/keyboard/KeyboardAwareScrollViewLegacy';
import {ListEnd} from '@/modules/core/design/ListEnd';
import {SpokenMatches} from '@/modules/core/design/states/SpokenMatches';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useLeaveGuard} from '@/modules/core/navigation/useLeaveGuard';
import {useIsStoreTypeRestaurant} from '@/modules/core/stores/useIsStoreTypeRestaurant';
import {CategoryList} from '@/modules/Inventory/components/CategoryList';
import {LoadingSearchProducts} from '@/modules/Inventory/components/ProductList/LoadingSearchProducts';
import {CARD_HEIGHTS} from '@/modules/Inventory/components/ProductList/ProductCard';
import {ProductRows} from '@/modules/Inventory/components/ProductList/ProductRows';
import {useGetCategories} from '@/modules/Inventory/hooks/useGetCategories';
import {useGetPaginatedProducts} from '@/modules/Inventory/hooks/useGetPaginatedProducts';
import {useGetProductsFilters} from '@/modules/Inventory/hooks/useGetProductsFilters';
import {useNewProduct} from '@/modules/Inventory/hooks/useNewProduct';
import {categoryAll} from '@/modules/Inventory/stores/useInventoryStore';
import type {Product} from '@/modules/Inventory/types';
import {FeatureOnboardingTooltipV2} from '@/modules/Onboarding/components/FeatureOnboardingTooltipV2';
import {useFeatureOnboarding} from '@/modules/Onboarding/hooks/useFeatureOnboarding';
import {TaskType} from '@/modules/Onboarding/types';
import {NoProducts} from './NoProducts';
import {ProductItem} from './ProductItem';
import {SelectionFooter} from './SelectionFooter';
import {useFollowPrices} from './useFollowPrices';
import {useNavbar} from './useNavbar';
import {useScannedProducts} from './useScannedProducts';

/** Where products are chosen for a sale or, at what they cost, for an expense. */
export function SelectProduct({navigation, route}: ScreenProps<'SelectProduct'>) {
  const {isSale = false, saleStatus, isEdit} = route.params ?? {};
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {isConnected} = useInternetConnection();
  const {isRestaurant} = useIsStoreTypeRestaurant();
  const {isTaskCompleted} = useFeatureOnboarding();
  const {search} = useGetProductsFilters();
  const {categories, refetch: refetchCategories} = useGetCategories();
  const {lineCount} = useProductCalculations();
  const list = useGetPaginatedProducts();
  const createProduct = useNewProduct();
  // A form that led here keeps what is chosen.
  const isNewSale = saleStatus !== undefined;
  const {closeSearch} = useNavbar({isNewSale});
  useLeaveGuard({hasUnsavedChanges: isNewSale && lineCount > 0, isSaving: false});
  useScannedProducts({navigation, route});
  useFollowPrices(list.products);
  useEffect(loadNextScreens, []);

  // With lines there is something to confirm, though the products themselves may have been deleted.
  const hasNothingToSell = isSale && lineCount === 0 && list.isEmptyInventory && !list.isLoading && !list.isError;
  const offerFreeSale = useEffectEvent(() => navigation.replace('EmptyProducts', {saleStatus}));
  useEffect(() => {
    if (hasNothingToSell) offerFreeSale();
  }, [hasNothingToSell]);

  const isPending = list.isPending && isConnected;
  const hasRows = isPending || list.products.length > 0;
  const hasHeader = hasRows || list.hasCategory || (list.isEmpty && !list.isEmptyBySearch);

  const renderCard = (item: Product, index: number) => {
    const card = <ProductItem item={item} isSale={isSale} hasStock={!isRestaurant} />;
    if (index > 0) return card;
    return (
      <FeatureOnboardingTooltipV2
        text={t('selectTheProductTooltip')}
        placement="bottom"
        shouldShow={!isTaskCompleted(TaskType.CREATE_SALE)}
      >
        {card}
      </FeatureOnboardingTooltipV2>
    );
  };

  return (
    <KeyboardAwareScrollViewLegacy style={style.page}>
      <SpokenMatches search={search} count={isPending ? undefined : list.products.length} hasMore={list.hasMore} />
      <ProductRows
        // What was found stands at the top.
        key={search}
        products={list.products}
        loadMore={list.loadMoreProducts}
        cardHeight={CARD_HEIGHTS.inventory}
        renderCard={renderCard}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        refreshControl={
          <RefreshControl
            refreshing={false}
            onRefresh={() => {
              void list.refetch();
              void refetchCategories();
            }}
          />
        }
        ListHeaderComponent={
          hasHeader ? (
            <View style={style.header}>
              <PrimaryButton
                colorScheme="SECONDARY"
                icon="AddCircleIcon"
                text={t('addProduct')}
                onPress={createProduct}
              />
              <CategoryList categories={[categoryAll, ...categories]} />
            </View>
          ) : null
        }
        ListEmptyComponent={
          isPending ? (
            <LoadingSearchProducts count={6} testID="select-product-loading" />
          ) : (
            <NoProducts list={list} search={search} onCreateProduct={createProduct} onCloseSearch={closeSearch} />
          )
        }
        ListFooterComponent={<ListEnd pages={list} />}
        style={style.list}
        contentContainerStyle={style.content}
      />
      {(hasRows || (lineCount > 0 && !list.isEmptyBySearch)) && (
        <SelectionFooter
          isSale={isSale}
          onConfirm={() => navigation.navigate('ConfirmSelectedProducts', {isSale, saleStatus, isEdit})}
        />
      )}
    </KeyboardAwareScrollViewLegacy>
  );
}

/** So that a browser opens them at once, also when the connection has gone meanwhile. */
function loadNextScreens() {
  const screens = [
    import('../ConfirmSelectedProducts/ConfirmSelectedProducts'),
    import('../SelectProductQuantityVariants/SelectProductQuantityVariantsPage'),
  ];
  Promise.all(screens).catch(() => {});
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.neutrals.gray_100},
    list: {flex: 1},
    content: {paddingHorizontal: spacing.m, paddingTop: spacing.m},
    header: {gap: spacing.m, paddingBottom: spacing.m},
  });
