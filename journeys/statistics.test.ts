/*
 * Compares the sums that the app shows or reports with sums worked out by other means. For four
 * ranges the rows behind the list are added up here first, and the Balance tab and the statistics
 * must then both arrive at those pairs of sales and expenses. The reports are held against the
 * Balance tab, or, where they go by e-mail, checked for their number, address and type. All days
 * are reckoned in Colombian time from one moment, read when the module loads.
 */
import {readFileSync} from 'node:fs';
import type {Page, Request} from '@playwright/test';
import {Workbook} from 'exceljs';
import {readStatistics} from './amounts';
import {askAsApp} from './askAsApp';
import {openBalance, readExpenses, readSales} from './balanceTab';
import {expect, test} from './fixtures';
import {chooseKind, choosePrevious} from './periods';
import {press} from './press';
import {owner, signIn} from './signIn';

// Whole errands, which take their time on a busy machine.
test.describe.configure({timeout: 120_000});

/**
 * Taking off five hours lets the UTC getters give the Colombian date: at 03:00 UTC on the 10th
 * they read 22:00 on the 9th.
 */
const now = new Date(Date.now() - 5 * 3_600_000);
const [year, month, today] = [now.getUTCFullYear(), now.getUTCMonth(), now.getUTCDate()];
/**
 * getUTCDay counts from Sunday as 0, so adding 6 modulo 7 gives the days since Monday: 0 on a
 * Monday, 6 on a Sunday. On Wednesday the 2nd the result is 0, the last day of the month before,
 * which Date.UTC resolves.
 */
const monday = today - ((now.getUTCDay() + 6) % 7);

/** When a day begins in Colombia, five hours after it does in UTC. Days and months may lie out of their bounds. */
const startOf = (ofMonth: number, day: number) => Date.UTC(year, ofMonth, day, 5);

async function chooseDays(page: Page, days: number[]) {
  await chooseKind(page, 'Rango personalizado');
  for (const day of days) {
    const date = new Date(startOf(month, day));
    // The days of the calendar are found by their full date in words. The time zone has to be
    // given, or a machine in a zone further west would name the day before.
    await press(page, date.toLocaleDateString('es-CO', {dateStyle: 'long', timeZone: 'America/Bogota'}));
  }
  await press(page, 'Guardar');
}

/** What is chosen, when it begins and when the next day begins. */
const ranges = [
  {
    // Ends are exclusive throughout: yesterday runs until today begins.
    choose: (page: Page) => choosePrevious(page, 'Diario'),
    start: startOf(month, today - 1),
    end: startOf(month, today),
  },
  {
    choose: (page: Page) => choosePrevious(page, 'Semanal'),
    start: startOf(month, monday - 7),
    end: startOf(month, monday),
  },
  {choose: (page: Page) => choosePrevious(page, 'Mensual'), start: startOf(month - 1, 1), end: startOf(month, 1)},
  {
    // The last day chosen counts in full, so the range ends where the day after it begins: from
    // nine days ago to three days ago makes seven days.
    choose: (page: Page) => chooseDays(page, [today - 9, today - 3]),
    start: startOf(month, today - 9),
    end: startOf(month, today - 2),
  },
];

/**
 * Rows with another status are listed too, but are left out of the sum.
 */
const PAID = 1;

/** Adds up what was paid, row by row, asking for the rows as the app did. */
async function addUpRows(listing: Request, transactionTypeId: number, {start, end}: {start: number; end: number}) {
  let sum = 0;
  // There is no count of pages to go by: the loop asks on until a page comes back empty.
  for (let page = 1; ; page++) {
    // The end is exclusive here but goes out as the last millisecond that still belongs to the
    // range, so a row at the next midnight is not counted.
    const query = `startDate=${start}&endDate=${end - 1}&transactionTypeId=${transactionTypeId}&page=${page}`;
    const answer = await askAsApp(listing, `?${query}`);
    const rows = (await answer.json()) as {value: number; transactionStatusId: number}[];
    if (rows.length === 0) return sum;
    for (const {value, transactionStatusId} of rows) if (transactionStatusId === PAID) sum += value;
  }
}

test('statistics agree with the Balance tab and with its rows, whatever the range', async ({page, backend}) => {
  await signIn(page, backend, owner.phone);
  // The wait begins before the tab is opened, or the request could slip by. The promise is kept
  // and awaited later, and each await gives the same request as a model for the others.
  const listing = page.waitForRequest(/transactions\/stores\//);
  await openBalance(page);
  const readBalance = async () => [await readSales(page), await readExpenses(page)];

  // Type 1 adds up to the sales and type 2 to the expenses, in the same order in which readBalance
  // and readStatistics give theirs. The comparisons below depend on that order.
  const sums = await Promise.all(
    ranges.map(async (range) => [await addUpRows(await listing, 1, range), await addUpRows(await listing, 2, range)]),
  );
  for (const [index, {choose}] of ranges.entries()) {
    await choose(page);
    // The old figures may still stand there just after the choice, hence the poll instead of a
    // single reading.
    await expect.poll(readBalance).toEqual(sums[index]);
  }

  await page.getByRole('tab', {name: 'Home'}).click();
  await page.getByRole('button', {name: 'Estadísticas', exact: true}).click();
  for (const [index, {choose}] of ranges.entries()) {
    await choose(page);
    await expect.poll(() => readStatistics(page)).toEqual(sums[index]);
  }
});

test("last month's report is downloaded in both formats, with the sums of the Balance tab", async ({page, backend}) => {
  await signIn(page, backend, owner.phone);
  await openBalance(page);
  await choosePrevious(page, 'Mensual');
  const download = async (format: string) => {
    await press(page, 'Descargar Reportes');
    await press(page, /^Reporte de balance/);
    // The wait has to begin before the press that starts the download. Awaiting the path then also
    // waits until the file is complete.
    const file = page.waitForEvent('download');
    await press(page, `Descargar balance en ${format}`);
    return (await file).path();
  };

  const workbook = new Workbook();
  await workbook.xlsx.readFile(await download('Excel'));
  // In exceljs the values of a row are counted from 1, with index 0 empty.
  const sums = workbook.getWorksheet('Métodos de pago')?.lastRow?.values as number[];
  // Dropping two entries therefore skips the empty one and the first column, and sales come from
  // the second column. An empty cell counts as 0.
  const [sales = 0, payments = 0, expenses = 0, balance = 0] = sums.slice(2);
  // The report keeps sales and payments on debts apart, while the tab shows them as one figure.
  expect([sales + payments, expenses]).toEqual([await readSales(page), await readExpenses(page)]);
  expect(workbook.getWorksheet('Movimientos')?.lastRow?.getCell(7).value).toBe(balance);

  // Read as latin1, each byte becomes one character, so the slices compare the very first and last
  // bytes, apart from white space at the end.
  const pdf = readFileSync(await download('PDF'), 'latin1');
  expect([pdf.slice(0, 5), pdf.trimEnd().slice(-5)]).toEqual(['%PDF-', '%%EOF']);
});

test("a year's report goes by e-mail in both formats", async ({page, backend}) => {
  await signIn(page, backend, owner.phone);
  await openBalance(page);
  await chooseKind(page, 'Anual');
  await press(page, 'Descargar Reportes');
  await page.getByRole('textbox', {name: 'Correo electrónico'}).fill('contador@tallimo.example');
  // Pressed twice in quick succession, yet the two mails expected below are those of a single
  // request.
  await page.getByRole('button', {name: 'Solicitar reporte'}).dblclick();
  await expect(page.getByText(/^Enviaremos el reporte al correo contador@tallimo\.example/)).toBeVisible();

  // The outbox also holds the code that was sent for signing in.
  const mails = (await backend.readOutbox()).filter(({kind}) => kind === 'email');
  expect(mails.map(({to}) => to)).toEqual(['contador@tallimo.example', 'contador@tallimo.example']);
  const types = await Promise.all(
    mails.flatMap(({files = []}) => files.map(async (file) => (await fetch(file)).headers.get('content-type'))),
  );
  // Sorted, because the mails may come in either order. Together they must carry exactly one file
  // of each format.
  expect(types.sort()).toEqual([
    'application/pdf',
    'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  ]);
});
