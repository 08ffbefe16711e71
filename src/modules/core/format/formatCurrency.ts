import {formatNumber} from './formatNumber';
import {getCurrencySymbol, type MoneyCountry} from './getCurrencySymbol';

export type Amount = number | string | null | undefined;

interface FormatCurrencyOptions {
  country: MoneyCountry | null | undefined;
  value: Amount;
  numberOfDecimals?: number;
}

/** Money as the country writes it, the symbol always first: $-25.000. Without a country it is the plain number. */
export function formatCurrency({country, value, numberOfDecimals = 2}: FormatCurrencyOptions) {
  try {
    return getCurrencySymbol(country ?? {}) + formatNumber(country?.locale, Number(value), numberOfDecimals);
  } catch {
    return String(value);
  }
}
