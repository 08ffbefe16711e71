import {useEffect, useEffectEvent} from 'react';
import {transactionStore, type ChosenLines} from '@/modules/Transactions/stores/transactionStore';
import {calculateProducts} from './useProductCalculations';
import type {SaleFormState} from './useSaleForm';

/** Lets the amount of a sale of products follow what is chosen for it. */
export function useSetSaleAmount({form, withProducts}: {form: SaleFormState; withProducts: boolean}) {
  const followLines = useEffectEvent((lines: ChosenLines) => {
    if (withProducts) form.changeAmount(calculateProducts(lines).totalSale);
  });
  useEffect(() => transactionStore.subscribe((state) => followLines(state)), []);
}
