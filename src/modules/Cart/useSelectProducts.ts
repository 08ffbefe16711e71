import {useState} from 'react';
import {addUpLines} from './addUpLines';
import {
  addProductAmount,
  inOrder,
  removeSelectedProduct,
  resetProductsSelected,
  setProductAmount,
  subtractProductAmount,
  upsertSelectedProduct,
  upsertSelectedProducts,
} from './productLines';
import {useTransactionStore} from './transactionStore';

/** The products of the sale or expense that is being put together, by name. */
export function useSelectProducts() {
  const {productsSelected: lines} = useTransactionStore(({productsSelected}) => ({productsSelected}));
  const productsSelected = inOrder(lines);
  const [initialProductsSelected] = useState(productsSelected);

  return {
    productsSelected,
    /** As they were when the screen opened. */
    initialProductsSelected,
    resetProductsSelected,
    verifyIsProductSelected: (id: string) => productsSelected.some(({productId}) => productId === id),
    removeSelectedProduct,
    upsertSelectedProduct,
    upsertSelectedProducts,
    addProductAmount,
    subtractProductAmount,
    setProductAmount,
    selectedProductsQuantity: productsSelected.length,
    /** Of the products alone; `useProductCalculations` has the total of all lines. */
    totalSale: addUpLines('price', lines),
    totalCost: addUpLines('cost', lines),
  };
}
