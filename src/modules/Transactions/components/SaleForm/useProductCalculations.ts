import type {SelectedProduct, SelectedVariant} from '@/modules/Inventory/selection/selectedLines';
import {useTransactionStore} from '@/modules/Transactions/stores/transactionStore';
import {generateProductDescription} from '@/modules/Transactions/utils/generateProductDescription';

export interface ChosenLines {
  productsSelected: SelectedProduct[];
  variantsSelected: SelectedVariant[];
}

const toCents = (amount: number) => Number(amount.toFixed(2));

/** What the chosen products and combinations come to. */
export function calculateProducts({productsSelected, variantsSelected}: ChosenLines) {
  const lines = [...productsSelected, ...variantsSelected.map((line) => ({...line, amount: line.quantity}))];
  const addUp = (field: 'price' | 'cost') =>
    lines.reduce((sum, {amount = 1, ...line}) => sum + (line[field] ?? 0) * amount, 0);
  const sale = addUp('price');

  return {
    lineCount: lines.length,
    totalSale: toCents(sale),
    profit: toCents(sale - addUp('cost')),
    linesText: generateProductDescription({products: productsSelected, variants: variantsSelected}),
  };
}

export const useProductCalculations = () =>
  calculateProducts(
    useTransactionStore(({productsSelected, variantsSelected}) => ({productsSelected, variantsSelected})),
  );
