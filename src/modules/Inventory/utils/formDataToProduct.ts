import type {ProductToSave} from '@/modules/Inventory/types';
import type {ProductFormValues} from './productFormSchema';

/** Without the address of a new picture the product keeps its own. */
export function formDataToProduct(values: ProductFormValues, imageUrl?: string): ProductToSave {
  const {name, price = 0, cost = 0, stock = 0, category, description, isVisible, sku} = values;

  return {
    name,
    price,
    cost,
    stock,
    description,
    isVisible,
    sku: sku || undefined,
    storeCategoriesId: category?.id,
    categoryName: category?.name,
    ...(imageUrl && {imageUrl}),
  };
}
