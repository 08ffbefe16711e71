/*
 * Copies two recorded lines through the hook into the shared store and checks in which list each
 * one lands.
 */
import {renderHook} from '@testing-library/react-native';
import {transactionStore} from '@/modules/Cart/transactionStore';
import {useSetProductsToState} from './useSetProductsToState';

it('parts products from combinations and remembers how many were recorded', () => {
  const rice = {id: '1', productId: 'rice', name: 'Arroz', amount: 2.5, price: 3000};
  // The `variantId` alone makes this a combination; `rice` has none and stays a product.
  const shirt = {id: '2', productId: 'shirt', variantId: 'red', name: 'Roja', amount: 3, quantity: 3};

  renderHook(() => useSetProductsToState([rice, shirt])).result.current.setSelectedProducts();

  const lines = {productsSelected: [rice], variantsSelected: [{variantId: 'red', productId: 'shirt', quantity: 3}]};
  expect(transactionStore.getState()).toMatchObject(lines);

  // Emptying the selection must not touch `recordedLines`, which still holds both lines
  // afterwards.
  transactionStore.getState().setProductsSelected([]);
  expect(transactionStore.getState().recordedLines).toMatchObject(lines);
});
