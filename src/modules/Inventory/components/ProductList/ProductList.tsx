import {useNavigation} from '@react-navigation/native';
import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {memo, useEffect} from 'react';
import {useTranslation} from 'react-i18next';
import {FlatList, StyleSheet, View, type FlatListProps} from 'react-native';
import {useStoreCountry} from '@/modules/core/format/useStoreCountry';
import {useSession} from '@/modules/core/session/SessionContext';
import {useIsStoreTypeRestaurant} from '@/modules/core/stores/useIsStoreTypeRestaurant';
import {PERMISSIONS} from '@/modules/core/tables/permissions';
import {usePermissionsToast} from '@/modules/core/toast/usePermissionsToast';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';
import type {Product} from '@/modules/Inventory/types';
import {formatPrice} from '@/modules/Inventory/utils/formatPrice';
import {LoadingSearchProducts} from './LoadingSearchProducts';
import {CARD_HEIGHTS, InventoryCard, MenuCard} from './ProductCard';

export const ProductTemplates = {menu: 'menu', inventory: 'inventory'} as const;
export type ProductTemplates = keyof typeof ProductTemplates;

const productTemplates = {menu: MenuCard, inventory: InventoryCard};

interface ProductListProps extends Omit<FlatListProps<Product>, 'data' | 'renderItem'> {
  products: Product[];
  /** Absent while there is nothing more to load. */
  loadMore?: () => unknown;
  /** Takes the place of opening the product. */
  onPress?: (product: Product) => void;
  isSelected?: (product: Product) => boolean;
  productTemplate?: ProductTemplates;
  /** Nothing is known of the products yet. */
  isPending?: boolean;
}

/** The products of a store as cards, which open them. */
export function ProductList({
  products,
  loadMore,
  onPress,
  isSelected,
  productTemplate,
  isPending = false,
  ListEmptyComponent,
  contentContainerStyle,
  ...listProps
}: ProductListProps) {
  const {style} = useThemedStyleAdapter(createStyles);
  const {isRestaurant} = useIsStoreTypeRestaurant();
  const openProduct = useOpenProduct(onPress);
  const template = productTemplate ?? (isRestaurant ? 'menu' : 'inventory');
  const length = CARD_HEIGHTS[template] + style.row.marginBottom;

  return (
    <FlatList
      role="list"
      data={products}
      keyExtractor={({id}) => id}
      renderItem={({item, index}) => (
        <View style={style.row}>
          <ProductRow
            product={item}
            template={template}
            isSelected={isSelected?.(item) ?? false}
            onPress={openProduct}
          />
          {index === products.length - 1 && loadMore && <NextPage load={loadMore} />}
        </View>
      )}
      getItemLayout={(_, index) => ({index, length, offset: length * index})}
      // Few cards at a time, two screens ahead: more of them hold up a frame on a cheap phone.
      windowSize={5}
      maxToRenderPerBatch={3}
      showsVerticalScrollIndicator={false}
      ListEmptyComponent={isPending ? <LoadingSearchProducts /> : ListEmptyComponent}
      contentContainerStyle={[style.content, contentContainerStyle]}
      {...listProps}
    />
  );
}

function useOpenProduct(onPress?: (product: Product) => void) {
  const navigation = useNavigation();
  const {isPermissionGranted} = useSession();
  const {isRestaurant} = useIsStoreTypeRestaurant();
  const {showPermissionDeniedToast} = usePermissionsToast();

  return (product: Product) => {
    useNewVariantStore.getState().reset();
    if (!isPermissionGranted(PERMISSIONS.MODIFY_OR_DELETE_PRODUCTS_AND_INGREDIENTS)) showPermissionDeniedToast();
    else if (onPress) onPress(product);
    else navigation.navigate(isRestaurant ? 'EditProductPage' : 'UpdateStock', {productId: product.id});
  };
}

interface ProductRowProps {
  product: Product;
  template: ProductTemplates;
  isSelected: boolean;
  onPress: (product: Product) => void;
}

const ProductRow = memo(function ProductRow({product, template, isSelected, onPress}: ProductRowProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const {country} = useStoreCountry();
  const {name, price, stock, imageUrl} = product;
  const Card = productTemplates[template];

  return (
    <Card
      name={name}
      price={formatPrice(price, country)}
      image={imageUrl}
      stock={stock ? t('stock', {stock}) : t('notInStock')}
      stockUnits={stock}
      isSelected={isSelected}
      onPress={() => onPress(product)}
    />
  );
});

/** Loads the next page once the last card is drawn. In browsers the list misses its end after a quick fling. */
function NextPage({load}: {load: () => unknown}) {
  useEffect(() => void load(), [load]);
  return null;
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    content: {flexGrow: 1, paddingBottom: spacing.xl},
    row: {marginBottom: spacing.m},
  });
