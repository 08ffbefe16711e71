import {addUpLines} from './addUpLines';
import {transactionStore, useTransactionStore} from './transactionStore';
import type {SelectedVariant} from './types';

function replaceLine(changed: SelectedVariant) {
  const {variantsSelected, setVariantsSelected} = transactionStore.getState();
  setVariantsSelected(variantsSelected.map((line) => (line.variantId === changed.variantId ? changed : line)));
}

/** The combinations of the sale or expense that is being put together. */
export function useSelectProductsVariants() {
  const {variantsSelected, setVariantsSelected} = useTransactionStore((state) => ({
    variantsSelected: state.variantsSelected,
    setVariantsSelected: state.setVariantsSelected,
  }));

  return {
    variantsSelected,
    setVariantsSelected,
    changeProductVariantQuantity: (line: SelectedVariant, quantity: number) => replaceLine({...line, quantity}),
    changeProductVariantAmount: (line: SelectedVariant, value: number, isSale: boolean) =>
      replaceLine({...line, [isSale ? 'price' : 'cost']: value}),
    removeSelectedProductVariant: (removedId: string) =>
      setVariantsSelected(variantsSelected.filter(({variantId}) => variantId !== removedId)),
    /** What they sell for; `useProductCalculations` has the total of all lines. */
    totalQuantity: addUpLines('price', variantsSelected),
    totalCost: addUpLines('cost', variantsSelected),
  };
}
