/*
 * Creates a product together with its combinations as one write. useWrite runs the steps, reports
 * the progress flags and shows the toast on failure, while this hook supplies the request, the
 * body and the way to change a product that has already been stored. The caller gets the write
 * function under the name createProduct.
 */
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {useSession} from '@/modules/core/session/SessionContext';
import {EventNames} from '@/modules/core/tables/eventNames';
import {useWrite} from '@/modules/core/writes/useWrite';
import {apiProductsRepository} from '@/modules/Inventory/repositories/apiProductsRepository';
import {toProductBody} from '@/modules/Inventory/repositories/productMappers';
import {createProduct, updateProduct, validateVariantsPrice} from '@/modules/Inventory/repositories/saveProducts';
import type {ProductToSave, ProductVariant} from '@/modules/Inventory/types';
import {describeSaveFailure} from '@/modules/Inventory/utils/describeSaveFailure';

interface ProductWithCombinations {
  product: ProductToSave;
  /** All of them, also those that the user has deleted. */
  variants: ProductVariant[];
}

/** Creates a product in the open store and gives it back as it is stored. */
export function useCreateProduct() {
  const {store} = useSession();

  const {write, isWriting, isSuccess, isError} = useWrite({
    async run({product, variants}: ProductWithCombinations, {create}) {
      // Throws before create is called, so combinations with a price that is not allowed never
      // lead to a request.
      validateVariantsPrice(variants);

      // The event follows the stored product and is not sent when the request fails. It tells
      // whether there is a code, not which one.
      async function send(key: string) {
        const saved = await createProduct(apiProductsRepository)({product, variants, storeId: store.id}, key);
        createAnalyticsEvent({eventName: EventNames.appProductCreated, params: {EAN: Boolean(saved.sku)}});
        return saved;
      }

      // The ids are dropped from the body, while send passes the variants on with theirs.
      const newVariants = variants.map(({id, ...variant}) => variant);
      const writeBody = (id: string) => toProductBody({...product, id, variants: newVariants}, store.id);
      return create('product', send, {
        body: writeBody(''),
        // Builds the same body again, now with the id of the stored product, so the latest values
        // go out as an update and not as a second product.
        change: ({id}, key, was) => updateProduct(apiProductsRepository)({...writeBody(id), was}, key),
      });
    },
    refreshes: 'changeProducts',
    failureToast: (error) => describeSaveFailure(error, true),
  });

  return {createProduct: write, isLoading: isWriting, isSuccess, isError};
}
