import {useWrite} from '@/modules/core/query/useWrite';
import {useSession} from '@/modules/core/session/SessionContext';
import {apiProductsRepository} from '@/modules/Inventory/repositories/apiProductsRepository';
import {updateProduct, validateVariantsPrice} from '@/modules/Inventory/repositories/saveProducts';
import {describeSaveFailure} from '@/modules/Inventory/utils/describeSaveFailure';
import {removeVariantsIdSaved} from '@/modules/Inventory/utils/removeVariantsIdSaved';
import type {ProductWithCombinations} from './useCreateProduct';
import {useShowSaved} from './useShowSaved';

type ChangedProduct = ProductWithCombinations & {product: {id: string}};

/** Changes a product. Combinations that aren't given are lost. */
export function useUpdateProduct() {
  const {store} = useSession();
  const showSaved = useShowSaved();

  const {write, isWriting, isSuccess, isError} = useWrite({
    async run({product, variants}: ChangedProduct, {update}) {
      validateVariantsPrice(variants);
      const request = {product, variants: removeVariantsIdSaved(variants), storeId: store.id};
      const saved = await update('product', (key) => updateProduct(apiProductsRepository)(request, key));
      showSaved(saved);
      return saved;
    },
    refreshes: 'changeProducts',
    failureToast: (error) => describeSaveFailure(error, false),
  });

  return {updateProduct: write, isLoading: isWriting, isSuccess, isError};
}
