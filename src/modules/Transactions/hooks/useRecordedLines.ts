import {useEffectEvent, useLayoutEffect} from 'react';
import type {TransactionProduct} from '@/modules/Transactions/types';
import {useSetProductsToState} from './useSetProductsToState';

/** Lets the working copy follow the lines of a recorded transaction. */
export function useRecordedLines(lines?: TransactionProduct[]) {
  const {setSelectedProducts} = useSetProductsToState(lines);
  // They also come in with the stock of today, which changes nothing.
  const linesText = JSON.stringify(
    lines?.map(({productId, variantId, amount, price, cost}) => [productId, variantId, amount, price, cost]),
  );

  const copyLines = useEffectEvent(setSelectedProducts);
  // Before the form is seen without them.
  useLayoutEffect(() => {
    if (linesText) copyLines();
  }, [linesText]);
}
