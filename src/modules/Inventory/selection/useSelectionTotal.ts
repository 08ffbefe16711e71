import {useTransactionStore} from '@/modules/Transactions/stores/transactionStore';
import {addUpLines} from '@/modules/Transactions/utils/addUpLines';

/** How many lines are chosen and what they come to: their prices in a sale, their costs in an expense. */
export function useSelectionTotal({isSale}: {isSale: boolean}) {
  const {productsSelected, variantsSelected} = useTransactionStore((state) => ({
    productsSelected: state.productsSelected,
    variantsSelected: state.variantsSelected,
  }));
  const lines = [...productsSelected, ...variantsSelected];

  return {lineCount: lines.length, total: addUpLines(isSale ? 'price' : 'cost', lines)};
}
