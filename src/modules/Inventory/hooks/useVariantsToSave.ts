import {hashKey, useQueryClient, type QueryClient} from '@tanstack/react-query';
import {useRef} from 'react';
import {apiProductsRepository} from '@/modules/Inventory/repositories/apiProductsRepository';
import {getProduct} from '@/modules/Inventory/repositories/useCases';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';
import type {Product, ProductVariant} from '@/modules/Inventory/types';

/** Reads the combinations that a product is saved with; without a product they are those of a new one. */
export function useVariantsToSave(product?: Product) {
  const queryClient = useQueryClient();
  const changed = useRef(new Set<string>());

  return async () => {
    const variants = await readCombined(queryClient);
    if (!product || variants.length === 0) return variants;

    const opened = findById(product.variants);
    const latest = findById((await getProduct(apiProductsRepository)({id: product.id})).variants);
    return variants.map((variant) => {
      const before: Partial<Record<string, unknown>> = {...opened.get(variant.id)};
      // What the user left alone may have been changed elsewhere since, the stock by every sale. What was sent once
      // may be stored, so it is sent again even with its first value.
      const edits = Object.entries(variant).filter(([field, value]) => {
        const name = `${variant.id} ${field}`;
        if (hashKey([value]) !== hashKey([before[field]])) changed.current.add(name);
        return changed.current.has(name);
      });
      return {...variant, ...latest.get(variant.id), ...Object.fromEntries(edits)};
    });
  };
}

const findById = (variants: ProductVariant[] = []) => new Map(variants.map((variant) => [variant.id, variant]));

/** The back end may still be combining the options that were chosen last. */
async function readCombined(queryClient: QueryClient) {
  const [query] = queryClient.getQueryCache().findAll({queryKey: ['get-variants'], type: 'active'});
  if (query?.state.fetchStatus === 'fetching') await query.promise?.catch(() => {});

  const {savedAttributes, productVariants} = useNewVariantStore.getState();
  if (query && query.state.data === undefined && savedAttributes.length > 0) {
    throw query.state.error ?? new Error('Nothing was combined without a connection');
  }
  return productVariants;
}
