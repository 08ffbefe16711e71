import {roundMoney} from '@/modules/core/format/roundMoney';
import {useTransactionStore, type ChosenLines} from '@/modules/Transactions/stores/transactionStore';
import {addUpLines} from '@/modules/Transactions/utils/addUpLines';
import {generateProductDescription} from '@/modules/Transactions/utils/generateProductDescription';

/** What the chosen products and combinations come to. */
export function calculateProducts({productsSelected, variantsSelected}: ChosenLines) {
  const lines = [...productsSelected, ...variantsSelected];
  const totalSale = addUpLines('price', lines);

  return {
    lineCount: lines.length,
    totalSale,
    profit: roundMoney(totalSale - addUpLines('cost', lines)),
    linesText: generateProductDescription({products: productsSelected, variants: variantsSelected}),
  };
}

export const useProductCalculations = () =>
  calculateProducts(
    useTransactionStore(({productsSelected, variantsSelected}) => ({productsSelected, variantsSelected})),
  );
