import {useNavigation} from '@react-navigation/native';
import {memo} from 'react';
import {useTranslation} from 'react-i18next';
import {useStoreCountry} from '@/modules/core/format/useStoreCountry';
import {useSession} from '@/modules/core/session/SessionContext';
import {useIsStoreTypeRestaurant} from '@/modules/core/stores/useIsStoreTypeRestaurant';
import {PERMISSIONS} from '@/modules/core/tables/permissions';
import {usePermissionsToast} from '@/modules/core/toast/usePermissionsToast';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';
import type {Product} from '@/modules/Inventory/types';
import {findPrices} from '@/modules/Inventory/utils/findPrices';
import {formatPrice} from '@/modules/Inventory/utils/formatPrice';
import {useFormatQuantity} from '@/modules/core/format/useFormatQuantity';
import {CARD_HEIGHTS, InventoryCard, MenuCard} from './ProductCard';
import {ProductRows, type ProductRowsProps} from './ProductRows';

/** How products are shown: as dishes or as goods in stock. */
export const ProductTemplates = {menu: 'menu', inventory: 'inventory'} as const;
export type ProductTemplates = keyof typeof ProductTemplates;

const productTemplates = {menu: MenuCard, inventory: InventoryCard};

interface ProductListProps extends ProductRowsProps {
  /** Takes the place of opening the product. */
  onPress?: (product: Product) => void;
  isSelected?: (product: Product) => boolean;
  productTemplate?: ProductTemplates;
}

/** The products of a store as cards, which open them. */
export function ProductList({onPress, isSelected, productTemplate, ...rowsProps}: ProductListProps) {
  const {isRestaurant} = useIsStoreTypeRestaurant();
  const openProduct = useOpenProduct(onPress);
  const template = productTemplate ?? (isRestaurant ? ProductTemplates.menu : ProductTemplates.inventory);

  return (
    <ProductRows
      {...rowsProps}
      cardHeight={CARD_HEIGHTS[template]}
      renderCard={(product) => (
        <ProductRow
          product={product}
          template={template}
          isSelected={isSelected?.(product) ?? false}
          onPress={openProduct}
        />
      )}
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
  const {formatQuantity} = useFormatQuantity();
  const {name, stock, imageUrl} = product;
  const Card = productTemplates[template];

  return (
    <Card
      name={name}
      price={formatPrice(findPrices(product), country)}
      image={imageUrl}
      stock={stock ? t('stock', {count: stock, stock: formatQuantity(stock)}) : t('notInStock')}
      stockUnits={stock}
      isSelected={isSelected}
      onPress={() => onPress(product)}
    />
  );
});
