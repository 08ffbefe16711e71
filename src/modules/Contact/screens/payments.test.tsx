import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {failRequests, openShop, pressEnabled, renderInApp, sentTo, type Shop} from '@/testing/renderInApp';

let shop: Shop;
let clients = 0;

beforeAll(async () => {
  shop = await openShop();
});

async function addClient() {
  const client = {name: `Marta ${++clients}`, phone: String(clients), countryId: 1, contactTypeId: 1, originId: 1};
  return (await shop.post(`/core/contacts/${shop.store.id}`, client)).body[0].id as string;
}

/** Records sales on credit; the first amount is that of the oldest. */
async function owe(contactId: string, amounts: number[]) {
  const ids: string[] = [];
  for (const [index, value] of amounts.entries()) {
    const sale = {transactionTypeId: 1, transactionStatusId: 2, paymentTypeId: 6, description: `Venta ${index}`};
    const transaction = {...sale, value, contactId, date: Date.now() - 60_000 + index, storeId: shop.store.id};
    ids.push((await shop.post('/core/transactions', {transaction})).body.id);
  }
  return ids;
}

async function readDebts(contactId: string) {
  const {body} = await shop.get(`/core/transactions/stores/${shop.store.id}/debts?page=1&contactId=${contactId}`);
  return Object.fromEntries((body as {description: string; debt: number}[]).map((row) => [row.description, row.debt]));
}

const pay = (transactionId: string, value: number) =>
  shop.post('/core/payments', [{id: `${transactionId}-${value}`, transactionId, value, date: 1, paymentTypeId: 1}]);

const readPayments = async (transactionId: string) =>
  (await shop.get(`/orchestrator/payment/by-transaction/${transactionId}`)).body as {
    id: string;
    value: number;
    date: number;
  }[];

async function typeAmount(keys: string) {
  fireEvent.press(screen.getByRole('button', {name: /^Valor/}));
  for (const key of ['Borrar todo', ...keys]) fireEvent.press(screen.getByRole('button', {name: key}));
  await pressEnabled('=');
}

const expectLeft = () => waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Home'));

it('settles the oldest of 25 debts first, to the last cent', async () => {
  const contactId = await addClient();
  await owe(
    contactId,
    Array.from({length: 25}, () => 10.1),
  );
  await renderInApp('CreateGlobalPayment', {contactId}, {shop});

  await typeAmount('237.35');
  await pressEnabled('Registrar abono');
  await expectLeft();
  expect(await readDebts(contactId)).toEqual({'Venta 23': 5.05, 'Venta 24': 10.1});
});

it('asks before it leaves out what exceeds the debts', async () => {
  const contactId = await addClient();
  await owe(contactId, [69.9, 0.1]);
  await renderInApp('CreateGlobalPayment', {contactId}, {shop});

  await typeAmount('70.1');
  await pressEnabled('Registrar abono');
  expect(await screen.findByText('El valor digitado supera el total de la deuda por $0,1')).toBeVisible();
  await pressEnabled('Cancelar');
  expect(await screen.findByText('Quedan $70 por pagar')).toBeVisible();
  await pressEnabled('Registrar abono');
  await pressEnabled('Cancelar');
  expect(Object.keys(await readDebts(contactId))).toHaveLength(2);

  await typeAmount('90');
  await pressEnabled('Registrar abono');
  await pressEnabled('Continuar');
  await expectLeft();
  expect(await readDebts(contactId)).toEqual({});
});

it('drops an amount only when the user says so, and asks nothing once it is cleared', async () => {
  const contactId = await addClient();
  await owe(contactId, [100]);
  await renderInApp('CreateGlobalPayment', {contactId}, {shop});
  const goBack = () => act(() => navigationRef.goBack());

  await typeAmount('20');
  goBack();
  expect(navigationRef.getCurrentRoute()?.name).toBe('ConfirmDiscard');
  fireEvent.press(await screen.findByText('Cancelar'));
  expect(screen.getByText('$20')).toBeVisible();

  await typeAmount('');
  goBack();
  await expectLeft();
});

it.each([
  {then: 'the same again', paid: 60},
  {then: 'a corrected amount', corrected: '90', paid: 90},
  {then: 'more than another phone has left', corrected: '90', elsewhere: 30, paid: 60},
])('pays once when an answer is lost and $then is sent', async ({corrected, elsewhere = 0, paid}) => {
  const contactId = await addClient();
  const [debtId] = await owe(contactId, [100]);
  await renderInApp('CreateGlobalPayment', {contactId}, {shop});
  failRequests({method: 'POST', path: '/core/payments', status: 503, afterwards: true, times: 3});

  await typeAmount('60');
  await pressEnabled('Registrar abono');
  expect(await screen.findByText('Ocurrió un error al cargar la información')).toBeVisible();
  if (elsewhere) await pay(debtId!, elsewhere);
  if (corrected) await typeAmount(corrected);
  const pressedAt = Date.now();
  await pressEnabled('Registrar abono');
  await expectLeft();
  expect(await readDebts(contactId)).toEqual({'Venta 0': 100 - paid - elsewhere});
  // A date that nobody picked is that of saving, and changes nothing in what was typed.
  const payment = (await readPayments(debtId!)).find(({value}) => value === paid);
  expect(payment!.date >= pressedAt).toBe(paid === Number(corrected));
});

it.each([
  {paid: 70, problem: 'Alguien más registró un abono. Ahora quedan $30 por pagar.'},
  {paid: 100, problem: 'Ya no queda nada por pagar'},
])('says what is left once another phone has paid $paid', async ({paid, problem}) => {
  const [transactionId] = await owe(await addClient(), [100]);
  await renderInApp('CreatePayment', {transactionId: transactionId!, amount: '100'}, {shop});
  await pay(transactionId!, paid);

  await pressEnabled('Registrar abono');
  expect(await screen.findByText(problem)).toBeVisible();
  expect(await readPayments(transactionId!)).toHaveLength(1);

  await pressEnabled('Registrar abono');
  if (paid < 100) {
    await pressEnabled('Continuar');
    await expectLeft();
  } else {
    await waitFor(() => expect(screen.getAllByText(problem)).toHaveLength(2));
  }
  const stored = (await readPayments(transactionId!)).map(({value}) => value);
  expect(stored.sort()).toEqual(paid < 100 ? [30, 70] : [100]);
});

it('keeps the typed amount of a first payment that failed, and pays it once', async () => {
  const [transactionId] = await owe(await addClient(), [100]);
  await renderInApp('CreatePayment', {transactionId: transactionId!}, {shop});
  await typeAmount('30');
  failRequests({method: 'POST', path: '/core/payments', status: 503, times: 3, afterwards: true});
  await pressEnabled('Registrar abono');
  await waitFor(() => expect(sentTo('POST /core/payments').length).toBeGreaterThan(2));
  await pressEnabled('Registrar abono');
  await expectLeft();
  expect((await readPayments(transactionId!)).map(({value}) => value)).toEqual([30]);
});

it('changes a payment up to what the others leave open', async () => {
  const [transactionId] = await owe(await addClient(), [100]);
  await pay(transactionId!, 30);
  await pay(transactionId!, 40);
  const {id: paymentId} = (await readPayments(transactionId!)).find(({value}) => value === 40)!;
  await renderInApp('EditPayment', {transactionId: transactionId!, paymentId}, {shop});
  expect(screen.getByRole('button', {name: 'Guardar cambios'})).toBeDisabled();

  await typeAmount('80');
  await pressEnabled('Guardar cambios');
  expect(await screen.findByText('El valor digitado supera el total de la deuda por $10')).toBeVisible();
  await pressEnabled('Continuar');
  await expectLeft();
  expect((await readPayments(transactionId!)).map(({value}) => value).sort()).toEqual([30, 70]);
  expect(sentTo('PUT /core/payments').at(-1)?.body).toEqual([
    expect.objectContaining({id: paymentId, transactionId, userId: shop.userId, paymentTypeId: '1', date: 1}),
  ]);
});

it('raises a payment no further than another phone has left open, and keeps the name of there', async () => {
  const [transactionId] = await owe(await addClient(), [100]);
  await pay(transactionId!, 40);
  const [payment] = await readPayments(transactionId!);
  await renderInApp('EditPayment', {transactionId: transactionId!, paymentId: payment!.id}, {shop});
  await pay(transactionId!, 50);
  await shop.put('/core/payments', [{...payment, description: 'Quincena'}]);

  await typeAmount('100');
  await pressEnabled('Guardar cambios');
  expect(await screen.findByText('Alguien más registró un abono. Ahora quedan $50 por pagar.')).toBeVisible();
  await pressEnabled('Guardar cambios');
  await pressEnabled('Continuar');
  await expectLeft();
  const stored = await readPayments(transactionId!);
  expect(stored.find(({id}) => id === payment!.id)).toMatchObject({value: 50, description: 'Quincena'});
});

it('shows a changed payment with its method, though the line is too weak to fetch it', async () => {
  const [transactionId] = await owe(await addClient(), [100]);
  await pay(transactionId!, 40);
  const [payment] = await readPayments(transactionId!);
  const params = {transactionId: transactionId!, paymentId: payment!.id};
  await renderInApp('EditPayment', params, {shop});
  fireEvent.press(screen.getByRole('radio', {name: 'Nequi'}));
  failRequests({path: '/orchestrator/payment/by-transaction', status: 503});
  await pressEnabled('Guardar cambios');
  await expectLeft();
  act(() => navigationRef.navigate('EditPayment', params));
  expect(await screen.findByRole('radio', {name: 'Nequi'})).toBeChecked();
});

it('keeps a payment of a settled debt within it', async () => {
  const [transactionId] = await owe(await addClient(), [60]);
  await pay(transactionId!, 60);
  const [payment] = await readPayments(transactionId!);
  await renderInApp('EditPayment', {transactionId: transactionId!, paymentId: payment!.id}, {shop});
  await typeAmount('600');
  await pressEnabled('Guardar cambios');
  expect(await screen.findByText('El valor digitado supera el total de la deuda por $540')).toBeVisible();
});

it('shows no form where there is nothing to fill in', async () => {
  const [transactionId] = await owe(await addClient(), [100]);
  await renderInApp('EditPayment', {transactionId: transactionId!, paymentId: 'gone'}, {shop});
  expect(await screen.findByText('Este movimiento ya no existe')).toBeVisible();
  expect(screen.queryByTestId('save-product-button')).toBeNull();
  screen.unmount();

  failRequests({path: '/core/transactions/stores', status: 500});
  await renderInApp('CreateGlobalPayment', {contactId: 'x'}, {shop});
  expect(await screen.findByRole('button', {name: 'Intentar de nuevo'})).toBeVisible();
  expect(screen.queryByTestId('save-product-button')).toBeNull();
});
