/*
 * Splits recorded lines by whether they have a `variantId` and hands both lists to the transaction
 * store in a single call.
 */
import {transactionStore} from '@/modules/Cart/transactionStore';
import type {TransactionProduct} from '@/modules/Transactions/types';

/** Puts the lines of a recorded transaction in the working copy. */
export function useSetProductsToState(lines: TransactionProduct[] = []) {
  // A combination without a `quantity` takes its `amount`: 3 recorded pieces give a `quantity` of
  // 3.
  const setSelectedProducts = () =>
    transactionStore.getState().setRecordedLines({
      productsSelected: lines.filter(({variantId}) => !variantId),
      variantsSelected: lines.flatMap(({variantId, quantity, ...line}) =>
        variantId ? [{...line, variantId, quantity: quantity ?? line.amount}] : [],
      ),
    });

  return {setSelectedProducts};
}
