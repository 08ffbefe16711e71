import type {ChosenLines} from './types';

const describeLines = ({productsSelected, variantsSelected}: ChosenLines) =>
  [
    ...productsSelected.map(({productId, amount, price, cost}) => [productId, amount, price, cost].join()),
    ...variantsSelected.map(({variantId, quantity, price, cost}) => [variantId, quantity, price, cost].join()),
  ]
    .sort()
    .join('\n');

/** Whether the lines of a recorded transaction are others now, also where they cost the same as before. */
export const haveLinesChanged = ({recordedLines, ...chosenLines}: ChosenLines & {recordedLines: ChosenLines}) =>
  describeLines(chosenLines) !== describeLines(recordedLines);
