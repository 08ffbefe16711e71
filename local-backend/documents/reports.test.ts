/*
 * Exercises the document endpoints against one test backend that all tests share and that is reset
 * before each of them. The usual path is to sign in at a store, post a request, download the
 * address in the answer, and compare the rows read from it with the figures of the app's other
 * endpoints. The figures of the card terminal and the long PDF are also produced by calling
 * describeCharges and writePdf directly. Since a reset comes before every test, each one signs in
 * anew.
 */
import {Workbook} from 'exceljs';
import {ANA, LUIS, startTestBackend} from '../testClient';
import {describeCharges} from './describeCharges';
import {createFormats} from './formats';
import type {Report} from './Report';
import {writePdf} from './writePdf';

const server = startTestBackend();
afterAll(server.stop);
beforeEach(server.backend.reset);

const DAY = 24 * 60 * 60_000;
/**
 * The Spanish locale decides the names of sheets and labels that the tests look up, such as
 * 'Resumen'; with a locale in "pt" the summary would be called 'Resumo'.
 */
const here = {locale: 'es-CO', timezone: 'America/Bogota'};

/**
 * Needs a person who belongs to 'Tienda Sol'. For anybody else find gives undefined, and reading
 * its id throws here instead of sending a request without a store.
 */
async function signInAtShop(phoneNumber: string) {
  const person = await server.signIn(phoneNumber);
  return {...person, storeId: person.stores.find(({name}) => name === 'Tienda Sol').id as string};
}

/**
 * Sends neither key nor token, so a download that works shows that the address alone is enough to
 * open a report.
 */
async function download(address: string) {
  const response = await server.app.request(address);
  return {type: response.headers.get('content-type'), content: Buffer.from(await response.arrayBuffer())};
}

/** Reads the rows of a sheet by its name. */
async function openSpreadsheet(address: string) {
  const workbook = new Workbook();
  // The package's own types are older than Node's buffers.
  await workbook.xlsx.load((await download(address)).content as never);
  // The values of an exceljs row start at index 1, so the unused first place is cut off and row[0]
  // is column A. Rows without values are skipped, which keeps the blank lines of the summary out.
  // A sheet that does not exist reads as an empty list, not as an error.
  return (name: string) => {
    const rows: any[][] = [];
    workbook.getWorksheet(name)?.eachRow((row) => rows.push((row.values as unknown[]).slice(1)));
    return rows;
  };
}

it('lists every product with its value, and texts as they are but for what a spreadsheet can not hold', async () => {
  const ana = await signInAtShop(ANA);
  const {storeId} = ana;
  // The name looks like a formula and has to come back as plain text. The value of the row is 2 ×
  // 7.25 = 14.5, counted at cost and not at price.
  await ana.post('/core/v3/products', {storeId, name: '=1+1', price: 10.5, cost: 7.25, stock: 2, variants: []});
  // The sign U+FFFE is dropped on writing, so the name is expected as 'Pedido'. A stock of -3 at a
  // cost of 7 counts as 0 in the value of the inventory, not as -21.
  await ana.post('/core/v3/products', {storeId, name: 'Pedi\uFFFEdo', price: 10, cost: 7, stock: -3, variants: []});

  const {filePath} = (await ana.post('/orchestrator/inventory/generate-excel', {storeId, ...here})).body;
  const readSheet = await openSpreadsheet(filePath);
  const [summary, products] = [readSheet('Resumen'), readSheet('Productos')];
  const {inventoryValue, totalReferences} = (await ana.get(`/core/inventory/summary/${storeId}`)).body;
  expect(summary).toContainEqual(['Referencias', totalReferences]);
  expect(summary).toContainEqual(['Valor del inventario', inventoryValue]);
  // Column 7 holds the value of each row. Only the heading is cut off, because this sheet has no
  // row of totals; with one, the sum would come out doubled.
  expect(products.slice(1).reduce((sum, row) => sum + row[6], 0)).toBe(inventoryValue);
  expect(products).toContainEqual(['=1+1', undefined, undefined, 10.5, 7.25, 2, 14.5]);
  expect(products).toContainEqual(['Pedido', undefined, undefined, 10, 7, -3, 0]);
  // A variant has a row of its own, with its options in brackets after the name: 5 units at a cost
  // of 5,000 make 25,000.
  expect(products).toContainEqual(['Medias (Negro / L)', undefined, undefined, 8_000, 5_000, 5, 25_000]);
});

it('opens a report by an address that nobody can guess, and makes none without the right', async () => {
  const ana = await signInAtShop(ANA);
  const request = {storeId: ana.storeId, ...here};
  const {filePath} = (await ana.post('/orchestrator/inventory/generate-pdf', request)).body;
  expect(filePath).toMatch(/^http:\/\/localhost\/files\/[\w-]{32}\/inventario\.pdf$/);
  const {type, content} = await download(filePath);
  // Every PDF starts with the signs '%PDF-', and latin1 turns each byte into exactly one letter,
  // so the first five bytes can be compared as text.
  expect([type, content.toString('latin1', 0, 5)]).toEqual(['application/pdf', '%PDF-']);

  const luis = await signInAtShop(LUIS);
  const range = {firstDate: Date.now() - DAY, secondDate: Date.now()};
  // The first request is the very one that worked for Ana, so the refusal comes from what Luis may
  // do and not from the body.
  const answers = [
    await luis.post('/orchestrator/inventory/generate-pdf', request),
    await luis.post('/orchestrator/reports/v3/generate-pdf/balance', {payload: {...request, ...range}}),
    await luis.post('/orchestrator/generate_report/generate-report-transaction', {
      storeId: ana.storeId,
      startDate: '2026-01-01',
      endDate: '2026-01-01',
    }),
  ];
  expect(answers.map(({status}) => status)).toEqual([403, 403, 403]);
});

it('reports the balance that the app shows, with every movement of the range', async () => {
  const ana = await signInAtShop(ANA);
  // Changes the name in the table of employees only. The last check expects 'Lucho', so the report
  // has to show the name that a person has now.
  server.backend.db.run("UPDATE employees SET name = 'Lucho' WHERE name = 'Luis Paz'");
  const range = {firstDate: Date.now() - 30 * DAY, secondDate: Date.now()};
  const payload = {storeId: ana.storeId, ...here, ...range};
  const {filePath} = (await ana.post('/orchestrator/reports/v3/generate-excel/balance', {payload})).body;
  const readSheet = await openSpreadsheet(filePath);

  const query = `startDate=${range.firstDate}&endDate=${range.secondDate}`;
  const {sales, spendings, utility} = (await ana.get(`/core/balance/${ana.storeId}?${query}`)).body;
  // Each row of the summary becomes a label with its value. Lines of a single cell, such as the
  // name of the store, end up as keys with undefined and do no harm.
  const figures = Object.fromEntries(readSheet('Resumen'));
  expect(figures.Ventas + figures.Abonos).toBe(sales);
  expect(figures.Gastos).toBe(spendings);
  expect(figures['Balance total registrado']).toBe(utility);
  // The last row of the sheet holds the totals, in the order of sales, payments of debts,
  // spendings and balance.
  expect(readSheet('Métodos de pago').at(-1)).toEqual(['Total', figures.Ventas, figures.Abonos, spendings, utility]);
  const categories = readSheet('Gastos por categoría').slice(1, -1);
  expect(categories.reduce((sum, [, spent]) => sum + spent, 0)).toBe(spendings);
  // Cuts off the heading and the row of totals, which would otherwise be added to the movements
  // that it sums up.
  const rows = readSheet('Movimientos').slice(1, -1);
  expect(rows.reduce((sum, row) => sum + row[6], 0)).toBe(utility);
  expect(rows.every(([date]) => date instanceof Date)).toBe(true);
  expect(rows.map((row) => row[4])).toEqual(expect.arrayContaining(['Ana Ruiz', 'Lucho']));
});

it('sends the balance by e-mail, once for each request', async () => {
  const ana = await signInAtShop(ANA);
  const payload = {storeId: ana.storeId, ...here, firstDate: Date.now() - DAY, secondDate: Date.now()};
  const key = server.newKey();
  const request = {payload, email: 'ana@tallimo.example'};
  for (const format of ['pdf', 'pdf', 'excel']) {
    // Both PDF requests carry the same key and the spreadsheet gets a new one, so three requests
    // that all answer 200 leave only two mails.
    const headers = format === 'pdf' ? key : server.newKey();
    const answer = await ana.post(`/orchestrator/reports/v3/generate-${format}/balance`, request, headers);
    expect(answer).toMatchObject({status: 200, body: {}});
  }
  const mails = server.backend.outbox.list().filter(({kind}) => kind === 'email');
  // The outbox lists the newest mail first, hence the spreadsheet before the PDF. Only the last
  // part of the file's address is compared, as the part before it differs each time.
  expect(mails.map(({to, files}) => [to, files?.[0]?.split('/').at(-1)])).toEqual([
    ['ana@tallimo.example', 'reporte-de-balance.xlsx'],
    ['ana@tallimo.example', 'reporte-de-balance.pdf'],
  ]);
});

describe('the report of debts', () => {
  const path = '/orchestrator/transaction/generate-excel/debts';
  // Read while the tests are being collected, before any hook runs. The backend therefore has to
  // be started at the top of the module and not in a beforeAll.
  const {API_KEY, API_SECRET_KEY} = server.backend.settings;
  // This endpoint takes the key as the bearer and the person's token in a header of its own, so
  // the requests can not go through the post of a signed-in person.
  const ask = (token: string, body: object, key = API_KEY) =>
    server.send('POST', path, body, {headers: {Authorization: `Bearer ${key}`, 'x-user-token': token}});

  it('holds what is pending, of the chosen dates or of all', async () => {
    const ana = await signInAtShop(ANA);
    const read = async (dates: object = {}) =>
      openSpreadsheet((await ask(ana.token, {storeId: ana.storeId, ...here, ...dates})).body.filePath);
    const {salesDebts, spendingDebts, clientsTransactionsCount} = (await ana.get(`/core/balance/${ana.storeId}/debts`))
      .body;

    const everything = await read();
    expect(everything('Resumen').slice(-2)).toEqual([
      ['Por cobrar', salesDebts],
      ['Por pagar', spendingDebts],
    ]);
    // The two extra rows are the heading and the totals.
    expect(everything('Por cobrar')).toHaveLength(clientsTransactionsCount + 2);
    // With dates, only debts of the last seven days remain. The second and third columns are left
    // out of the comparison.
    const ofWeek = await read({firstDate: Date.now() - 7 * DAY, secondDate: Date.now()});
    expect(
      ofWeek('Por pagar')
        .slice(1)
        .map((row) => [row[0], ...row.slice(3)]),
    ).toEqual([
      ['Lácteos del Valle', 96_000, 0, 96_000],
      ['Total', 96_000, 0, 96_000],
    ]);
  });

  it('goes only to people of the store, and to a seller with the own debts', async () => {
    const luis = await signInAtShop(LUIS);
    const request = {storeId: luis.storeId, ...here};
    // A wrong key or an empty token gives 401; somebody who is signed in but does not belong to
    // the store gets 403.
    expect((await ask(luis.token, request, API_SECRET_KEY)).status).toBe(401);
    expect((await ask('', request)).status).toBe(401);
    expect((await ask((await server.signUp('+573009998877')).token, request)).status).toBe(403);

    const readSheet = await openSpreadsheet((await ask(luis.token, request)).body.filePath);
    expect(
      readSheet('Por cobrar')
        .slice(1, -1)
        .map(([client]) => client),
    ).toEqual(['Andrés Felipe Rojas']);
  });
});

it('adds up what the card terminal charged, kept and paid out', async () => {
  const ana = await signInAtShop(ANA);
  const {db} = server.backend;
  // The id and the date are split off, so that the rest can be copied into a second sale with an
  // id of its own and the same date.
  const {id, date, ...sale} = db.get<{id: string; date: number; value: number; paymentsData: string}>(
    'SELECT * FROM transactions WHERE paymentTypeId = 12 AND transactionStatusId = 1',
  )!;
  // Some terminals tell only their fees.
  const paymentsData = {fees: {fee_credit_card: 300, tax_reteica: 20.5}, tdc_last: '1234'};
  db.insert('transactions', {...sale, id: 'second', date, value: 10_000, paymentsData});

  const formats = createFormats(db, ana.storeId, here);
  const member = {...ana, role: 1, permissions: [], isLimited: false};
  const {figures, tables} = describeCharges(db, member, {startDate: date, endDate: date}, formats);
  const {transaction_net_amount: net} = JSON.parse(sale.paymentsData);
  // The three figures are charged, kept and paid out. The second sale names no net amount, so it
  // follows from the fees: 300 + 20.5 = 320.5 kept, and 10,000 - 320.5 = 9,679.5 paid out. Kept
  // and paid out together make up what was charged.
  expect(figures.map(({value}) => value)).toEqual([sale.value + 10_000, sale.value - net + 320.5, net + 9_679.5]);
  expect(tables[0]?.rows.find((row) => row[3] === '•••• 1234')?.slice(-3)).toEqual([10_000, 320.5, 9_679.5]);

  // The endpoint wants calendar days and not moments. The day is written with the store's formats,
  // so that it is the day on which the sale took place there.
  const day = formats.date(date, 'yyyy-MM-dd');
  const request = {storeId: ana.storeId, startDate: day, endDate: day};
  const {url} = (await ana.post('/orchestrator/generate_report/generate-report-transaction', request)).body;
  expect((await download(url)).type).toBe('application/pdf');
});

it('lets other work in while it writes a long report', async () => {
  const {storeId} = await signInAtShop(ANA);
  const row = ['2 Gaseosa 1,5 L, 1 Pan tajado, 3 Chocolatina, 1 Café molido 250 g, 1 Sal 1 kg', 24_300];
  const report: Report = {
    title: 'Ventas',
    figures: [],
    tables: [
      {
        title: 'Ventas',
        columns: [
          {title: 'Concepto', kind: 'text', share: 1},
          {title: 'Valor', kind: 'money'},
        ],
        rows: Array.from({length: 5_000}, () => row),
      },
    ],
    formats: createFormats(server.backend.db, storeId, here),
  };
  let turns = 0;
  // A timer can fire only when the running code gives way. The count would stay at 0 if the report
  // were written in one go.
  const work = setInterval(() => (turns += 1), 0);
  await writePdf(report);
  clearInterval(work);
  expect(turns).toBeGreaterThan(5);
});
