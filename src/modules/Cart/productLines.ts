import {compareNames} from '@/modules/core/format/compareNames';
import {transactionStore} from './transactionStore';
import type {SelectedProduct} from './types';

/** A product of the catalogue, which has no amount yet, or a line. */
type ProductOrLine = Omit<SelectedProduct, 'amount'> & {amount?: number};

interface ProductChange {
  /** The product's id. */
  id: string;
  data: ProductOrLine;
}

export const inOrder = (lines: SelectedProduct[]) =>
  [...lines].sort((one, other) => compareNames(one.name, other.name));

function upsert(lines: SelectedProduct[], {id, data}: ProductChange): SelectedProduct[] {
  if (!lines.some(({productId}) => productId === id)) return [...lines, {...data, amount: data.amount ?? 1}];
  return lines.map((line) => (line.productId === id ? {...line, ...data, amount: data.amount ?? line.amount} : line));
}

/** Changes start from the lines of the moment, not from those last drawn: several may come in one go. */
function change(update: (lines: SelectedProduct[]) => SelectedProduct[]) {
  const {productsSelected, setProductsSelected} = transactionStore.getState();
  setProductsSelected(inOrder(update(productsSelected)));
}

export const resetProductsSelected = (products: SelectedProduct[] = []) => change(() => products);
export const upsertSelectedProducts = (changes: ProductChange[]) => change((lines) => changes.reduce(upsert, lines));
export const upsertSelectedProduct = (product: ProductChange) => upsertSelectedProducts([product]);
export const removeSelectedProduct = (removedId: string) =>
  change((products) => products.filter(({id}) => id !== removedId));

export const setProductAmount = (line: ProductOrLine, amount: number) =>
  upsertSelectedProduct({id: line.productId, data: {...line, amount}});
export const subtractProductAmount = (line: ProductOrLine) => setProductAmount(line, (line.amount ?? 0) - 1);

/** One unit more. A line that is there already keeps its price, whatever the catalogue says by now. */
export function addProductAmount({isByScanner, ...product}: ProductOrLine) {
  const known = transactionStore.getState().productsSelected.find(({productId}) => productId === product.productId);
  const {amount = 0, ...line} = known ?? product;
  setProductAmount({...line, ...(isByScanner && {isByScanner})}, amount + 1);
}
