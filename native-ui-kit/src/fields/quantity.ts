import {decimalText, roundAmount} from '../money/decimalText';

export const writeQuantity = decimalText;

export const stepQuantity = (quantity: number, step: number, lowest: number) =>
  Math.max(roundAmount(quantity + step), lowest);

/** The typed text as a quantity text, or nothing when it isn't one: digits with at most one decimal point. */
export function readTyped(text: string) {
  const cleaned = text.replace(/[-\s]/g, '').replaceAll(',', '.');
  // Who types ",5" over a quantity means half of one.
  if (cleaned === '.') return '0.';
  return /^(\d+\.?\d*|\.\d+)?$/.test(cleaned) ? cleaned : undefined;
}
