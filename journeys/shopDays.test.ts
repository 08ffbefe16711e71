import {mkdtempSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {expect, test as base, type Page, type Request} from '@playwright/test';
import {readStatistics} from './amounts';
import {askAsApp} from './askAsApp';
import {startBackend, type Backend} from './backend';
import {list, readSales} from './balanceTab';
import {chooseKind, choosePrevious} from './periods';
import {openTab, press} from './press';
import {openFreeSale, typeAmount} from './recording';
import {owner, signIn} from './signIn';

interface Fixtures {
  /** Ends the back end, and starts it at another time over the same records. */
  startAt: (time: number) => Promise<Backend>;
}

const test = base.extend<Fixtures>({
  startAt: async ({}, provide) => {
    const folder = mkdtempSync(join(tmpdir(), 'tallimo-night-'));
    let backend: Backend | undefined;
    await provide(async (time) => {
      const port = backend ? new URL(backend.url).port : '0';
      await backend?.stop();
      backend = await startBackend({
        DATA_DIR: folder,
        PORT: port,
        NODE_OPTIONS: '--import ./journeys/movedClock.mjs',
        CLOCK_SHIFT: String(time - Date.now()),
      });
      return backend;
    });
    await backend?.stop();
    rmSync(folder, {recursive: true, force: true});
  },
});

// A whole night, and the morning after.
test.describe.configure({timeout: 180_000});

/**
 * Sets the moved clock of a page, also for its next visits. Playwright's own clock drives the animations too, and then
 * a press can miss a sheet that still moves.
 */
async function setClock(page: Page, time: number) {
  const move = (shift: number) => {
    const {clockShift = shift} = globalThis as {clockShift?: number};
    // A visit meets all that were ever set, in any order.
    Object.assign(globalThis, {clockShift: Math.max(clockShift, shift)});
  };
  const shift = time - Date.now();
  await page.addInitScript(move, shift);
  await page.evaluate(move, shift);
}

const HALF_HOUR = 30 * 60_000;
const PERIODS = ['Diario', 'Semanal', 'Mensual'];

/** A day, a week and a month end with May 31, 2026. */
const places = [
  {city: 'Bogotá', countryId: 1, zone: 'America/Bogota', endOfMay: '2026-06-01T05:00:00Z'},
  {city: 'Manaus', countryId: 18, zone: 'America/Manaus', endOfMay: '2026-06-01T04:00:00Z'},
  {city: 'Tijuana', countryId: 2, zone: 'America/Tijuana', endOfMay: '2026-06-01T07:00:00Z'},
  {city: 'Cancún', countryId: 2, zone: 'America/Cancun', endOfMay: '2026-06-01T05:00:00Z'},
  {city: 'Punta Arenas', countryId: 6, zone: 'America/Punta_Arenas', endOfMay: '2026-06-01T03:00:00Z'},
  {city: 'Los Angeles', countryId: 19, zone: 'America/Los_Angeles', endOfMay: '2026-06-01T07:00:00Z'},
];

/** Opens a shop to which a client owes something since just now. */
async function openShop(request: Request, countryId: number, date: number) {
  const post = async (path: string, body: object) =>
    (await askAsApp(request, path, {method: 'POST', body: JSON.stringify(body)})).json();

  const {store} = await post('/core/stores/stores/create-store', {name: 'Bar Luna', countryId});
  const client = {name: 'Rosa Peña', phone: '3015550101', countryId, contactTypeId: 1, originId: 1};
  const [{id: contactId}] = await post(`/core/contacts/${store.id}`, client);
  const debt = {transactionTypeId: 1, transactionStatusId: 2, paymentTypeId: 6, value: 700, date};
  await post('/core/transactions', {transaction: {...debt, contactId, storeId: store.id}});
}

async function sell(page: Page, amount: string, day: string) {
  await openFreeSale(page);
  await expect(page.getByRole('button', {name: /^Fecha/})).toContainText(`Hoy, ${day}`);
  await typeAmount(page, amount);
  await press(page, /^Crear venta/);
  await press(page, 'Cerrar');
}

/** The sales of the last but one day, week and month, and of the present ones. */
async function expectSales(page: Page, readSum: () => Promise<number | undefined>) {
  for (const period of PERIODS) {
    await chooseKind(page, period);
    await expect.poll(readSum).toBe(2_000);
    await choosePrevious(page, period);
    await expect.poll(readSum).toBe(1_000);
  }
}

for (const {city, countryId, zone, ...night} of places) {
  test(`a night in ${city} belongs to the same days on every page`, async ({browser, startAt}) => {
    const midnight = Date.parse(night.endOfMay);
    const backend = await startAt(midnight - HALF_HOUR);
    const context = await browser.newContext({baseURL: backend.url, timezoneId: zone});
    const page = await context.newPage();
    await page.addInitScript({path: join(__dirname, 'movedClock.mjs')});
    await setClock(page, midnight - HALF_HOUR);
    const signedIn = page.waitForRequest(/\/core\/users/);
    await signIn(page, backend, owner.phone);
    await openShop(await signedIn, countryId, midnight - HALF_HOUR);
    await page.reload();
    await press(page, owner.store);
    await page.getByText('Bar Luna').click();

    await openTab(page, 'Balance');
    await sell(page, '1000', '31 mayo');
    await setClock(page, midnight + HALF_HOUR);
    await sell(page, '2000', '01 junio');
    await expectSales(page, () => readSales(page));

    await list(page).getByRole('button').first().click();
    await press(page, 'Comprobante');
    const receipt = page.waitForRequest(/\/receipt$/);
    await press(page, 'Compartir como PDF');
    expect((await receipt).postDataJSON()).toMatchObject({timezone: zone});
    await press(page, 'Atrás');

    await openTab(page, 'Deudas');
    const debt = page.getByRole('button', {name: /^Rosa Peña/});
    await expect(debt).toContainText('31 may 2026');
    await debt.click();
    await press(page, 'Whatsapp');
    await expect(page.getByRole('dialog')).toContainText('31 may 2026');
    await page.keyboard.press('Escape');
    await press(page, 'Atrás');

    await openTab(page, 'Home');
    await press(page, 'Estadísticas');
    await expectSales(page, async () => (await readStatistics(page))[0]);

    await startAt(midnight + 16 * HALF_HOUR);
    await setClock(page, midnight + 16 * HALF_HOUR);
    await page.goto('/');
    await expect(page.getByRole('button', {name: /^Ayer vendiste \D+1[.,]000\./})).toBeVisible();
    await press(page, 'Notificaciones');
    const summaries = page.getByTestId('alert-inbox-item').filter({hasText: /31 mayo 2026 11:59/});
    await expect(summaries).toHaveCount(4);
    for (const text of [/Resumen de tu día/, /Resumen de tu semana/, /Resumen de tu mes/]) {
      await expect(summaries.filter({hasText: text})).toContainText(/\$1[.,]000\b/);
    }
    await context.close();
  });
}
