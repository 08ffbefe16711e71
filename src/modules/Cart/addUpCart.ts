import {roundMoney} from '@/modules/core/format/roundMoney';
import {addUpLines} from './addUpLines';
import type {ChosenLines} from './types';

/** What the chosen lines come to. Products and combinations are rounded together, or the sum could be a cent off. */
export function addUpCart({productsSelected, variantsSelected}: ChosenLines) {
  const lines = [...productsSelected, ...variantsSelected];
  const totalSale = addUpLines('price', lines);
  const totalCost = addUpLines('cost', lines);

  return {lineCount: lines.length, totalSale, totalCost, profit: roundMoney(totalSale - totalCost)};
}
