import {useState} from 'react';
import {transactionStore, useTransactionStore} from '@/modules/Transactions/stores/transactionStore';
import {addUpLines} from '@/modules/Transactions/utils/addUpLines';
import type {SelectedProduct} from './selectedLines';

/** A product of the catalogue, which has no amount yet, or a line. */
type ProductOrLine = Omit<SelectedProduct, 'amount'> & {amount?: number};

interface ProductChange {
  /** The product's id. */
  id: string;
  data: ProductOrLine;
}

const inOrder = (lines: SelectedProduct[]) => [...lines].sort((one, other) => one.name.localeCompare(other.name));

function upsert(lines: SelectedProduct[], {id, data}: ProductChange): SelectedProduct[] {
  if (!lines.some(({productId}) => productId === id)) return [...lines, {...data, amount: data.amount ?? 1}];
  return lines.map((line) => (line.productId === id ? {...line, ...data, amount: data.amount ?? line.amount} : line));
}

/** Changes start from the lines of the moment, not from those last drawn: several may come in one go. */
function change(update: (lines: SelectedProduct[]) => SelectedProduct[]) {
  const {productsSelected, setProductsSelected} = transactionStore.getState();
  setProductsSelected(inOrder(update(productsSelected)));
}

const upsertSelectedProducts = (changes: ProductChange[]) => change((lines) => changes.reduce(upsert, lines));
const upsertSelectedProduct = (product: ProductChange) => upsertSelectedProducts([product]);
export const setProductAmount = (line: ProductOrLine, amount: number) =>
  upsertSelectedProduct({id: line.productId, data: {...line, amount}});
export const removeSelectedProduct = (removedId: string) =>
  change((products) => products.filter(({id}) => id !== removedId));

/** One unit more. A line that is there already keeps its price, whatever the catalogue says by now. */
export function addProductAmount({isByScanner, ...product}: ProductOrLine) {
  const known = transactionStore.getState().productsSelected.find(({productId}) => productId === product.productId);
  const {amount = 0, ...line} = known ?? product;
  setProductAmount({...line, ...(isByScanner && {isByScanner})}, amount + 1);
}

/** The products of the sale or expense that is being put together, by name. */
export function useSelectProducts() {
  const {productsSelected: lines} = useTransactionStore(({productsSelected}) => ({productsSelected}));
  const productsSelected = inOrder(lines);
  const [initialProductsSelected] = useState(productsSelected);

  return {
    productsSelected,
    /** As they were when the screen opened. */
    initialProductsSelected,
    resetProductsSelected: (products: SelectedProduct[] = []) => change(() => products),
    verifyIsProductSelected: (id: string) => productsSelected.some(({productId}) => productId === id),
    removeSelectedProduct,
    upsertSelectedProduct,
    upsertSelectedProducts,
    addProductAmount,
    subtractProductAmount: (line: ProductOrLine) => setProductAmount(line, (line.amount ?? 0) - 1),
    setProductAmount,
    selectedProductsQuantity: productsSelected.length,
    totalSale: addUpLines('price', lines),
    totalCost: addUpLines('cost', lines),
  };
}
