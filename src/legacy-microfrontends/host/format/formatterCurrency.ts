import {formatCurrency, type Amount} from '@/modules/core/format/formatCurrency';
import type {MoneyCountry} from '@/modules/core/format/getCurrencySymbol';

export const formatterCurrency = (country: MoneyCountry | null | undefined, value: Amount, numberOfDecimals?: number) =>
  formatCurrency({country, value, numberOfDecimals});
