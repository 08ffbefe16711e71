import {hashKey} from '@tanstack/react-query';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';
import type {ProductVariant} from '@/modules/Inventory/types';

const describe = (variants: ProductVariant[]) =>
  hashKey(
    variants.map(({price, cost, stock, ...variant}) => ({
      ...variant,
      amounts: [price, cost, stock].map((amount) => Number(amount || 0).toFixed(2)),
    })),
  );

/** Whether the user has changed the combinations of a product since its page opened. */
export function useHasVariantsChanged({productVariants = []}: {productVariants?: ProductVariant[]}) {
  const {productVariants: editedVariants} = useNewVariantStore();
  return {hasVariantsChanged: describe(editedVariants) !== describe(productVariants)};
}
