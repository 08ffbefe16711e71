import {useFormatQuantity} from '@/modules/core/format/useFormatQuantity';
import {useSession} from '@/modules/core/session/SessionContext';
import type {Edited} from '@/modules/core/writes/Edited';
import {useWrite} from '@/modules/core/writes/useWrite';
import {apiProductsRepository} from '@/modules/Inventory/repositories/apiProductsRepository';
import {toProductBody} from '@/modules/Inventory/repositories/productMappers';
import {updateProduct, validateVariantsPrice} from '@/modules/Inventory/repositories/saveProducts';
import type {Product} from '@/modules/Inventory/types';
import {describeMovedStock} from '@/modules/Inventory/utils/describeMovedStock';
import {describeSaveFailure} from '@/modules/Inventory/utils/describeSaveFailure';
import {removeVariantsIdSaved} from '@/modules/Inventory/utils/removeVariantsIdSaved';
import {useDescribeProduct} from './useDescribeProduct';

/** Changes a product. Combinations that aren't given are lost. */
export function useUpdateProduct() {
  const {store} = useSession();
  const describeProduct = useDescribeProduct();
  const {formatQuantity} = useFormatQuantity();

  const {write, isWriting, isSuccess, isError} = useWrite({
    async run({before, after}: Edited<Product>, {change}) {
      const variants = after.variants ?? [];
      validateVariantsPrice(variants);
      return change(
        'product',
        {
          before: toProductBody(before, store.id),
          after: toProductBody({...after, variants: removeVariantsIdSaved(variants)}, store.id),
          describe: describeProduct,
        },
        async (product, key) => {
          const saved = await updateProduct(apiProductsRepository)(product, key);
          return {saved, movedStock: describeMovedStock(product, saved, formatQuantity)};
        },
      );
    },
    refreshes: 'changeProducts',
    shows: ({saved}) => ({id: saved.id, record: saved}),
    failureToast: (error) => describeSaveFailure(error, false),
  });

  return {updateProduct: write, isLoading: isWriting, isSuccess, isError};
}
