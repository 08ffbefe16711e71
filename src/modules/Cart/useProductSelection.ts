import type {Product} from '@/modules/Inventory/types';
import {countUnits, type CountedLine} from './addUpLines';
import {useTransactionStore} from './transactionStore';

/** What is chosen of one product. Who shows it is drawn again only when that changes. */
export const useProductSelection = ({productId, hasVariants}: Pick<Product, 'productId' | 'hasVariants'>) =>
  useTransactionStore(({productsSelected, variantsSelected, recordedLines}) => {
    const count = (lines: (CountedLine & {productId: string})[]) =>
      countUnits(lines.filter((line) => line.productId === productId));

    return {
      line: productsSelected.find((line) => line.productId === productId),
      quantity: count(hasVariants ? variantsSelected : productsSelected),
      /** Of the recorded transaction that is being changed. */
      recordedQuantity: count(hasVariants ? recordedLines.variantsSelected : recordedLines.productsSelected),
    };
  });
