import {roundMoney} from '@/modules/core/format/roundMoney';

interface Line {
  name: string;
  /** Of a combination, whose own name says only what it comes in. */
  productName?: string;
  /** Both together, where the back end has joined them. */
  nameComplete?: string;
  amount?: number;
  price?: number;
  cost?: number;
}

/** A line of a sale or an expense, in the words and numbers that screen, paper and files show. */
export function describeLine(line: Line, {isExpense}: {isExpense: boolean}) {
  const {name, productName, nameComplete = productName ? `${productName} (${name})` : name, amount = 1} = line;
  const value = isExpense ? line.cost : line.price;
  // Some records hold a list of prices here, which says nothing of what was charged.
  const unitValue = typeof value === 'number' ? value : 0;
  return {name: nameComplete, quantity: amount, unitValue, total: roundMoney(unitValue * amount)};
}
