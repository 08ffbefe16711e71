import {useQueryClient} from '@tanstack/react-query';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';
import type {ProductVariant} from '@/modules/Inventory/types';

/** Changes a combination on the device, until its product is saved. */
export function useUpdateVariant() {
  const queryClient = useQueryClient();

  return async (id: string, changes: Partial<ProductVariant>) => {
    await useNewVariantStore.getState().updateProductVariant(id, changes);
    void queryClient.invalidateQueries({queryKey: ['get-variants']});
  };
}
