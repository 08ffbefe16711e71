/*
 * Checks receipts against the seeded books of a test backend, mostly by the words and amounts of
 * describeReceipt and at last by the files that the server gives. The backend starts once and is
 * reset before each test, so transactions posted in one don't reach the next. Sales are looked up
 * by their description, which therefore has to be found in the seed or be posted first.
 */
import {ROLE} from '@/modules/core/tables/roles';
import {findTransaction} from '../books/transactions';
import {idOf} from '../data/seed/chance';
import {ANA, LUIS, startTestBackend} from '../testClient';
import {describeReceipt} from './describeReceipt';
import {createFormats} from './formats';

const server = startTestBackend();
afterAll(server.stop);
beforeEach(server.backend.reset);

const {db} = server.backend;
const findSale = (description: string) =>
  db.get<{id: string}>('SELECT id FROM transactions WHERE description = :description', {description})!.id;

const readReceipt = (description: string, locale?: string) => readReceiptOf(findSale(description), locale);

/**
 * The time zone is fixed, so the expected hours don't depend on the machine that runs the tests.
 */
function readReceiptOf(id: string, locale = 'es-CO') {
  const sale = findTransaction(db, id);
  return describeReceipt(db, sale, createFormats(db, sale.storeId, {locale, timezone: 'America/Bogota'}));
}

it('shows how the total of a sale came about', () => {
  // toMatchObject lets other fields pass but compares arrays in full length, so this also shows
  // that the description is left out when there are products. The discount of 1,320 takes 13,200
  // down to 11,880.
  expect(readReceipt('2 Arroz 500 g, 1 Medias (Negro / L)')).toMatchObject({
    storeName: 'Tienda Sol',
    state: {label: 'Pagada'},
    details: [
      ['Vendedor', 'Ana Ruiz'],
      ['Método de pago', 'Efectivo'],
    ],
    products: [
      {name: 'Arroz 500 g', quantity: '2 × $2.600', total: '$5.200'},
      {name: 'Medias (Negro / L)', quantity: '1 × $8.000', total: '$8.000'},
    ],
    sums: [
      ['Total productos', '$13.200'],
      ['Descuento', '-$1.320'],
    ],
    result: ['Total', '$11.880'],
  });
});

it('says what is still owed after the payments', () => {
  const {sums, result, state} = readReceipt('Refrigerios del mes', 'pt-BR');
  // The words follow the reader's Portuguese while the amounts keep the form of the store's
  // country. 120,000 less 40,000 and 30,000 leaves 50,000.
  expect({result, state: state.label}).toEqual({result: ['Dívida', '$50.000'], state: 'A prazo'});
  expect(sums.map(([, amount]) => amount)).toEqual(['$120.000', '-$40.000', '-$30.000']);
});

it.each([
  {transactionStatusId: 1, label: 'PAGO EXITOSO'},
  {transactionStatusId: 3, label: 'En proceso'},
  {transactionStatusId: 6, label: 'PAGO RECHAZADO'},
])('says how a charge by card terminal went: $label', ({transactionStatusId, label}) => {
  // The seed must hold a terminal charge with each of the three statuses, or the lookup finds
  // nothing to read.
  const charge = db.get<{id: string}>(
    'SELECT id FROM transactions WHERE paymentTypeId = 12 AND transactionStatusId = :transactionStatusId',
    {transactionStatusId},
  );
  expect(readReceiptOf(charge!.id).state.label).toBe(label);
});

it('lists what an expense cost, in the hours of the reader', async () => {
  const ana = await server.signIn(ANA);
  const storeId = ana.stores[0].id;
  // Price and cost differ on purpose: only the cost gives 3 × 1,600 = 4,800, so a receipt that
  // used the price would fail.
  const line = {productId: idOf('Sal 1 kg at Tienda Sol'), name: 'Sal 1 kg', price: 2_200, cost: 1_600, amount: 3};
  await ana.post('/core/transactions', {
    transaction: {
      storeId,
      transactionTypeId: 2,
      transactionStatusId: 1,
      paymentTypeId: 1,
      value: 4_800,
      date: Date.parse('2026-03-01T03:30:00Z'),
      description: 'Sal',
    },
    products: [line],
  });
  // Bogota is five hours behind UTC, so 03:30 on the first of March is still 22:30 on the last of
  // February.
  expect(readReceipt('Sal')).toMatchObject({
    date: '28 feb 2026, 22:30',
    state: {label: 'Pagado'},
    products: [{quantity: '3 × $1.600', total: '$4.800'}],
    result: ['Total', '$4.800'],
  });
});

it('calls whoever sold as the store does, for many give no name themselves', async () => {
  const ana = await server.signIn(ANA);
  const storeId = ana.stores[0].id;
  const phone = '+573110000002';
  await ana.post(`/core/employees/create-employee/${storeId}`, {name: 'Eva Soto', phone, role: ROLE.EMPLOYEE});
  const sale = {storeId, transactionTypeId: 1, transactionStatusId: 1, paymentTypeId: 1, value: 500, date: Date.now()};
  // The new user signs up with the phone of the employee and gives no name, so "Eva Soto" can only
  // come from the store's own entry.
  await (await server.signUp(phone)).post('/core/transactions', {transaction: {...sale, description: 'Mesa 5'}});
  expect(readReceipt('Mesa 5').details).toContainEqual(['Vendedor', 'Eva Soto']);
});

it.each([
  {fileType: 'pdf', type: 'application/pdf', start: '%PDF-'},
  {fileType: 'jpg', type: 'image/jpeg', start: '\xff\xd8\xff'},
])('gives the receipt as $fileType to whoever may see the sale', async ({fileType, type, start}) => {
  const path = `/core/v1/transactions/${findSale('Pedido del catálogo')}/receipt`;
  const request = {timezone: 'America/Bogota', locale: 'es-CO', fileType};
  const {body} = await (await server.signIn(ANA)).post(path, request);

  const file = await server.app.request(body.filePath);
  expect(file.headers.get('content-type')).toBe(type);
  // Latin-1 turns each byte into one character, which lets the first bytes of a binary file be
  // compared as text.
  expect(Buffer.from(await file.arrayBuffer()).toString('latin1')).toMatch(new RegExp(`^${start}`));
  // The same request from a user without access to the sale must be refused.
  expect((await (await server.signIn(LUIS)).post(path, request)).status).toBe(403);
});
