import {roundMoney} from '@/modules/core/format/roundMoney';
import type {TransactionDiscount} from '@/modules/Transactions/types';

/** Discounts are stored as fractions with six decimals. */
const PRECISION = 0.000_000_5;

interface DiscountedAmount {
  discounts?: TransactionDiscount[];
  /** Before the discount with lines, after it without. */
  totalAmount: number;
  hasProducts: boolean;
}

export function calculateDiscount({discounts = [], totalAmount, hasProducts}: DiscountedAmount) {
  const fraction = roundMoney(discounts.reduce((sum, {value}) => sum + value, 0));
  if (hasProducts) {
    const discountAmount = findTypedAmount(totalAmount * fraction, totalAmount * PRECISION);
    return {discountAmount, discountPercentage: fraction};
  }

  // What was given away has no way back to its price.
  const rest = 1 - fraction;
  if (rest <= 0) return {discountAmount: 0, discountPercentage: fraction};
  const amountBefore = findTypedAmount(totalAmount / rest, (totalAmount / rest ** 2) * PRECISION);
  return {discountAmount: roundMoney(amountBefore - totalAmount), discountPercentage: fraction};
}

/**
 * A discount of 10 000 on 30 000 is stored as 0.333333 and would read 9 999.99. Where the stored fraction leaves room,
 * the roundest amount in it is the one that somebody typed.
 */
function findTypedAmount(amount: number, room: number) {
  const exact = roundMoney(amount);
  if (Number(exact.toFixed(2)) === exact) return exact;

  for (let step = 1_000_000; step >= 0.01; step /= 10) {
    const round = Math.round(amount / step) * step;
    if (Math.abs(round - amount) <= room) return roundMoney(round);
  }
  return exact;
}
