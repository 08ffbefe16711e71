import {useQueryClient} from '@tanstack/react-query';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';

/** Reads the combinations that a product is saved with. The back end may still be combining the last options. */
export function useVariantsToSave() {
  const queryClient = useQueryClient();

  return async () => {
    const [query] = queryClient.getQueryCache().findAll({queryKey: ['get-variants'], type: 'active'});
    if (query?.state.fetchStatus === 'fetching') await query.promise?.catch(() => {});

    const {savedAttributes, productVariants} = useNewVariantStore.getState();
    if (query && query.state.data === undefined && savedAttributes.length > 0) {
      throw query.state.error ?? new Error('Nothing was combined without a connection');
    }
    return productVariants;
  };
}
