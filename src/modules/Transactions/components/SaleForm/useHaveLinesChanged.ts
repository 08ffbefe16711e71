import {useStore} from 'zustand';
import {transactionStore} from '@/modules/Cart/transactionStore';
import type {ChosenLines} from '@/modules/Cart/types';

/** Whether the lines of a recorded transaction are others now, also where they cost the same as before. */
export const useHaveLinesChanged = () =>
  useStore(
    transactionStore,
    ({recordedLines, ...chosenLines}) => describeLines(chosenLines) !== describeLines(recordedLines),
  );

const describeLines = ({productsSelected, variantsSelected}: ChosenLines) =>
  [
    ...productsSelected.map(({productId, amount, price}) => [productId, amount, price].join()),
    ...variantsSelected.map(({variantId, quantity, price}) => [variantId, quantity, price].join()),
  ]
    .sort()
    .join('\n');
