import {roundMoney} from '@/modules/core/format/roundMoney';
import {useTransactionStore, type ChosenLines} from '@/modules/Transactions/stores/transactionStore';
import {addUpLines} from '@/modules/Transactions/utils/addUpLines';

/** What the chosen products and combinations come to. */
export function calculateProducts({productsSelected, variantsSelected}: ChosenLines) {
  const lines = [...productsSelected, ...variantsSelected];
  const totalSale = addUpLines('price', lines);

  return {
    lineCount: lines.length,
    totalSale,
    profit: roundMoney(totalSale - addUpLines('cost', lines)),
  };
}

export const useProductCalculations = () =>
  calculateProducts(
    useTransactionStore(({productsSelected, variantsSelected}) => ({productsSelected, variantsSelected})),
  );
