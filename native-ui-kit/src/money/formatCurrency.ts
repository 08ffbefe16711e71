/*
 * Writes an amount with its currency symbol, dots between thousands and a comma before the
 * decimals.
 */
import {decimalText, roundAmount} from './decimalText';

const SYMBOLS: Record<string, string> = {BRL: 'R$', EUR: '€', AOA: 'Kz', MZN: 'MT'};

/** Decimals beyond `precision` are cut, not rounded, and none are added. */
export function formatCurrency(amount: number, currency = 'COP', precision = 0) {
  // Rounding comes before the sign test, so a tiny negative remainder becomes zero and gets no
  // minus.
  const value = Number.isFinite(amount) ? roundAmount(amount) : 0;
  const [integers = '', decimals = ''] = decimalText(Math.abs(value)).split('.');
  const shownDecimals = decimals.slice(0, precision);

  const sign = value < 0 ? '-' : '';
  const digits = integers.replace(/\B(?=(\d{3})+$)/g, '.') + (shownDecimals && `,${shownDecimals}`);
  return `${sign}${SYMBOLS[currency] ?? '$'} ${digits}`;
}
