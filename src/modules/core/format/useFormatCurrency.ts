import {formatCurrency, type Amount} from './formatCurrency';
import {useStoreCountry} from './useStoreCountry';

/** Writes amounts in the money of the store. */
export function useFormatCurrency() {
  const {country} = useStoreCountry();
  return {formatCurrency: (value: Amount) => formatCurrency({country, value})};
}
