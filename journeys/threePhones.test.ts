/*
 * Lets three phones record sales, an expense and payments on one debt at the same time, and checks
 * that the totals, the debt and the stock come out as if all had been done in turn. Two phones
 * belong to the owner, one of them on a slow line, and the third to a seller. The figures of the
 * morning are read before anything is recorded, and what the evening must show is worked out from
 * them.
 */
import type {Page} from '@playwright/test';
import {readStatistics} from './amounts';
import {openBalance, readExpenses, readSales, row} from './balanceTab';
import {expect, test} from './fixtures';
import {openTab, press} from './press';
import {openInventory} from './products';
import {sellFreely, sellProduct, typeAmount} from './recording';
import {openPhone, owner, seller, signIn} from './signIn';

// A busy hour on three phones, which takes its time on a busy machine.
test.describe.configure({timeout: 180_000});

/** As slow as mobile data at the far end of the market. */
async function weakenLine(page: Page) {
  // A CDP session is to be had in Chromium only, so this test cannot run in another browser.
  const session = await page.context().newCDPSession(page);
  // Latency is in milliseconds and throughput in bytes per second: 40 000 down is about 320
  // kilobits.
  const line = {offline: false, latency: 600, downloadThroughput: 40_000, uploadThroughput: 15_000};
  await session.send('Network.emulateNetworkConditions', line);
}

async function payBill(page: Page, amount: string) {
  await press(page, 'Nuevo gasto');
  await press(page, /^Categoría/);
  await page.getByRole('radio', {name: 'Servicios públicos'}).click();
  await typeAmount(page, amount);
  await press(page, 'Crear gasto');
  await expect(page.getByText('Gasto creado con éxito')).toBeVisible();
}

/**
 * Starts and ends on the Balance tab. The first 'Registrar abono' opens the form, the second sends
 * it.
 */
async function takePayment(page: Page, client: RegExp, amount: string) {
  await openTab(page, 'Deudas');
  await press(page, client);
  await press(page, 'Registrar abono');
  await typeAmount(page, amount);
  await press(page, 'Registrar abono');
  await expect(page.getByText('Registraste un abono')).toBeVisible();
  await press(page, 'Atrás');
  await openBalance(page);
}

test('what three phones record at once adds up in the evening', async ({page: counter, browser, backend}) => {
  const [own, sellers] = [await openPhone(browser), await openPhone(browser)];
  // Not at once, as each reads the last code that was sent.
  await signIn(counter, backend, owner.phone);
  await signIn(own, backend, owner.phone);
  await signIn(sellers, backend, seller.phone);
  const phones = [counter, own, sellers];
  for (const phone of phones) await openBalance(phone);
  const morning = {sales: await readSales(counter), expenses: await readExpenses(counter)};
  // Slowed only after signing in and reading the morning's figures, so that the slow line bears on
  // the recording alone.
  await weakenLine(own);

  // The three lines run side by side, while within a line the second errand waits for the first.
  // The counter looks for the debt at its first amount, whereas the slow phone names none, as the
  // counter's payment may have come in by then.
  await Promise.all([
    sellProduct(counter, 'Agua 600 ml', '6.000', 3).then(() =>
      takePayment(counter, /^Doña Rosa Peña \$41\.500/, '1500'),
    ),
    payBill(own, '30000').then(() => takePayment(own, /^Doña Rosa Peña/, '2000')),
    sellProduct(sellers, 'Agua 600 ml', '4.000', 2).then(() => sellFreely(sellers, '8000')),
  ]);

  // Five waters at 2000, both payments and the free sale add 21 500 to the sales: a payment on a
  // debt counts as a sale.
  const [sales, expenses] = [morning.sales + 5 * 2000 + 1500 + 2000 + 8000, morning.expenses + 30_000];
  for (const phone of [counter, own]) {
    await openTab(phone, 'Home');
    await press(phone, 'Estadísticas');
    await expect.poll(() => readStatistics(phone)).toEqual([sales, expenses]);
    await press(phone, 'Atrás');
    await openBalance(phone);
    await expect.poll(async () => [await readSales(phone), await readExpenses(phone)]).toEqual([sales, expenses]);
    await openTab(phone, 'Deudas');
    // 41.500 less 1.500 and 2.000. Had one payment overwritten the other, 40.000 or 39.500 would
    // stand here.
    await expect(phone.getByRole('button', {name: /^Doña Rosa Peña \$38\.000/})).toBeVisible();
  }
  await openInventory(counter);
  // Both sales must have come off the stock. If one were lost, 57 or 58 would be left.
  await expect(counter.getByRole('button', {name: /^Agua 600 ml/})).toContainText('55 disponibles');
  // The seller's list has the sale made on that phone, but not the counter's. The first check also
  // makes sure that the list is there before something is found missing from it.
  await expect(row(sellers, '2 Agua 600 ml')).toBeVisible();
  await expect(row(sellers, '3 Agua 600 ml')).toBeHidden();
});
