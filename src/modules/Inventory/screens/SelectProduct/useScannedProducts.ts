import {useEffect, useEffectEvent} from 'react';
import {addProductAmount} from '@/modules/Cart/productLines';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import type {ScannedProduct} from '@/modules/Inventory/types';

/** Chooses what the scanner has found. */
export function useScannedProducts({navigation, route}: ScreenProps<'SelectProduct'>) {
  const {scannedProducts, isSale} = route.params ?? {};

  const take = useEffectEvent((products: ScannedProduct[]) => {
    products.filter(({hasVariants}) => !hasVariants).forEach(addProductAmount);
    navigation.setParams({scannedProducts: undefined});
    for (const {productId, hasVariants} of products) {
      if (hasVariants) navigation.push('SelectProductQuantityVariants', {productId, isSale});
    }
  });
  useEffect(() => {
    if (scannedProducts?.length) take(scannedProducts);
  }, [scannedProducts]);
}
