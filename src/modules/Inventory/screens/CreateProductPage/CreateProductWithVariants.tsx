import {useLayoutEffect} from 'react';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';
import {CreateProductPage} from './CreateProductPage';

export function CreateProductWithVariants() {
  // What was looked at before must not become a part of the new product.
  useLayoutEffect(() => useNewVariantStore.getState().reset(), []);

  return <CreateProductPage />;
}
