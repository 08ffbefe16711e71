import {formatNumber} from './formatNumber';
import {getCurrencySymbol, type MoneyCountry} from './getCurrencySymbol';

interface FormatCurrencyValueOptions {
  country: MoneyCountry;
  value: number;
  numberOfDecimals?: number;
  showCurrency?: boolean;
}

/** An amount as a field shows it, with a blank after the symbol: "$ 12.345,5". */
export function formatCurrencyValue({
  country,
  value,
  numberOfDecimals = 4,
  showCurrency = true,
}: FormatCurrencyValueOptions) {
  try {
    const number = formatNumber(country.locale, value, numberOfDecimals);
    return showCurrency ? `${getCurrencySymbol(country)} ${number}` : number;
  } catch {
    return String(value);
  }
}
