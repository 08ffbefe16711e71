import {formatCurrency, type Amount} from '@/modules/core/format/formatCurrency';
import type {MoneyCountry} from '@/modules/core/format/getCurrencySymbol';

/** A price, or the lowest and the highest of several combinations, in the country's money. */
export function formatPrice(value: Amount | Amount[], country?: MoneyCountry) {
  if (!country) return String(value);
  return [value]
    .flat()
    .map((amount) => formatCurrency({country, value: amount ?? 0}))
    .join(' - ');
}
