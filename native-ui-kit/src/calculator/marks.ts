import {evaluate} from './evaluate';

export interface Marks {
  decimalSeparator: string;
  thousandSeparator: string;
  hasCents: boolean;
}

/** Where money has no cents. A kilo in Chile costs 990, and hardly anybody sells as many pieces at once. */
const LOWEST_PRICE = 500;

/** As it can be evaluated: without blanks, and with points before the decimals. */
export const normalize = (text: string, {decimalSeparator, thousandSeparator}: Marks) =>
  text.replace(/\s/g, '').replaceAll(thousandSeparator, '').replaceAll(decimalSeparator, '.');

/**
 * The keypad has one mark. Before three digits it divides thousands, as no amount has three decimals, and is left out
 * here. But beside a price it may stand in a weight, such as 1,250 kilos.
 */
export const settleMarks = (text: string, marks: Marks) =>
  text
    .split(/([-+])/)
    .map((term) => settleProduct(term, marks))
    .join('');

/**
 * For "del" where money has no cents: of 12,500, shown as 12500, it has to leave 1250. A mark that has divided thousands
 * is written as such from then on, and can still become that of a weight once its price follows.
 */
export const keepThousands = (text: string, {decimalSeparator, thousandSeparator}: Marks) =>
  text.replace(/[\d.,]+$/, (number) =>
    settleNumber(number, decimalSeparator, true).includes(decimalSeparator)
      ? number
      : number.replaceAll(decimalSeparator, thousandSeparator),
  );

function settleProduct(text: string, marks: Marks) {
  const {decimalSeparator: mark, thousandSeparator, hasCents} = marks;
  // A percentage has no blank before its "/100", and stays with its number.
  const factors = text.split(/(\s[*/])/);
  const isQuantity = (factor: string) => (evaluate(normalize(factor, marks)) ?? Infinity) < LOWEST_PRICE;

  // Each sees what became of those before it, as a product has one price: 12,500 * 1,250 is 12500 * 1,250.
  for (const [index, factor] of factors.entries()) {
    // Neither a percentage nor what it is divided by can be its price.
    const others = factors.filter(
      (other, place) => place !== index && /\d/.test(other) && !other.endsWith('/100') && factors[place - 1] !== ' /',
    );
    const isAmount = others.length === 0 || (!hasCents && others.every(isQuantity));
    factors[index] = factor.replace(/[\d.,]+/, (number) => {
      // Only "del" leaves such a mark, as `keepThousands` says.
      const typed = hasCents ? number : number.replaceAll(thousandSeparator, isAmount ? '' : mark);
      return settleNumber(typed, mark, isAmount);
    });
  }
  return factors.join('');
}

export function settleNumber(number: string, mark: string, isAmount: boolean) {
  const groups = number.split(mark);
  const last = groups.pop()!;
  // Only thousands are followed by a second mark.
  const isGrouped = groups.length > 1 || (isAmount && Number(groups[0]) > 0);
  const isWhole = groups.length === 0 || (isGrouped && last.length >= 3);
  return groups.join('') + (isWhole ? '' : mark) + last;
}
