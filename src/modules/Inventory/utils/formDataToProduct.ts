import type {Product, ProductToSave} from '@/modules/Inventory/types';
import type {ProductFormValues} from './productFormSchema';

interface FormData {
  values: ProductFormValues;
  /** The address of a new picture; without one the product keeps its own. */
  imageUrl?: string;
  /** What is being edited. */
  product?: Product;
}

export function formDataToProduct({values, imageUrl, product}: FormData): ProductToSave {
  const {name, price = 0, cost = 0, stock = 0, category, description, isVisible, sku} = values;

  return {
    // What isn't sent stays as it was, and what the user has emptied has to go.
    ...(product && EMPTIED),
    ...(product && {
      id: product.id,
      transactions: product.transactions,
      originId: product.originId,
      isOffline: product.isOffline,
    }),
    name,
    price,
    cost,
    stock,
    description,
    isVisible,
    ...(sku && {sku}),
    ...(category && {storeCategoriesId: category.id, categoryName: category.name}),
    ...(imageUrl && {imageUrl}),
  };
}

export const EMPTIED = {sku: '', storeCategoriesId: '', categoryName: ''};
