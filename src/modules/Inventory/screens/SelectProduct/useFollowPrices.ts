import {useEffect, useEffectEvent, useRef} from 'react';
import {setProductAmount} from '@/modules/Cart/productLines';
import {transactionStore} from '@/modules/Cart/transactionStore';
import type {Product} from '@/modules/Inventory/types';

/**
 * The list opens with what the device remembers, and prices may be changed on another phone. A line that was chosen at
 * the old price takes the new one, so that the total is that of the cards; one with a price of its own keeps it.
 */
export function useFollowPrices(products: Product[]) {
  const shownBefore = useRef(products);

  const follow = useEffectEvent((old: Product[]) => {
    const {productsSelected, recordedLines} = transactionStore.getState();
    for (const line of productsSelected) {
      const isSame = ({productId}: {productId: string}) => productId === line.productId;
      const before = old.find(isSame);
      const now = products.find(isSame);
      if (!before || !now || recordedLines.productsSelected.some(isSame)) continue;

      const price = line.price === before.price ? now.price : line.price;
      const cost = line.cost === before.cost ? now.cost : line.cost;
      if (price !== line.price || cost !== line.cost) setProductAmount({...line, price, cost}, line.amount);
    }
  });
  useEffect(() => {
    follow(shownBefore.current);
    shownBefore.current = products;
  }, [products]);
}
