import {getUUID} from '@/modules/core/utils/getUUID';
import type {GeneratedVariant} from '@/modules/Inventory/repositories/apiVariantsRepository';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';
import type {ProductVariant} from '@/modules/Inventory/types';

/** Gives new combinations an id, by which the device knows them until they are saved, and what they lack. */
export const assignVariantsIdAndDefaultValues = (variants: GeneratedVariant[], price = 0) =>
  variants.map((variant): ProductVariant => {
    const id = variant.id || getUUID();
    if (!variant.id) useNewVariantStore.getState().setProductIds(id);
    return {...variant, id, price: variant.price || price, stock: variant.stock ?? 0};
  });
