/*
 * Turns an error into what a toast shows, by the first check that matches. Four known failures
 * give a single text; anything else gives a title with a description, so a caller has to handle
 * both shapes.
 */
import {t} from 'i18next';
import {isCategoryGone} from '@/modules/Inventory/repositories/apiCategoriesRepository';
import {SkuAlreadyExist, VariantPriceRequiredError} from '@/modules/Inventory/repositories/saveProducts';
import {isTooManyCombinations} from './isTooManyCombinations';

/** What a toast says when a product couldn't be saved. */
export function describeSaveFailure(error: unknown, isNew: boolean) {
  if (error instanceof VariantPriceRequiredError) return t('inventory.variantPriceError');
  if (isTooManyCombinations(error)) return t('inventory.variants.tooMany');
  if (isCategoryGone(error)) return t('inventory.createProduct.createForm.errors.categoryGone');
  if (error instanceof SkuAlreadyExist) return t('inventory.createProduct.createForm.errors.skuAlreadyExist');

  // The general texts differ between creating and editing, and `key` is the stem of both title and
  // subtitle.
  const key = isNew ? 'inventory.createProduct.createProductError' : 'inventory.editProduct.editProductError';
  return {title: t(`${key}.title`), description: t(`${key}.subtitle`)};
}
