import {useGetAttributesByStore} from '@/modules/Inventory/hooks/useGetAttributesByStore';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';
import type {StoreAttribute} from '@/modules/Inventory/types';

/** An attribute of the product, under the names that it has in the store by now. */
export function useStoredAttribute(attributeId: string): StoreAttribute | undefined {
  const saved = useNewVariantStore(({savedAttributes}) => savedAttributes.find(({id}) => id === attributeId));
  const {attributes, isFetchedAfterMount} = useGetAttributesByStore();
  if (!saved || !isFetchedAfterMount) return undefined;

  // Saving the names of before would undo what was renamed on another phone.
  const stored = attributes.find(({id}) => id === attributeId);
  const values = new Map(stored?.options.map(({id, value}) => [id, value]));
  return {
    ...saved,
    name: stored?.name ?? saved.name,
    options: saved.options.map((option) => ({...option, value: values.get(option.id) ?? option.value})),
  };
}
