import {roundMoney} from '@/modules/core/format/roundMoney';

export interface CountedLine {
  price?: number;
  cost?: number;
  /** How many of a product. */
  amount?: number;
  /** How many of a combination. */
  quantity?: number;
  variantId?: string;
}

const countLine = ({variantId, amount = 1, quantity = amount}: CountedLine) => (variantId ? quantity : amount);

/** What the lines of a sale or an expense come to. */
export const addUpLines = (field: 'price' | 'cost', lines: CountedLine[]) =>
  roundMoney(lines.reduce((sum, line) => sum + (line[field] ?? 0) * countLine(line), 0));

/** How many units the lines hold together. */
export const countUnits = (lines: CountedLine[]) => roundMoney(lines.reduce((sum, line) => sum + countLine(line), 0));
