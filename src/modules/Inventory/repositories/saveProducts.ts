import {AxiosError, isAxiosError, type AxiosResponse} from 'axios';
import {VariantOptionStatus, type ProductToSave} from '@/modules/Inventory/types';
import type {ProductsRepository} from './apiProductsRepository';
import {hasSkuError, type ProductChange, type ProductWithVariants, type VariantToSave} from './productMappers';

/** The `message` of a refusal has this in it when a code is taken, be it by a product or a combination. */
export const DUPLICATE_SKU_ERROR_MESSAGE = 'matches another variant SKU';

export class SkuAlreadyExist extends Error {
  name = 'SkuAlreadyExist';
  constructor(options?: ErrorOptions) {
    super('sku already exist', options);
  }
}

export class VariantPriceRequiredError extends Error {
  name = 'VariantPriceRequiredError';
  message = 'Variants price is required';
}

/** The user has created an attribute that is there already. */
export class VariantAlreadyExistsError extends Error {
  name = 'VariantAlreadyExistsError';
  message = 'Variant already exists';
}

/** Only deleted combinations may be without a price. */
export function validateVariantsPrice(variants: Pick<VariantToSave, 'price' | 'status'>[]) {
  const isValid = variants.every(
    ({price, status}) => price > 0 || (Number(price) === 0 && status === VariantOptionStatus.DISABLED),
  );
  if (!isValid) throw new VariantPriceRequiredError();
}

function nameTakenSku(error: unknown): never {
  const isTaken =
    isAxiosError<{message?: string}>(error) && error.response?.data?.message?.includes(DUPLICATE_SKU_ERROR_MESSAGE);
  throw isTaken ? new SkuAlreadyExist({cause: error}) : error;
}

export const saveProduct =
  (repository: ProductsRepository) => async (request: {product: ProductToSave; storeId: string}, key: string) => {
    const {productsAffected, productsWithErrors} = await repository.saveProduct(request, key);
    const [saved] = productsAffected;
    if (saved) return saved;

    // The back end says no in an answer that counts as a success.
    const response = {status: 400, data: productsWithErrors} as unknown as AxiosResponse;
    const refusal = new AxiosError(
      'The product was refused',
      AxiosError.ERR_BAD_REQUEST,
      undefined,
      undefined,
      response,
    );
    throw hasSkuError(productsWithErrors) ? new SkuAlreadyExist({cause: refusal}) : refusal;
  };

export const createProduct =
  (repository: ProductsRepository) =>
  async ({variants = [], ...request}: ProductWithVariants, key: string) => {
    if (variants.length === 0) return saveProduct(repository)(request, key);
    const newVariants = variants.map(({id, ...variant}) => variant);
    return repository.saveProductWithVariants({...request, variants: newVariants}, key).catch(nameTakenSku);
  };

export const updateProduct = (repository: ProductsRepository) => (product: ProductChange, key: string) =>
  repository.updateProduct(product, key).catch(nameTakenSku);
