import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';
import type {ProductVariant} from '@/modules/Inventory/types';

/** Takes away the ids that the device gave to new combinations; the back end gives them its own. */
export function removeVariantsIdSaved(variants: ProductVariant[]) {
  const {productIds} = useNewVariantStore.getState();
  return variants.map(({id, ...variant}) => (productIds.includes(id) ? variant : {...variant, id}));
}
