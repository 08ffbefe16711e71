/*
 * Takes a snapshot of a fetched product and copies it into the working store where its
 * combinations are edited. The answer goes into state once it is fresh and the categories have
 * finished loading; a layout effect then fills the store before the screen is painted.
 */
import {useLayoutEffect, useState} from 'react';
import {roundMoney} from '@/modules/core/format/roundMoney';
import type {Screens} from '@/modules/core/navigation/ScreenProps';
import {useGetCategories} from '@/modules/Inventory/hooks/useGetCategories';
import {useGetProduct} from '@/modules/Inventory/hooks/useGetProduct';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';
import type {Product} from '@/modules/Inventory/types';
import {findPrices} from '@/modules/Inventory/utils/findPrices';
import {formatVariantAttributes} from './formatVariantAttributes';

type Counted = Screens['EditProductPage']['counted'];

function fillWorkingStore(product: Product, counted: Counted = {}) {
  const {variants = []} = product;
  const {reset, setSavedAttributes, setProductVariants, setProductPrice} = useNewVariantStore.getState();
  // Comes before the setters, since it would wipe what they put in.
  reset();
  setSavedAttributes(formatVariantAttributes(variants));
  // What was counted is added to the stock by the combination's id, and one without a count gets
  // 0: stock 4 and a count of 1.5 give 5.5.
  setProductVariants(
    variants.map((variant) => ({...variant, stock: roundMoney(variant.stock + (counted[variant.id] ?? 0))})),
  );
  setProductPrice(findPrices(product)[0]);
}

/** The product as it was when its page opened, its combinations in the working store. Later answers change neither. */
export function useOpenedProduct(productId: string, counted: Counted) {
  const {product, isFresh, isFetching, isError, isGone, refetch} = useGetProduct({productId});
  // Only then is it known whether the product's category still exists.
  const {isLoading: areCategoriesLoading} = useGetCategories();

  const [openedProduct, setOpenedProduct] = useState<Product>();
  if (!openedProduct && product && isFresh && !areCategoriesLoading) setOpenedProduct(product);

  // A new counted object runs this again and overwrites edits, so callers have to pass a stable
  // one.
  useLayoutEffect(() => {
    if (openedProduct) fillWorkingStore(openedProduct, counted);
  }, [openedProduct, counted]);

  return {product: openedProduct, isError: isError && !isFetching, isGone, refetch};
}
