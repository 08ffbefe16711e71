import {transactionStore} from '@/modules/Cart/transactionStore';
import {openShop, renderInApp, type Shop} from '@/testing/renderInApp';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {useToastStore} from '@/modules/core/toast/useToast';

let shop: Shop;

beforeAll(async () => {
  shop = await openShop({products: ['rice', 'beans']});
});

it('says that a debt can not cost less than what was paid of it meanwhile', async () => {
  const marta = {name: 'Marta', phone: '300', countryId: 1, contactTypeId: 1, originId: 1};
  const [{id: contactId}] = (await shop.post(`/core/contacts/${shop.store.id}`, marta)).body;
  const debt = {transactionTypeId: 1, transactionStatusId: 2, paymentTypeId: 6, value: 100, date: Date.now()};
  const body = {transaction: {...debt, contactId, storeId: shop.store.id}};
  const transactionId = (await shop.post('/core/transactions', body)).body.id;
  await renderInApp('EditSale', {transactionId}, {shop});

  const payment = {id: transactionId, transactionId, value: 60, date: Date.now(), paymentTypeId: 1};
  await shop.post('/core/payments', [payment]);
  fireEvent.changeText(screen.getByTestId('discount-percentage-input'), '50');
  const save = screen.getByTestId('transaction-confirm-button');
  await waitFor(() => expect(save).toBeEnabled());
  await act(async () => void fireEvent.press(save));

  const getToast = () => useToastStore.getState().toast.title;
  await waitFor(() => expect(getToast()).toBe('El valor no puede ser menor a lo que ya se pagó'));
  expect(await screen.findByText('El valor no puede ser menor a los $60 que ya se pagaron')).toBeVisible();
  expect(save).toBeDisabled();
});

it('takes a sale for paid as chosen here, once the user has read that it became a debt', async () => {
  const luz = {name: 'Luz', phone: '301', countryId: 1, contactTypeId: 1, originId: 1};
  const [{id: contactId}] = (await shop.post(`/core/contacts/${shop.store.id}`, luz)).body;
  const sale = {transactionTypeId: 1, transactionStatusId: 1, paymentTypeId: 1, value: 100, date: Date.now()};
  const body = {transaction: {...sale, storeId: shop.store.id}};
  const transactionId = (await shop.post('/core/transactions', body)).body.id;
  await renderInApp('EditSale', {transactionId}, {shop});

  const path = `/core/transactions/${transactionId}`;
  await shop.patch(path, {transaction: {transactionStatusId: 2, paymentTypeId: 6, contactId}});
  fireEvent.press(await screen.findByRole('radio', {name: 'Nequi'}));
  const save = screen.getByTestId('transaction-confirm-button');
  for (const title of ['Alguien más lo cambió mientras tanto', 'Venta actualizada exitosamente']) {
    await waitFor(() => expect(save).toBeEnabled());
    await act(async () => void fireEvent.press(save));
    await waitFor(() => expect(useToastStore.getState().toast.title).toBe(title));
  }
  const {transaction} = (await shop.get(path)).body;
  expect(transaction).toMatchObject({transactionStatusId: 1, paymentTypeId: 13});
});

it('gives way to a message when the sale was deleted meanwhile', async () => {
  const sale = {transactionTypeId: 1, transactionStatusId: 1, paymentTypeId: 1, value: 100, date: Date.now()};
  const body = {transaction: {...sale, storeId: shop.store.id}};
  const transactionId = (await shop.post('/core/transactions', body)).body.id;
  await renderInApp('EditSale', {transactionId}, {shop});

  await shop.delete(`/core/transactions/${transactionId}`);
  fireEvent.changeText(screen.getByTestId('discount-percentage-input'), '50');
  const save = screen.getByTestId('transaction-confirm-button');
  await waitFor(() => expect(save).toBeEnabled());
  await act(async () => void fireEvent.press(save));
  expect(await screen.findByText('Este movimiento ya no existe')).toBeVisible();
});

it.each([
  {description: 'Granos', later: 'Granos'},
  {description: '1 rice', later: '1 beans'},
])('can save that another product was sold at the same price, and calls $description $later', async (name) => {
  const line = {id: 'rice', productId: 'rice', name: 'rice', amount: 1, price: 100};
  const sale = {transactionTypeId: 1, transactionStatusId: 1, paymentTypeId: 1, value: 100, date: Date.now()};
  const body = {transaction: {...sale, description: name.description, storeId: shop.store.id}, products: [line]};
  const transactionId = (await shop.post('/core/transactions', body)).body.id;
  await renderInApp('EditSale', {transactionId}, {shop});
  const save = await screen.findByTestId('transaction-confirm-button');
  await waitFor(() => expect(transactionStore.getState().recordedLines.productsSelected).toHaveLength(1));
  expect(save).toBeDisabled();

  act(() => transactionStore.getState().setProductsSelected([{...line, productId: 'beans', name: 'beans'}]));
  await waitFor(() => expect(save).toBeEnabled());
  expect(screen.getByTestId('concept-input')).toHaveProp('value', name.later);
});
