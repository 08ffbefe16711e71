import {useEffectEvent, useLayoutEffect} from 'react';
import {haveLinesChanged} from '@/modules/Cart/haveLinesChanged';
import {transactionStore} from '@/modules/Cart/transactionStore';
import type {TransactionProduct} from '@/modules/Transactions/types';
import {useSetProductsToState} from './useSetProductsToState';

/** Puts the lines of a recorded transaction in the working copy, and follows them until the user changes some. */
export function useRecordedLines(lines?: TransactionProduct[]) {
  const {setSelectedProducts} = useSetProductsToState(lines);
  // They come with the stock of today, whose changes must not undo what the user has changed.
  const linesText = JSON.stringify(
    lines?.map(({productId, variantId, amount, price, cost}) => [productId, variantId, amount, price, cost]),
  );

  const copyLines = useEffectEvent(() => {
    if (!haveLinesChanged(transactionStore.getState())) setSelectedProducts();
  });
  // Before the form is seen without them.
  useLayoutEffect(() => {
    if (linesText) copyLines();
  }, [linesText]);
}
