import {PRODUCTS_DEFAULT_LIMIT} from '@/modules/Inventory/repositories/apiProductsRepository';
import type {ProductsPage} from '@/modules/Inventory/types';

const PAGES = 5;
const BLOCK_LIMIT = PAGES * PRODUCTS_DEFAULT_LIMIT;

type Ask = (request: {page: number; limit: number}) => Promise<ProductsPage>;

/**
 * Gives pages that are read one after the other from the first, but asks for several at once: over a weak line a few
 * large answers are there much sooner than many small ones.
 */
export function createBlockReader() {
  let block: ProductsPage | undefined;

  return async (page: number, ask: Ask): Promise<ProductsPage> => {
    const place = (page - 1) % PAGES;
    if (place === 0) block = await ask({page: (page - 1) / PAGES + 1, limit: BLOCK_LIMIT});

    const limit = PRODUCTS_DEFAULT_LIMIT;
    // The back end may give less at a time.
    if (block?.limit !== BLOCK_LIMIT) return ask({page, limit});
    return {...block, page, limit, result: block.result?.slice(place * limit, (place + 1) * limit)};
  };
}
