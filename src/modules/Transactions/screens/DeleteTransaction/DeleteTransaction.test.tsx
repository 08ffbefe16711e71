import {failRequests, openShop, renderInApp, type Shop} from '@/testing/renderInApp';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {useToastStore} from '@/modules/core/toast/useToast';

let shop: Shop;
let contactId: string;
let transactionId: string;
let paymentId: string;

beforeAll(async () => {
  shop = await openShop();
  const marta = {name: 'Marta', phone: '300', countryId: 1, contactTypeId: 1, originId: 1};
  contactId = (await shop.post(`/core/contacts/${shop.store.id}`, marta)).body[0].id;
});
beforeEach(async () => {
  paymentId = crypto.randomUUID();
  const onCredit = {transactionTypeId: 1, transactionStatusId: 2, paymentTypeId: 6, contactId, storeId: shop.store.id};
  const debt = {...onCredit, value: 900, date: Date.now(), description: 'Mercado'};
  transactionId = (await shop.post('/core/transactions', {transaction: debt})).body.id;
  await shop.post('/core/payments', [{id: paymentId, transactionId, value: 900, date: Date.now(), paymentTypeId: 1}]);
});

const press = (name: string) => act(async () => void fireEvent.press(screen.getAllByRole('button', {name}).at(-1)!));
const pressTwice = (name: string) =>
  act(async () => {
    const button = screen.getByRole('button', {name});
    fireEvent.press(button);
    fireEvent.press(button);
  });
const expectToast = (title: RegExp) => waitFor(() => expect(useToastStore.getState().toast.title).toMatch(title));
const getRouteName = () => navigationRef.getCurrentRoute()?.name;

/** From one of its payments, as the debt stands in no list of the Balance tab. */
const openPayment = () => renderInApp('TransactionDetail', {transactionId, paymentId, isPayment: true}, {shop});

it.each([
  {what: 'a payment', way: ['Eliminar'], left: [200, []]},
  {what: 'a sale', way: ['Ver detalle de la venta', 'Eliminar'], left: [404, expect.anything()]},
])('deletes $what, though the first answer is lost, and leaves all pages about it', async ({way, left}) => {
  await openPayment();
  for (const button of way) await press(button);
  failRequests({method: 'DELETE', path: '/', status: 503, afterwards: true, times: 3});
  await press('Sí, eliminar');
  await expectToast(/^Ocurrió un error al eliminar/);
  expect(getRouteName()).toBe('DeleteTransaction');

  await waitFor(() => expect(screen.getByRole('button', {name: 'Sí, eliminar'})).toBeEnabled());
  await pressTwice('Sí, eliminar');
  await expectToast(/^Transacción eliminada/);
  await waitFor(() => expect(getRouteName()).toBe('Home'));
  const {status, body} = await shop.get(`/orchestrator/payment/by-transaction/${transactionId}`);
  expect([status, body]).toEqual(left);
});

it('asks again before it takes along a payment that has just come in', async () => {
  await shop.delete(`/core/payments/${paymentId}`);
  await renderInApp('TransactionDetail', {transactionId}, {shop});
  await press('Eliminar');
  const payment = {id: paymentId, transactionId, value: 300, date: Date.now(), paymentTypeId: 1};
  await shop.post('/core/payments', [{...payment, description: 'Quincena'}]);

  await press('Sí, eliminar');
  await screen.findByText(/alguien registró Quincena \(\$300\)/);
  expect((await shop.get(`/core/transactions/${transactionId}`)).status).toBe(200);
  await press('Sí, eliminar');
  await expectToast(/^Transacción eliminada/);
  expect((await shop.get(`/core/transactions/${transactionId}`)).status).toBe(404);
});

it('stays open after a refusal', async () => {
  await openPayment();
  await press('Eliminar');
  failRequests({method: 'DELETE', path: '/', status: 400, times: 1});
  await press('Sí, eliminar');
  await expectToast(/^Ocurrió un error al eliminar/);
  await press('Cancelar');
  expect(getRouteName()).toBe('TransactionDetail');
});
