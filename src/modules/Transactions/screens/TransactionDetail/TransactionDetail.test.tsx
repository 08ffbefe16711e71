/*
 * Opens the detail screen inside the app and checks what it shows and where its buttons lead. Each
 * case first stores a transaction, mostly through `record`, then renders the screen with the ids
 * it got back. The card is compared as one comma-joined string from `readSummary`, and navigation
 * as the name and params from `getRoute`. The shop and its contact are created once and shared, so
 * records pile up and a test must go by its own ids.
 */
import {failRequests, openShop, press, renderInApp, server} from '@/testing/renderInApp';
import {act, fireEvent, screen, within} from '@testing-library/react-native';
import type {ReactTestInstance} from 'react-test-renderer';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {queryClient} from '@/modules/core/query/queryClient';
import {ROLE} from '@/modules/core/tables/roles';
import {useToastStore} from '@/modules/core/toast/useToast';
import {printerConfigStore} from '@/modules/Transactions/printing/printerConfigStore';
import {SpendCategory} from '@/modules/Transactions/transactionEnumerations';
import {printer} from '@/platform/printer';

/**
 * Filled in `beforeAll`, so neither can be read while the tests are being declared, for instance
 * in an `it.each` table.
 */
let shop: Awaited<ReturnType<typeof openShop>>;
let contactId: string;

beforeAll(async () => {
  shop = await openShop();
  const marta = {name: 'Marta', phone: '300', countryId: 1, contactTypeId: 1, originId: 1};
  contactId = (await shop.post(`/core/contacts/${shop.store.id}`, marta)).body[0].id;
});

/**
 * These go into `fields`, which `record` spreads over its defaults. `PAID` is already among those
 * defaults; `ON_CREDIT` replaces both of its keys.
 */
const SALE = {transactionTypeId: 1};
const EXPENSE = {transactionTypeId: 2};
const PAID = {transactionStatusId: 1, paymentTypeId: 1};
const ON_CREDIT = {transactionStatusId: 2, paymentTypeId: 6};
/**
 * Two of these sell for 2 × 60 = 120 and cost 2 × 40 = 80, which leaves a gain of 40 before any
 * discount.
 */
const rice = {name: 'Arroz', price: 60, cost: 40, amount: 2};
/**
 * `part` is a share of the price and not a sum: 0.1 on a sale of 100 takes off 10 and leaves the
 * recorded value of 90.
 */
const takeOff = (part: number) => [{id: 'd', name: 'discount', value: part}];

interface Recorded {
  fields: object;
  /**
   * Sent beside the transaction in the request, not inside it: products, discounts or a tip.
   */
  lists?: object;
  /**
   * The amounts of the payments to add, in order. Only the id of the first is given back.
   */
  paid?: number[];
}

/** Gives the id of the transaction, and those of its payments. */
async function record({fields, lists, paid = []}: Recorded, seller: Pick<typeof shop, 'post'> = shop) {
  // `fields` comes last so that a case can override any default, the date and the payment type
  // included.
  const transaction = {...PAID, date: Date.now(), description: '', contactId, storeId: shop.store.id, ...fields};
  const {id} = (await seller.post('/core/transactions', {transaction, ...lists})).body;
  const payments = paid.map((value, index) => ({
    id: `${id} ${index}`,
    transactionId: id,
    value,
    date: Date.now(),
    paymentTypeId: 4,
  }));
  // Payments need the id of the stored transaction, so they follow in a second request. The shop's
  // own session sends them, even when another `seller` recorded the sale.
  if (payments.length > 0) await shop.post('/core/payments', payments);
  // Without payments `paymentId` is undefined.
  return {transactionId: id as string, paymentId: payments[0]?.id};
}

/**
 * JSX with several pieces gives `children` as an array, so the pieces are joined to read as one
 * text. A single string goes through the same way.
 */
const readTexts = (element: ReactTestInstance) =>
  within(element)
    .getAllByText(/./)
    .map(({props}) => [props.children].flat().join(''));

/** What the card says from the amount on, without the names that are the same each time. */
const readSummary = () =>
  readTexts(screen.getByTestId('transaction-summary'))
    .slice(2)
    .filter((text) => !/ \| |^(Fecha y hora|Cliente|Proveedor|Marta|Empleado|Ana Ruiz)$/.test(text))
    .join(', ');

/**
 * The route in front at this moment. It is read afresh on each call, since a press changes it.
 */
const getRoute = () => {
  const {name, params} = navigationRef.getCurrentRoute()!;
  return [name, params];
};

// The expected sums follow from the records. With a tip: 120 of products, less 120 × 0.166667 ≈
// 20, plus 5 makes 105, and the gain is 100 − 80 = 20, without the tip. On credit, 0.4 − 0.1 is
// 0.30000000000000004 in floating point but has to read $0,3. Payments of 40 and 60 cover the debt
// of 100, so it turns to "Pagada" and the button for another payment goes away.
it.each([
  {
    kind: 'a sale with a discount',
    recorded: {fields: {...SALE, value: 90}, lists: {discounts: takeOff(0.1)}},
    summary: 'Valor total, $90, Pagada, Total venta, $100, Descuento, -$10, Método de pago, Efectivo',
  },
  {
    kind: 'a sale of products with a tip',
    recorded: {
      fields: {...SALE, value: 105},
      lists: {products: [rice], discounts: [{id: 'd', name: 'discount', value: 0.166667}], tip: {value: 5}},
    },
    summary:
      'Valor total, $105, Pagada, Total productos, $120, Descuento, -$20, Propina, $5, Método de pago, Efectivo, Referencias totales, 1, Ganancia, $20',
  },
  {
    kind: 'a sale on credit',
    recorded: {fields: {...SALE, ...ON_CREDIT, value: 0.4}, paid: [0.1]},
    summary: 'Deuda, $0,3, A crédito, Abonado, $0,1, Método de pago, Deuda, Registrar abono',
  },
  {
    kind: 'a sale that was paid off',
    recorded: {fields: {...SALE, ...ON_CREDIT, value: 100}, paid: [40, 60]},
    summary: 'Valor total, $100, Pagada, Abonado, $100, Método de pago, Deuda',
  },
  {
    kind: 'an expense',
    recorded: {
      fields: {...EXPENSE, value: 80, spendCategoryId: SpendCategory.RENT, description: 'Enero'},
      lists: {products: [rice]},
    },
    summary: 'Concepto, Enero, Valor total, $80, Método de pago, Efectivo, Categoría, Arriendo, Referencias totales, 1',
  },
  {
    kind: 'an expense on credit',
    recorded: {fields: {...EXPENSE, ...ON_CREDIT, value: 100}, paid: [40]},
    summary: 'Deuda, $60, A crédito, Total gasto, $100, Abonado, $40, Método de pago, Deuda, Registrar abono',
  },
])('sums up $kind', async ({recorded, summary}) => {
  const {transactionId} = await record(recorded);
  await renderInApp('TransactionDetail', {transactionId}, {shop});
  expect(readSummary()).toBe(summary);
});

it('shows what a sale earned to its owner alone', async () => {
  const {transactionId} = await record({fields: {...SALE, value: 120}, lists: {products: [rice]}});
  await renderInApp('TransactionDetail', {transactionId}, {shop, session: {userType: ROLE.ADMIN}});
  // The `$` in the pattern is what checks the absence: a gain listed after the number of products
  // would make the match fail.
  expect(readSummary()).toMatch(/Referencias totales, 1$/);
});

it('shows a payment by itself, and leads on to what it was made on', async () => {
  const fields = {...SALE, ...ON_CREDIT, value: 120, description: 'Mercado'};
  const debt = {fields, lists: {products: [rice]}, paid: [30, 20]};
  // Two payments, so that the card must tell the one shown (30) from the total paid (30 + 20 =
  // 50). The sale gains 120 − 80 = 40, and the expected 10 is the share of this payment: 40 × 30 /
  // 120.
  const {transactionId, paymentId} = await record(debt);
  await renderInApp('TransactionDetail', {transactionId, paymentId, isPayment: true}, {shop});
  expect(screen.getByText('Detalle del abono')).toBeVisible();
  expect(readSummary()).toBe(
    'Abono, $30, Pagado, Abonado, $50, Ganancia, $10, Método de pago, Transferencia bancaria, Ver detalle de la venta',
  );

  // Found once and pressed twice in a row, as an impatient finger would do. Only one page may
  // open, which the single `goBack` below proves by landing on the payment again.
  const link = screen.getByRole('button', {name: 'Ver detalle de la venta'});
  fireEvent.press(link);
  fireEvent.press(link);
  expect(await screen.findByText('Mercado')).toBeVisible();
  expect(getRoute()).toEqual(['TransactionDetail', {transactionId}]);
  act(() => navigationRef.goBack());
  expect(getRoute()).toEqual(['TransactionDetail', {transactionId, paymentId, isPayment: true}]);
});

describe('the buttons', () => {
  // Leaves 0.3 open, so "Registrar abono" is on the page and the sale can still be edited.
  const debt = {fields: {...SALE, ...ON_CREDIT, value: 0.4}, paid: [0.1]};

  // A row without `recorded` uses the debt above. `extra` holds the params that go beyond the id:
  // the open amount is passed as the text "0.3", free of the floating point remainder of 0.4 −
  // 0.1.
  it.each([
    {button: 'Registrar abono', opens: 'CreatePayment', extra: {amount: '0.3'}},
    {button: 'Comprobante', opens: 'DownloadReceipt'},
    {button: 'Editar', opens: 'EditSale'},
    {button: 'Eliminar', opens: 'DeleteTransaction'},
    {recorded: {fields: {...EXPENSE, value: 8}}, button: 'Editar', opens: 'TransactionEditNewExpense'},
  ])('open $opens from a transaction', async ({recorded = debt, button, opens, extra}) => {
    const {transactionId} = await record(recorded);
    await renderInApp('TransactionDetail', {transactionId}, {shop});
    press(button);
    expect(getRoute()).toEqual([opens, {transactionId, ...extra}]);
  });

  it.each([
    {button: 'Editar', opens: 'EditPayment'},
    {button: 'Eliminar', opens: 'DeleteTransaction'},
  ])('open $opens from a payment', async ({button, opens}) => {
    // The payment covers the whole debt. The sale itself would lose its edit button by that, while
    // the payment keeps both of its own.
    const {transactionId, paymentId} = await record({...debt, paid: [0.4]});
    await renderInApp('TransactionDetail', {transactionId, paymentId, isPayment: true}, {shop});
    press(button);
    // The delete screen takes the payment's id under the name `transactionId`, and `isPayment`
    // tells it which kind of id that is. The edit screen needs both ids under their own names.
    const params = {
      EditPayment: {transactionId, paymentId},
      DeleteTransaction: {transactionId: paymentId, isPayment: true},
    };
    expect(getRoute()).toEqual([opens, params[opens as keyof typeof params]]);
  });

  it('leave a debt alone that was paid off', async () => {
    const {transactionId} = await record({...debt, paid: [0.4]});
    await renderInApp('TransactionDetail', {transactionId}, {shop});
    // One pattern covers both buttons, so the check fails if either of them is left.
    expect(screen.queryByRole('button', {name: /Editar|Registrar/})).toBeNull();
  });

  it('leave an old transaction alone, but not a payment of today', async () => {
    const {transactionId, paymentId} = await record(debt);
    // Two years back is well past the 18 months that the notice speaks of. The date is written
    // straight into the test backend after recording, and the payment keeps its date of today.
    const date = new Date().setFullYear(new Date().getFullYear() - 2);
    server.backend.db.update('transactions', transactionId, {date, createdAt: date});
    await renderInApp('TransactionDetail', {transactionId}, {shop});
    expect(screen.getByText(/más de 18 meses/)).toBeVisible();
    expect(screen.getByRole('button', {name: 'Editar'})).toBeDisabled();
    expect(screen.getByRole('button', {name: 'Eliminar'})).toBeDisabled();
    expect(screen.getByRole('button', {name: 'Comprobante'})).toBeEnabled();
    // The first page has to go before the second is rendered, or the queries below might still be
    // answered by the old one.
    screen.unmount();

    await renderInApp('TransactionDetail', {transactionId, paymentId, isPayment: true}, {shop});
    expect(screen.queryByText(/más de 18 meses/)).toBeNull();
    // The payment's own state decides here, although the sale beneath it stays locked.
    expect(screen.getByRole('button', {name: 'Editar'})).toBeEnabled();
    expect(screen.getByRole('button', {name: 'Eliminar'})).toBeEnabled();
  });

  it('leave what the card terminal charged alone, and say why', async () => {
    const charge = {storeId: shop.store.id, value: 8};
    // This endpoint creates the transaction as a terminal charge, which `record` can't do, so the
    // id is taken from its answer.
    const {body} = await shop.post('/orchestrator/transaction-pos/create-transaction-pos', charge);
    await renderInApp('TransactionDetail', {transactionId: body.id}, {shop});
    expect(screen.getByText(/cobraste con el datáfono/)).toBeVisible();
    expect(screen.getByRole('button', {name: 'Eliminar'})).toBeDisabled();
  });

  // The buttons stay enabled without the permission. A press has to leave the route as it was and
  // explain itself in a toast.
  it.each(['Editar', 'Eliminar', 'Registrar abono'])('refuse to "%s" without the right', async (button) => {
    const {transactionId} = await record(debt);
    await renderInApp('TransactionDetail', {transactionId}, {shop, session: {permissions: []}});
    press(button);
    expect(getRoute()[0]).toBe('TransactionDetail');
    expect(useToastStore.getState().toast.title).toBe('No tienes permisos para realizar esta acción');
  });

  // The second row has no `seller`, so `line` is undefined. That is also what the optional chain
  // at the end gives when no "Vendedor" is printed.
  it.each([
    {who: 'who sold, whoever prints it', seller: 'Vendedor: Luis Paz'},
    {who: 'no seller whose name did not load', isFailing: true},
  ])('print $who', async ({seller: line, isFailing}) => {
    // An employee records the sale and the shop's own session prints it, so a receipt that named
    // whoever prints would fail.
    const seller = await shop.hire(ROLE.EMPLOYEE);
    const {transactionId} = await record({fields: {...SALE, value: 8}}, seller);
    // Set before rendering, because the screen reads `isAvailable` to decide whether there is a
    // print button at all.
    jest.replaceProperty(printer, 'isAvailable', true);
    jest.spyOn(printer, 'connect').mockResolvedValue();
    const print = jest.spyOn(printer, 'printBill').mockResolvedValue();
    const selectedPrinter = {device_name: 'Cocina', inner_mac_address: '00:11'};
    printerConfigStore.setState({selectedPrinter, isPrinterConnected: true});
    // The failure must be in place before the screen asks for the employees, or the name would
    // load after all.
    if (isFailing) failRequests({path: '/employees', status: 500});
    await renderInApp('TransactionDetail', {transactionId}, {shop});
    // The async `act` lets the promises behind the press settle before the printed text is read.
    await act(async () => press('Imprimir'));
    expect(/Vendedor.*/.exec(print.mock.lastCall![0])?.[0]).toBe(line);
  });
});

describe('a page that can not be loaded anew', () => {
  // Refetches each detail query by the first part of its key and waits for the result, as nothing
  // on the screen is pressed to cause it.
  const refresh = () =>
    act(async () => void (await queryClient.refetchQueries({queryKey: ['get-transaction-detail']})));

  it('stays through an outage, until the sale is deleted elsewhere', async () => {
    const {transactionId} = await record({fields: {...SALE, value: 8}});
    await renderInApp('TransactionDetail', {transactionId}, {shop});
    // Only three requests fail, so the backend can answer again later in the test. After the
    // failed refetch the sale loaded before must still be on the page.
    failRequests({path: '/core/transactions', status: 503, times: 3});
    await refresh();
    expect(readSummary()).toMatch(/\$8/);

    // Deleted through the API and not the screen, so the app learns of it only from the next
    // refetch.
    await shop.delete(`/core/transactions/${transactionId}`);
    await refresh();
    expect(await screen.findByText('Este movimiento ya no existe')).toBeVisible();
    expect(screen.queryByRole('button', {name: 'Eliminar'})).toBeNull();
  });

  it('shows no payment of $0 in place of one that was deleted elsewhere', async () => {
    const debt = {fields: {...SALE, ...ON_CREDIT, value: 100}, paid: [30]};
    const {transactionId, paymentId} = await record(debt);
    // The sale still exists and only the payment is gone, so the page can't rely on the
    // transaction alone to notice.
    await shop.delete(`/core/payments/${paymentId}`);
    await renderInApp('TransactionDetail', {transactionId, paymentId, isPayment: true}, {shop});
    expect(await screen.findByText('Este movimiento ya no existe')).toBeVisible();
  });

  // Being offline has to take the buttons away along with the content, not just add a message.
  it('offers no buttons without a connection', async () => {
    const {transactionId} = await record({fields: {...SALE, value: 8}});
    await renderInApp('TransactionDetail', {transactionId}, {shop, isConnected: false});
    expect(screen.getByText('Parece que no estás conectado a internet')).toBeVisible();
    expect(screen.queryByRole('button', {name: 'Eliminar'})).toBeNull();
  });
});
