import {VariantOptionStatus, type Product} from '@/modules/Inventory/types';

/** The combinations that the user hasn't deleted. Without any it is a plain product. */
export const listOnSale = ({variants = []}: Pick<Product, 'variants'>) =>
  variants.filter(({status}) => status === VariantOptionStatus.ENABLED);
