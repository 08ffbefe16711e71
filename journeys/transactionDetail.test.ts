/*
 * Opens single transactions and follows them through sharing, printing, editing and deleting,
 * checking each time that the detail, the list and the day's totals agree. Every test starts
 * signed in on the Balance tab, through the hook below. Totals are compared with a figure read
 * beforehand, so only the difference matters. Printed papers are read from the backend's outbox
 * and shared files from the browser's downloads. A printer must be connected in a test before
 * printTwice is called.
 */
import type {Page} from '@playwright/test';
import {readFileSync} from 'node:fs';
import type {Backend} from './backend';
import {openBalance, readExpenses, readSales, row} from './balanceTab';
import {expect, test} from './fixtures';
import {press} from './press';
import {openFreeSale, typeAmount} from './recording';
import {owner, signIn} from './signIn';

// Each is a whole errand, which takes its time on a busy machine.
test.describe.configure({timeout: 120_000});

/**
 * A sale can be opened from one of its payments, with both details in the document. The last is
 * the one on top.
 */
const summary = (page: Page) => page.getByTestId('transaction-summary').last();

/** Gives what was sold on that day. */
async function openDay(page: Page, daysAgo: number) {
  // Listening starts before the click, or a quick answer would be missed.
  const answer = page.waitForResponse(/\/core\/balance\//);
  // The cards count back from today, so 0 is today and 1 yesterday.
  await page.getByTestId('calendar-tab-card').nth(daysAgo).click();
  const {sales} = (await (await answer).json()) as {sales: number};
  // Waits until the tab shows what the server answered. Otherwise a caller could go on with the
  // rows of the day before still on the page.
  await expect.poll(() => readSales(page)).toBe(sales);
  return sales;
}

/**
 * Pressing the print button without a printer leads to the settings. The function comes back with
 * 'Atrás' to the page it started from and has printed nothing that its callers count.
 */
async function connectPrinter(page: Page, printButton = 'Imprimir') {
  await press(page, printButton);
  await press(page, 'Configurar impresora');
  await press(page, 'Seleccionar impresora');
  await page.getByText('POS-58').click();
  // The button that the hint points at answers the first press.
  const hint = page.getByRole('dialog', {name: 'Presiona “Conectar” para usar tu impresora.'});
  await hint.getByRole('button', {name: 'Conectar'}).click();
  await expect(page.getByText('Conexión exitosa')).toBeVisible();
  await press(page, 'Atrás');
}

/**
 * The newest paper comes first, which printTwice and the last test rely on when they take index 0.
 */
const readPapers = async (backend: Backend) =>
  (await backend.readOutbox()).filter(({kind}) => kind === 'print').map(({text}) => text);

/** Gives the last paper. */
async function printTwice(page: Page, backend: Backend) {
  const before = (await readPapers(backend)).length;
  for (const count of [1, 2]) {
    await press(page, 'Imprimir');
    // Exactly one paper more per press: the poll would not settle on a count that had jumped by
    // two.
    await expect.poll(async () => (await readPapers(backend)).length).toBe(before + count);
    // The paper may be out before the button is free again, and a press on a busy button could go
    // unheard.
    await expect(page.getByRole('button', {name: 'Imprimir'}).last()).toHaveAttribute('aria-busy', 'false');
  }
  return (await readPapers(backend))[0];
}

async function share(page: Page, kind: 'PDF' | 'imagen') {
  await press(page, 'Comprobante');
  const download = page.waitForEvent('download');
  await press(page, `Compartir como ${kind}`);
  const file = readFileSync(await (await download).path());
  await expect(page.getByRole('dialog')).toBeHidden();
  // One character per byte, so that the first bytes can be matched by a pattern and two files
  // compared as strings.
  return file.toString('latin1');
}

async function remove(page: Page) {
  await press(page, 'Eliminar');
  await press(page, 'Sí, eliminar');
  await expect(page.getByText('Transacción eliminada')).toBeVisible();
}

// Each test has to begin on the Balance tab, as openDay and the rows are found there.
test.beforeEach(async ({page, backend}) => {
  await signIn(page, backend, owner.phone);
  await openBalance(page);
});

test('a sale is shared, printed, edited and deleted, and all that shows it follows', async ({page, backend}) => {
  const before = await openDay(page, 1);
  // A locator is looked up anew at each use, so this one still finds the sale after its price has
  // changed.
  const medias = row(page, '2 Arroz 500 g, 1 Medias');
  await expect(medias).toContainText('$11.880');
  await medias.click();
  await expect(summary(page)).toContainText('Valor total$11.880Pagada');

  expect(await share(page, 'PDF')).toMatch(/^%PDF-/);
  const picture = await share(page, 'imagen');
  // The three bytes with which a JPEG begins.
  expect(picture).toMatch(/^\xff\xd8\xff/);
  await connectPrinter(page);
  // In this pattern [^]* runs across line breaks, from the row of the product down to the total.
  expect(await printTwice(page, backend)).toMatch(/Medias .*\$8\.000[^]*Total +\$11\.880/);

  await press(page, 'Editar');
  const discount = page.getByRole('textbox', {name: 'Descuento %'});
  await discount.click();
  // Selects the old discount so that the typed digits replace it instead of joining it.
  await discount.press('ControlOrMeta+a');
  await discount.pressSequentially('50');
  // The goods cost 13.200: the 11.880 from before was ten per cent off, and half of it is 6.600.
  await press(page, /Guardar.*6\.600/);
  await expect(summary(page)).toContainText('Valor total$6.600');
  expect(await printTwice(page, backend)).toMatch(/Total +\$6\.600/);
  // The picture has to be drawn again after the edit. The same bytes would mean that the old
  // receipt was shared.
  expect(await share(page, 'imagen')).not.toBe(picture);
  await press(page, 'Atrás');
  await expect(medias).toContainText('$6.600');
  // The sale fell from 11.880 to 6.600, so the day loses 5.280.
  await expect.poll(() => readSales(page)).toBe(before - 5_280);

  await medias.click();
  await remove(page);
  await expect(medias).toBeHidden();
  // Measured from the first reading, the whole sale is now gone, not just the 6.600 it was last
  // worth.
  await expect.poll(() => readSales(page)).toBe(before - 11_880);
});

test('so does all that shows an expense', async ({page, backend}) => {
  await page.getByRole('tab', {name: 'Egresos'}).click();
  const stock = row(page, 'Surtido de').first();
  await expect(stock).toContainText('$85.000');
  const before = await readExpenses(page);
  await stock.click();
  await expect(summary(page)).toContainText('Valor total$85.000');
  await connectPrinter(page);
  expect(await printTwice(page, backend)).toMatch(/Gasto No\.\d+[^]*Total +\$85\.000/);
  expect(await share(page, 'PDF')).toMatch(/^%PDF-/);

  await press(page, 'Editar');
  // The plus sign adds to the amount already in the field: 85.000 becomes 90.000.
  await typeAmount(page, '+5000');
  await press(page, 'Guardar cambios');
  // Saving an expense leads back to the list, so no 'Atrás' is needed before the row is opened
  // again.
  await expect(stock).toContainText('$90.000');
  await expect.poll(() => readExpenses(page)).toBe(before + 5_000);

  await stock.click();
  await expect(summary(page)).toContainText('Valor total$90.000');
  expect(await printTwice(page, backend)).toMatch(/Total +\$90\.000/);
  await remove(page);
  // The reading dates from when the expense stood at 85.000, so that is what is missing after the
  // deletion, whatever the edit added in between.
  await expect.poll(() => readExpenses(page)).toBe(before - 85_000);
});

test('a debt is reached from one of its payments', async ({page, backend}) => {
  const before = await openDay(page, 4);
  // The text becomes a pattern, so the dot is escaped, with two backslashes as it stands in a
  // string.
  const payment = row(page, 'Abono.*30\\.000');
  await payment.click();
  await expect(summary(page)).toContainText('Abono$30.000Pagado');
  await press(page, 'Ver detalle de la venta');
  // Of 120.000 sold on credit, payments of 30.000 and 40.000 have been made, which leaves 50.000.
  await expect(summary(page)).toContainText('Deuda$50.000A crédito');
  await expect(page.getByText('Taller El Cambio').last()).toBeVisible();
  await press(page, 'Historial de abonos');
  await expect(page.getByText('$40.000')).toBeVisible();
  await connectPrinter(page);
  expect(await printTwice(page, backend)).toMatch(/Cliente: Taller El Cambio[^]*Total +\$120\.000/);
  expect(await share(page, 'PDF')).toMatch(/^%PDF-/);

  await press(page, 'Editar');
  await typeAmount(page, '+5000');
  await press(page, /Guardar.*125\.000/);
  // The sale grew by 5.000 while the payments stayed, so the whole increase falls on the debt.
  await expect(summary(page)).toContainText('Deuda$55.000');

  // Back from the sale to the payment it was reached from: it is the payment that gets deleted,
  // and the day loses 30.000.
  await press(page, 'Atrás');
  await remove(page);
  await expect(payment).toBeHidden();
  await expect.poll(() => readSales(page)).toBe(before - 30_000);
});

test('a charge by card terminal shows how it went', async ({page}) => {
  await openDay(page, 1);
  await page.getByRole('button', {name: 'Buscar'}).click();
  await page.getByRole('textbox', {name: 'Buscar'}).fill('datáfono');
  // The amount picks out the row, as all three share the same description, and each shows another
  // outcome.
  for (const {amount, shown} of [
    {amount: '80\\.060', shown: 'PAGO EXITOSO'},
    {amount: '32\\.000', shown: 'PAGO RECHAZADO'},
    {amount: '27\\.500', shown: 'Transacción en proceso...'},
  ]) {
    await row(page, `Venta con datáfono.*${amount}`).click();
    await expect(page.getByText(shown, {exact: true})).toBeVisible();
    await press(page, 'Atrás');
  }
});

test('the receipt of a new sale is had at once', async ({page, backend}) => {
  const sell = async () => {
    await openFreeSale(page);
    await typeAmount(page, '20000');
    await page.getByRole('button', {name: /^Crear venta/}).click();
    await expect(page.getByText('¡Creaste una venta!')).toBeVisible();
  };
  await sell();
  // Begun before the presses, as the file may arrive right after the second.
  const download = page.waitForEvent('download');
  await press(page, 'Descargar comprobante');
  await press(page, 'Compartir como PDF');
  expect((await download).suggestedFilename()).toMatch(/^comprobante-\d+\.pdf$/);
  await expect(page.getByRole('dialog')).toBeHidden();

  await sell();
  // The sale's closing page has a print button with a name of its own. Connecting comes first,
  // then a second press prints.
  await connectPrinter(page, 'Imprimir comprobante');
  await press(page, 'Imprimir comprobante');
  // Polled, because the paper reaches the outbox some time after the press.
  await expect.poll(async () => (await readPapers(backend))[0]).toMatch(/Total +\$20\.000/);
  await expect(page.getByText('¡Creaste una venta!')).toBeHidden();
});
