import type {Product} from '@/modules/Inventory/types';
import {listOnSale} from './listOnSale';

/** What a product costs, or the lowest and the highest of its combinations on sale. */
export function findPrices(product: Pick<Product, 'price' | 'cost' | 'variants'>, field: 'price' | 'cost' = 'price') {
  const amounts = listOnSale(product).map((variant) => variant[field]);
  return amounts.length > 0 ? [...new Set([Math.min(...amounts), Math.max(...amounts)])] : [product[field]];
}
