import {useEffect, useEffectEvent} from 'react';
import {addUpCart} from '@/modules/Cart/addUpCart';
import {transactionStore} from '@/modules/Cart/transactionStore';
import type {ChosenLines} from '@/modules/Cart/types';
import type {SaleFormState} from './useSaleForm';

/** Lets the amount of a sale of products follow what is chosen for it. */
export function useSetSaleAmount({form, withProducts}: {form: SaleFormState; withProducts: boolean}) {
  const followLines = useEffectEvent((lines: ChosenLines) => {
    if (withProducts) form.changeAmount(addUpCart(lines).totalSale);
  });
  useEffect(() => transactionStore.subscribe((state) => followLines(state)), []);
}
