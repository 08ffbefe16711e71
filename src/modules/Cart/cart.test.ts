import {act, renderHook} from '@testing-library/react-native';
import type {Product} from '@/modules/Inventory/types';
import {transactionStore} from './transactionStore';
import {useProductSelection} from './useProductSelection';
import {useSelectProducts} from './useSelectProducts';
import {useSelectProductsVariants} from './useSelectProductsVariants';

const product = (id: string, name: string, price?: number) => ({id, productId: id, name, price, cost: 600}) as Product;
const rice = product('rice', 'Arroz', 1_000);
const salt = product('salt', 'Sal');
const open = () => renderHook(useSelectProducts).result;
const amounts = () => transactionStore.getState().productsSelected.map(({name, amount}) => `${amount} ${name}`);

beforeEach(() => transactionStore.getState().resetState());

it('adds units of a product, also several in one go, and keeps the lines by name', () => {
  const selection = open();
  act(() => {
    selection.current.addProductAmount(salt);
    selection.current.addProductAmount(rice);
    selection.current.upsertSelectedProducts([
      {id: 'oil', data: product('oil', 'Aceite', 5_000)},
      {id: 'oil', data: {...product('oil', 'Aceite', 4_500), amount: 2}},
    ]);
  });
  expect(amounts()).toEqual(['2 Aceite', '1 Arroz', '1 Sal']);

  act(() => selection.current.addProductAmount(selection.current.productsSelected[1]!));
  act(() => selection.current.subtractProductAmount(selection.current.productsSelected[0]!));
  act(() => selection.current.removeSelectedProduct('unknown'));
  act(() => selection.current.removeSelectedProduct('salt'));
  expect(amounts()).toEqual(['1 Aceite', '2 Arroz']);
  expect(selection.current).toMatchObject({totalSale: 6_500, totalCost: 1_800, initialProductsSelected: []});
});

it('keeps the price of a line when one more is tapped or scanned, twice before the screen is drawn', () => {
  const selection = open();
  act(() => selection.current.setProductAmount(product('rice', 'Arroz', 900), 2));
  act(() => {
    selection.current.addProductAmount(rice);
    selection.current.addProductAmount({...rice, isByScanner: true});
  });
  expect(selection.current.productsSelected).toMatchObject([{amount: 4, price: 900, isByScanner: true}]);
});

it('counts decimals of a product without drift, and nothing for one without a price', () => {
  const selection = open();
  act(() => selection.current.setProductAmount(product('nail', 'Clavo', 0.1), 3));
  act(() => selection.current.setProductAmount(salt, 2.5));
  expect(selection.current.totalSale).toBe(0.3);
});

it('changes combinations one by one', () => {
  const shirt = {productId: 'shirt', name: 'Camisa', price: 900, cost: 500, quantity: 2};
  const line = (variantId: string) => ({...shirt, variantId});
  transactionStore.getState().setRecordedLines({productsSelected: [], variantsSelected: [line('M'), line('L')]});
  const {result} = renderHook(() => ({
    ...useSelectProductsVariants(),
    ...useProductSelection({productId: 'shirt', hasVariants: true}),
  }));

  act(() => result.current.changeProductVariantQuantity(line('M'), 3));
  act(() => result.current.changeProductVariantAmount(line('L'), 1_000, true));
  act(() => result.current.changeProductVariantQuantity(line('unknown'), 9));
  expect(result.current).toMatchObject({totalQuantity: 4_700, totalCost: 2_500, quantity: 5, recordedQuantity: 4});
  expect(transactionStore.getState().areLinesRecorded).toBe(false);

  act(() => result.current.removeSelectedProductVariant('M'));
  expect(result.current.variantsSelected).toMatchObject([{variantId: 'L', price: 1_000}]);
});
