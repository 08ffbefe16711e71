import {t} from 'i18next';
import {SkuAlreadyExist, VariantPriceRequiredError} from '@/modules/Inventory/repositories/saveProducts';

/** What a toast says when a product couldn't be saved. */
export function describeSaveFailure(error: unknown, isNew: boolean) {
  if (error instanceof VariantPriceRequiredError) return t('inventory.variantPriceError');
  if (error instanceof SkuAlreadyExist) return t('inventory.createProduct.createForm.errors.skuAlreadyExist');

  const key = isNew ? 'inventory.createProduct.createProductError' : 'inventory.editProduct.editProductError';
  return {title: t(`${key}.title`), description: t(`${key}.subtitle`)};
}
