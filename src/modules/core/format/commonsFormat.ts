import {formatCurrency, type Amount} from './formatCurrency';
import {formatDate as formatAppDate} from './formatDate';
import type {MoneyCountry} from './getCurrencySymbol';

// Money and dates as embedded modules ask for them. The app's own screens take `useFormatCurrency` and `useFormatDate`.

export const formatterCurrency = (country: MoneyCountry | null | undefined, value: Amount, numberOfDecimals?: number) =>
  formatCurrency({country, value, numberOfDecimals});

/** Writes Spanish names whatever the user's language. */
export const formatDate = (date: Date | number | string, formatStr = 'dd MMM yyyy') => formatAppDate({date, formatStr});
