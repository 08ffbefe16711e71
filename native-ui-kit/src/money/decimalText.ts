/** Arithmetic leaves tiny remainders (8.2 - 0.2 is 7.999999999999999); no amount needs more decimals than this. */
const DECIMALS = 8;

export const roundAmount = (amount: number) => Number(amount.toFixed(DECIMALS));

/** The shortest plain text of a finite number, never with an exponent. */
export function decimalText(amount: number) {
  const rounded = roundAmount(amount);
  const text = String(rounded);
  if (!text.includes('e')) return text;
  return Math.abs(rounded) < 1 ? rounded.toFixed(DECIMALS).replace(/0+$/, '') : BigInt(rounded).toString();
}
