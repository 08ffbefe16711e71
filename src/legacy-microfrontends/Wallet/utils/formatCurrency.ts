import {roundMoney} from '@/modules/core/format/roundMoney';
import {readAmount} from './readAmount';

const numberFormats = new Map<number, Intl.NumberFormat>();

/** Colombian pesos with all their decimals: "$ 1.234,50". What is no amount gives an empty text. */
export function formatCurrency(value: unknown, {decimals = 2, whitespace = true} = {}) {
  const amount = readAmount(value);
  if (amount === undefined) return '';

  const numberFormat = numberFormats.get(decimals) ?? createNumberFormat(decimals);
  numberFormats.set(decimals, numberFormat);

  // iPhones would round halves to the even digit. Adding 0 keeps "-0" from being written.
  const text = numberFormat.format(roundMoney(amount, decimals) + 0);
  return whitespace ? text : text.replace(/\$\s/, '$');
}

/** The same without the blank: "$1.234,50". */
export const formatValue = (value: unknown) => formatCurrency(value, {whitespace: false});

const createNumberFormat = (decimals: number) =>
  new Intl.NumberFormat('es-CO', {
    style: 'currency',
    currency: 'COP',
    minimumFractionDigits: decimals,
    maximumFractionDigits: decimals,
  });
