import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';
import {VariantOptionStatus} from '@/modules/Inventory/types';

/** Whether the product that is being created or edited has combinations that the user hasn't deleted. */
export const useHasVariants = () => ({
  hasVariants: useNewVariantStore(({productVariants}) =>
    productVariants.some(({status}) => status !== VariantOptionStatus.DISABLED),
  ),
});
