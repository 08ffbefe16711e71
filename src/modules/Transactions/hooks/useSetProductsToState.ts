import {transactionStore} from '@/modules/Transactions/stores/transactionStore';
import type {TransactionProduct} from '@/modules/Transactions/types';

/** Puts the lines of a recorded transaction in the working copy, which remembers how many there were of each. */
export function useSetProductsToState(lines: TransactionProduct[] = []) {
  const setSelectedProducts = () =>
    transactionStore.getState().setRecordedLines({
      productsSelected: lines
        .filter(({variantId}) => !variantId)
        .map((line) => ({...line, backupAmount: line.amount})),
      variantsSelected: lines.flatMap(({variantId, quantity, ...line}) => {
        const count = quantity ?? line.amount;
        return variantId ? [{...line, variantId, quantity: count, backupAmount: count}] : [];
      }),
    });

  return {setSelectedProducts};
}
