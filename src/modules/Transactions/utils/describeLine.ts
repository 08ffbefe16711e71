import type {TransactionProduct} from '@/modules/Transactions/types';

type Line = Pick<TransactionProduct, 'name' | 'nameComplete' | 'productName'> &
  Partial<Pick<TransactionProduct, 'amount' | 'price' | 'cost'>>;

/** A line of a recorded sale or expense, in the words and numbers that screen, paper and files show. */
export function describeLine(line: Line, {isExpense}: {isExpense: boolean}) {
  const {name, productName, nameComplete = productName ? `${productName} (${name})` : name, amount = 1} = line;
  const unitValue = isExpense ? line.cost : line.price;
  // Some records hold a list of prices here, which says nothing of what was charged.
  return {name: nameComplete, quantity: amount, unitValue: typeof unitValue === 'number' ? unitValue : 0};
}
