import {roundAmount} from 'native-ui-kit/money/decimalText';
import {roundMoney} from '@/modules/core/format/roundMoney';
import type {TransactionDiscount} from '@/modules/Transactions/types';

interface DiscountedAmount {
  discounts?: TransactionDiscount[];
  /** Before the discount with lines, after it without. */
  totalAmount: number;
  hasProducts: boolean;
  /** What was charged for the lines, and maybe for more, such as a tip. */
  charged?: number;
}

export function calculateDiscount({discounts = [], totalAmount, hasProducts, charged}: DiscountedAmount) {
  if (discounts.length === 0) return {discountAmount: 0, discountPercentage: 0};

  const discountPercentage = roundAmount(discounts.reduce((sum, {value}) => sum + value, 0));
  if (hasProducts) {
    const notCharged = charged === undefined ? undefined : roundMoney(totalAmount - charged);
    const discountAmount = findTypedAmount(discountPercentage, (fraction) => totalAmount * fraction, notCharged);
    return {discountAmount, discountPercentage};
  }

  // What was given away has no way back to its price.
  if (discountPercentage >= 1) return {discountAmount: 0, discountPercentage};
  const amountBefore =
    findAmountBefore(discountPercentage, totalAmount) ??
    findTypedAmount(discountPercentage, (fraction) => totalAmount / (1 - fraction));
  return {discountAmount: roundMoney(amountBefore - totalAmount), discountPercentage};
}

/** The amount of which a percentage that somebody typed leaves exactly this price. */
function findAmountBefore(fraction: number, price: number) {
  if (!hasDecimals(fraction, 4)) return undefined;
  const amount = price / (1 - fraction);
  // A whole price without a whole amount comes from money that only looks like a percentage.
  const candidates = Number.isInteger(price) ? [Math.round(amount)] : [Math.round(amount), roundMoney(amount)];
  return candidates.find((candidate) => roundMoney(candidate - roundMoney(candidate * fraction)) === price);
}

const hasDecimals = (value: number, count: number) => Number(value.toFixed(count)) === value;

/**
 * Discounts are stored as fractions with six decimals: 10 000 off 30 000 is 0.333333 and would read 9 999.99. Where
 * the fraction was rounded, the roundest amount that it can stand for is the one that somebody typed.
 */
function findTypedAmount(fraction: number, getAmount: (fraction: number) => number, likelyAmount = NaN) {
  const amount = roundAmount(getAmount(fraction));
  const room = getAmount(fraction + 0.000_000_5) - amount;
  if (Math.abs(likelyAmount - amount) <= room + 0.005) return likelyAmount;
  if (hasDecimals(fraction, 5) && hasDecimals(amount, 2)) return amount;

  for (let step = 1_000_000; step >= 0.01; step /= 10) {
    const round = Math.round(amount / step) * step;
    if (Math.abs(round - amount) <= room) return roundMoney(round);
  }
  return roundMoney(amount);
}
