import {formatCurrencyValue} from './formatCurrencyValue';
import {useStoreCountry} from './useStoreCountry';

/** Writes stock and quantities with the marks of the store's country, as its money is written. */
export function useFormatQuantity() {
  const {country} = useStoreCountry();
  return {formatQuantity: (quantity: number) => formatCurrencyValue({country, value: quantity, showCurrency: false})};
}
