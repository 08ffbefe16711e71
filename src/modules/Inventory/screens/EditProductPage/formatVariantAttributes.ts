import type {ProductVariant, StoreAttribute} from '@/modules/Inventory/types';

/** Finds the attributes of a product, and the options in use, in its combinations. */
export function formatVariantAttributes(variants: ProductVariant[]): StoreAttribute[] {
  const attributes = new Map<string, StoreAttribute>();

  for (const {name, value, attributeId, attributeOptionId} of variants.flatMap((variant) => variant.attributes)) {
    const attribute = attributes.get(name) ?? {id: attributeId, name, options: []};
    attributes.set(name, attribute);
    if (attribute.options.some((option) => option.value === value)) continue;
    attribute.options.push({id: attributeOptionId, value, attributeId});
  }

  return [...attributes.values()];
}
