import {roundMoney} from '@/modules/core/format/roundMoney';
import {useSelectProducts} from './useSelectProducts';
import {useSelectProductsVariants} from './useSelectProductsVariants';

/** How many lines are chosen and what they come to: their prices in a sale, their costs in an expense. */
export function useSelectionTotal({isSale}: {isSale: boolean}) {
  const products = useSelectProducts();
  const variants = useSelectProductsVariants();

  return {
    lineCount: products.selectedProductsQuantity + variants.variantsSelected.length,
    total: roundMoney(isSale ? products.totalSale + variants.totalQuantity : products.totalCost + variants.totalCost),
  };
}
