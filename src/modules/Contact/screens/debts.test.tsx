import {act, fireEvent, screen, waitFor, within} from '@testing-library/react-native';
import {useGetTransactionsByContact} from '@/modules/Contact/hooks/useGetTransactionsByContact';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {COUNTRIES} from '@/modules/core/tables/countries';
import {useToastStore} from '@/modules/core/toast/useToast';
import {outsideApps} from '@/platform/outsideApps';
import {failRequests, openShop, renderHookInApp, renderInApp, server, type Shop} from '@/testing/renderInApp';
import {Debts} from './Debts/Debts';

let shop: Shop;
beforeAll(async () => {
  shop = await openShop({name: 'La Esquina'});
});

const CLIENT = 1;
const SUPPLIER = 2;
const day = 24 * 60 * 60 * 1000;

let lastPhone = 3_000_000_000;

async function addContact(name: string, contactTypeId = CLIENT, phone = String(++lastPhone), countryId = 1) {
  const contact = {name, phone, countryId, contactTypeId, originId: 1};
  return (await shop.post(`/core/contacts/${shop.store.id}`, contact)).body[0].id as string;
}

/** A sale on credit to a client, an expense on credit with a supplier. */
async function owe(contactId: string, value: number, transactionTypeId = CLIENT) {
  const debt = {transactionTypeId, transactionStatusId: 2, paymentTypeId: 6, description: `Por ${value}`};
  const transaction = {...debt, value, contactId, date: Date.now() - day, storeId: shop.store.id};
  return (await shop.post('/core/transactions', {transaction})).body.id as string;
}

const press = (name: string | RegExp) => act(async () => void fireEvent.press(screen.getByRole('button', {name})));
const openDebts = (contactId: string, session = {}) =>
  renderInApp('DebtDetail', {debt: {contactId, contactName: 'x', amount: 0, transactionCount: 1}}, {shop, session});

it('lists who owes what, searches by name and opens the debts', async () => {
  shop = await openShop({name: 'La Esquina'});
  const supplier = await addContact('Lácteos', SUPPLIER);
  await owe(await addContact('Marta'), 50_000);
  await owe(await addContact('Mario'), 30_000.5);
  await owe(supplier, 9_000, SUPPLIER);
  await renderInApp(<Debts />, {shop});

  expect(screen.getByText('$80.000,5')).toBeVisible();
  expect(screen.getByText('2 Clientes')).toBeVisible();
  expect(screen.getAllByTestId('debt-item')).toHaveLength(2);

  act(() => navigationRef.setParams({topbarSearch: 'mart'} as never));
  await waitFor(() => expect(screen.getAllByTestId('debt-item')).toHaveLength(1));
  expect(screen.queryByText('2 Clientes')).toBeNull();

  fireEvent.press(screen.getByRole('tab', {name: 'Por pagar'}));
  expect(await screen.findByText('1 Proveedor')).toBeVisible();
  act(() => navigationRef.setParams({topbarSearch: 'lác'} as never));
  fireEvent.press(await screen.findByText('Lácteos'));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('DebtDetail'));
  expect(await screen.findByText('Por 9000')).toBeVisible();
  expect(screen.queryByText('Enviar recordatorio')).toBeNull();
});

it('shows what is left of a debt, and counts those of all pages', async () => {
  const contactId = await addContact('Pedro');
  for (let count = 0; count < 24; count++) await owe(contactId, 10);
  const transactionId = await owe(contactId, 100);
  await shop.post('/core/payments', [{id: 'p', transactionId, value: 40.2, date: 1, paymentTypeId: 1}]);
  await openDebts(contactId);

  const row = within(screen.getByRole('button', {name: /Por 100/}));
  expect(row.getByText('$59,8')).toBeVisible();
  expect(row.getByText('$100')).toHaveStyle({textDecorationLine: 'line-through'});
  expect(screen.getByText('$299,8')).toBeVisible();
  expect(screen.getByText('25')).toBeVisible();
});

it('names how a payment was made, also in a way of only some countries, and its day in the store', async () => {
  const BIZUM = 17;
  const contactId = await addContact('Ana');
  const transactionId = await owe(contactId, 90);
  const date = Date.UTC(2026, 2, 6, 4);
  await shop.post('/core/payments', [{id: 'bizum', transactionId, value: 40, date, paymentTypeId: BIZUM}]);
  await openDebts(contactId, {store: {...shop.store, countryId: COUNTRIES.ESPANA}});
  fireEvent.press(screen.getByRole('tab', {name: 'Abonos'}));
  expect(await screen.findByText('Bizum ·')).toBeVisible();
  expect(screen.getByText('06 mar 2026')).toBeVisible();
});

it('tells who may not record a payment at the first press', async () => {
  const contactId = await addContact('Inés');
  await owe(contactId, 10);
  const debt = {contactId, contactName: 'Inés', amount: 10, transactionCount: 1};
  const options = {shop, session: {permissions: []}};
  const screens = {
    DebtDetail: () => renderInApp('DebtDetail', {debt}, options),
    ContactDetailV2: () => renderInApp('ContactDetailV2', {contactId, contact_type_id: CLIENT}, options),
  };
  for (const [name, open] of Object.entries(screens)) {
    act(() => useToastStore.getState().hideToast());
    await open();
    await press('Registrar abono');
    expect(useToastStore.getState().toast.title).toBe('No tienes permisos para realizar esta acción');
    expect(navigationRef.getCurrentRoute()?.name).toBe(name);
  }
});

it('keeps the loaded debts when the next page fails, and waits for the user to try again', async () => {
  const contactId = await addContact('Olga');
  for (let value = 1; value < 26; value++) await owe(contactId, value);
  const {result} = renderHookInApp(() => useGetTransactionsByContact({contactId, type: 'debts'}), {shop});
  await waitFor(() =>
    expect(result.current).toMatchObject({loadMore: expect.any(Function), transactions: {length: 20}}),
  );

  failRequests({path: '/core/transactions/stores', status: 500});
  act(() => void result.current.loadMore?.());
  await waitFor(() => expect(result.current.hasMoreFailed).toBe(true));
  expect(result.current).toMatchObject({loadMore: undefined, isError: false, transactions: {length: 20}});

  server.backend.switches.restore();
  act(() => result.current.tryMoreAgain());
  await waitFor(() => expect(result.current).toMatchObject({loadMore: undefined, transactions: {length: 25}}));
});

it('shows a new debt also when older ones are asked for during the refresh', async () => {
  const contactId = await addContact('Nora');
  for (let value = 1; value < 22; value++) await owe(contactId, value);
  const {result} = renderHookInApp(() => useGetTransactionsByContact({contactId, type: 'debts'}), {shop});
  await waitFor(() => expect(result.current.transactions).toHaveLength(20));

  await owe(contactId, 500);
  act(() => {
    void result.current.refetch();
    result.current.tryMoreAgain();
  });
  await waitFor(() => expect(result.current.transactions[0]).toMatchObject({value: 500}));
});

it.each([
  {phone: '300 123 4567', countryId: 1, sentTo: '+573001234567'},
  {phone: '+57 300 123 4567', countryId: 1, sentTo: '+573001234567'},
  {phone: '55 1234 5678', countryId: 2, sentTo: '+525512345678'},
])('reminds $phone of what is left to pay', async ({phone, countryId, sentTo}) => {
  const contactId = await addContact(`Ana ${phone}`, CLIENT, phone, countryId);
  const transactionId = await owe(contactId, 100);
  await shop.post('/core/payments', [{id: phone, transactionId, value: 30, date: 1, paymentTypeId: 1}]);
  const compose = jest.spyOn(outsideApps, 'composeSms').mockResolvedValue();
  await openDebts(contactId);

  await press('SMS');
  await press('Enviar recordatorio');
  expect(compose).toHaveBeenCalledWith({
    phone: sentTo,
    message: expect.stringMatching(new RegExp(`^Hola Ana .*pendientes de \\$70 con La Esquina`, 's')),
  });
});

it('leaves settled debts out of the picture that a client gets', async () => {
  const contactId = await addContact('Buen cliente');
  for (const [value, paid] of [
    [500, 500],
    [100, 30],
  ] as const) {
    const transactionId = await owe(contactId, value);
    await shop.post('/core/payments', [{id: `of ${value}`, transactionId, value: paid, date: 1, paymentTypeId: 1}]);
  }
  await openDebts(contactId);

  await press('Whatsapp');
  for (const line of ['Pendiente: $70', 'Deuda neta: $100', 'Abonado: $30'])
    expect(screen.getByText(line)).toBeVisible();
});

it('offers no message to a client without a phone, nor a reminder to a deleted supplier', async () => {
  const client = await addContact('Sin número', CLIENT, '');
  await owe(client, 5);
  await openDebts(client);
  expect(screen.getByRole('button', {name: 'Whatsapp'})).toBeVisible();
  expect(screen.queryByRole('button', {name: 'SMS'})).toBeNull();
  screen.unmount();

  const supplier = await addContact('Cerrado', SUPPLIER);
  await owe(supplier, 5, SUPPLIER);
  await shop.delete(`/core/contacts/${shop.store.id}/${supplier}`);
  await openDebts(supplier);
  expect(screen.getByText('Por 5')).toBeVisible();
  expect(screen.queryByText('Enviar recordatorio')).toBeNull();
});

it('says that debts failed to load, and tries again', async () => {
  const contactId = await addContact('Lucía');
  await owe(contactId, 7);
  failRequests({path: `/core/balance/${shop.store.id}/contacts`, status: 500});
  await openDebts(contactId);
  expect(screen.getByText('Ocurrió un error al cargar las deudas')).toBeVisible();
  server.backend.switches.restore();
  await press('Intentar de nuevo');
  expect(await screen.findByText('Por 7')).toBeVisible();
});
