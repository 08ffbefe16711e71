import {roundMoney} from '@/modules/core/format/roundMoney';

interface Line {
  price?: number;
  cost?: number;
  /** How many of a product. */
  amount?: number;
  /** How many of a combination. */
  quantity?: number;
  variantId?: string;
}

const countLine = ({variantId, amount = 1, quantity = amount}: Line) => (variantId ? quantity : amount);

/** What the lines of a sale or an expense come to. */
export const addUpLines = (field: 'price' | 'cost', lines: Line[]) =>
  roundMoney(lines.reduce((sum, line) => sum + (line[field] ?? 0) * countLine(line), 0));
