import {useEffect, useEffectEvent} from 'react';
import {addProductAmount} from '@/modules/Cart/productLines';
import {addVariantAmount} from '@/modules/Cart/variantLines';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import type {ScannedProduct} from '@/modules/Inventory/types';
import {listOnSale} from '@/modules/Inventory/utils/listOnSale';

/** Chooses what the scanner has found, and asks where a code stands for several combinations. */
export function useScannedProducts({navigation, route}: ScreenProps<'SelectProduct'>) {
  const {scannedProducts, isSale} = route.params ?? {};

  const take = useEffectEvent((products: ScannedProduct[]) => {
    const undecided = new Set<string>();
    for (const {code, ...product} of products) {
      const variant = listOnSale(product).find(({sku}) => sku === code);
      if (variant) addVariantAmount(product, variant);
      else if (product.hasVariants) undecided.add(product.productId);
      else addProductAmount(product);
    }
    navigation.setParams({scannedProducts: undefined});
    undecided.forEach((productId) => navigation.push('SelectProductQuantityVariants', {productId, isSale}));
  });
  useEffect(() => {
    if (scannedProducts?.length) take(scannedProducts);
  }, [scannedProducts]);
}
