import {transactionStore} from '@/modules/Cart/transactionStore';
import {failRequests, openShop, renderInApp, settle, type Shop} from '@/testing/renderInApp';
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

describe('a sale that was paid by Nequi here and became a debt there', () => {
  const DEBT = {transactionStatusId: 2, paymentTypeId: 6};
  const CHANGED = 'Cambió mientras tanto';
  let contactId: string;
  let path: string;

  const save = () => screen.getByTestId('transaction-confirm-button');
  async function saveAndRead() {
    await waitFor(() => expect(save()).toBeEnabled());
    act(() => useToastStore.getState().hideToast());
    await act(async () => void fireEvent.press(save()));
    await waitFor(() => expect(useToastStore.getState().toast.title).not.toBe(''));
    await settle();
    return useToastStore.getState().toast.title;
  }

  const owe = () => shop.patch(path, {transaction: {...DEBT, contactId}});

  beforeAll(async () => {
    const luz = {name: 'Luz', phone: '301', countryId: 1, contactTypeId: 1, originId: 1};
    [{id: contactId}] = (await shop.post(`/core/contacts/${shop.store.id}`, luz)).body;
  });
  beforeEach(async () => {
    const sale = {transactionTypeId: 1, transactionStatusId: 1, paymentTypeId: 1, value: 100, date: Date.now()};
    const body = {transaction: {...sale, storeId: shop.store.id}};
    const transactionId = (await shop.post('/core/transactions', body)).body.id;
    path = `/core/transactions/${transactionId}`;
    await renderInApp('EditSale', {transactionId}, {shop});
    fireEvent.press(screen.getByRole('radio', {name: 'Nequi'}));
  });

  it.each([
    {after: 'the first press', isLost: false},
    {after: 'one without an answer', isLost: true},
  ])('is paid once the user has read of the debt after $after', async ({isLost}) => {
    if (isLost) {
      failRequests({method: 'PATCH', path: '/core/transactions', status: 503, times: 3, afterwards: true});
      expect(await saveAndRead()).toBe('Error al actualizar la transacción');
    }
    await owe();
    expect(await saveAndRead()).toBe(CHANGED);
    expect(await saveAndRead()).toBe('Venta actualizada exitosamente');
    expect((await shop.get(path)).body.transaction).toMatchObject({transactionStatusId: 1, paymentTypeId: 13});
  });

  it('stays a debt of which something is paid, and says so', async () => {
    await owe();
    const transactionId = path.split('/').at(-1);
    await shop.post('/core/payments', [
      {id: transactionId, transactionId, value: 60, date: Date.now(), paymentTypeId: 1},
    ]);
    expect(await saveAndRead()).toBe(CHANGED);
    expect(screen.getByText('Alguien más registró un abono. Elige "Deuda" para guardar.')).toBeVisible();
    expect(save()).toBeDisabled();

    fireEvent.changeText(screen.getByTestId('concept-input'), 'Mesa 7');
    fireEvent.press(screen.getByRole('radio', {name: 'Deuda'}));
    expect(await saveAndRead()).toBe('Venta actualizada exitosamente');
    expect((await shop.get(path)).body.transaction).toMatchObject({...DEBT, contactId, description: 'Mesa 7'});
  });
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
