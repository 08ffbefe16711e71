/*
 * Uses the app on a bad or slow line, and after something changed while it was closed. Trouble is
 * made in two places: the backend is told to hold its answers, or the browser's own requests for
 * scripts are cut off. Second visits open a new page in the same browser context, which keeps the
 * local storage, so the first page has to stay open until the app has written there what the next
 * visit needs.
 */
import type {Page} from '@playwright/test';
import type {Backend} from './backend';
import {expect, test} from './fixtures';
import {press} from './press';
import {openFreeSale, typeAmount, typeConcept} from './recording';
import {openPhone, owner, seller, signIn} from './signIn';
import {waitUntilKept} from './waitUntilKept';

/**
 * Beginnings of the paths that are made to hang; a service left out would still answer.
 */
const SERVICES = [
  '/api',
  '/attestation',
  '/collector',
  '/core',
  '/flags',
  '/home-service',
  '/identitytoolkit',
  '/ip-lookup',
  '/orchestrator',
  '/payments',
  '/push',
  '/remote-config',
  '/securetoken',
  '/web-api',
];

/** The line takes every request and brings no answer. */
async function letRequestsHang(backend: Backend) {
  // An hour's delay outlasts the test, so the 503 doesn't arrive and the app sees neither an
  // answer nor an error.
  for (const path of SERVICES) await backend.control('fail', {path, status: 503, delay: 3_600_000});
}

const firstRow = (page: Page) => page.getByRole('list').getByRole('button', {name: /\$/}).first();

test('a second visit opens the tabs and the Balance seen last while nobody answers', async ({
  page,
  backend,
  context,
}) => {
  await signIn(page, backend, owner.phone);
  await page.getByRole('tab', {name: 'Balance'}).click();
  const row = await firstRow(page).innerText();
  await waitUntilKept(page, 'get-incomes');
  await page.close();

  // Comes after the first page has closed, so that its data could still load normally.
  await letRequestsHang(backend);
  const visit = await context.newPage();
  await visit.goto('/');
  await expect(visit.getByText(owner.store)).toBeVisible({timeout: 3000});
  await visit.getByRole('tab', {name: 'Balance'}).click();
  // The row was read as rendered text, so it has to be compared that way too; the default would
  // compare the raw text content.
  await expect(firstRow(visit)).toHaveText(row, {useInnerText: true, timeout: 3000});
});

test('a first free sale on mobile data fetches no script while the customer waits', async ({page, backend}) => {
  // Must run before the app's scripts, which then find a cellular connection from the start.
  await page.addInitScript(() => {
    Object.defineProperty(navigator, 'connection', {value: {type: 'cellular', saveData: false}});
  });
  const scripts = new Set<string>();
  page.on('request', (request) => {
    if (request.url().endsWith('.js')) scripts.add(request.url());
  });
  // The client of the analytics service comes some time after the screens.
  const lastScripts = [/SaleConfirmationModal/, /product-analytics/].map((name) => page.waitForResponse(name));
  await signIn(page, backend, owner.phone);
  await Promise.all(lastScripts);
  await page.getByRole('tab', {name: 'Balance'}).click();
  await expect(page.getByRole('button', {name: 'Nueva venta'})).toBeVisible();

  const known = [...scripts];
  await openFreeSale(page);
  await typeAmount(page, '7000');
  await page.getByRole('button', {name: /^Crear venta/}).click();
  await expect(page.getByText('¡Creaste una venta!')).toBeVisible();
  // The set keeps the order of first requests, so any new address makes the lists differ. A script
  // requested again under a known address goes unnoticed.
  expect([...scripts]).toEqual(known);
});

test('a sale stays as it was typed while the line loses the next page, and an update takes it away', async ({
  page,
  backend,
}) => {
  let isUpdated = false;
  const script = '**/AddContactBottomSheet-*.js';
  // The flag is read at each request: first the connection fails, later the file is gone, as after
  // an update.
  await page.route(script, (route) => (isUpdated ? route.fulfill({status: 404}) : route.abort()));
  await signIn(page, backend, owner.phone);
  await page.getByRole('tab', {name: 'Balance'}).click();
  await openFreeSale(page);
  await typeConcept(page, 'Pan de queso');
  await press(page, /^Cliente/);
  await press(page, 'Crear nuevo cliente');

  const lost = page.waitForEvent('requestfailed', (request) => request.method() === 'HEAD');
  await press(page, 'Intentar de nuevo');
  // The flag may change only once the first retry has failed, or that retry could already get the
  // 404.
  await lost;
  isUpdated = true;
  await press(page, 'Intentar de nuevo');
  await expect(page.getByText('Se perderá lo que no has guardado.')).toBeVisible();
  // Declining keeps the page, and with it the unsaved sale.
  await press(page, 'Cancelar');

  await page.unroute(script);
  await press(page, 'Intentar de nuevo');
  await expect(page.getByRole('button', {name: 'Crear contacto'})).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('textbox', {name: 'Concepto'}).last()).toHaveValue('Pan de queso');
});

test('a seller who was dismissed while the app was closed is let into the shop no more', async ({
  page,
  backend,
  browser,
  context,
}) => {
  await signIn(page, backend, seller.phone);
  // The next visit is meant to start from permissions that are out of date by then, so they have
  // to be stored first.
  await waitUntilKept(page, 'get-permissions');
  await page.close();

  const ownersPhone = await openPhone(browser);
  await signIn(ownersPhone, backend, owner.phone);
  await ownersPhone.getByRole('tab', {name: 'Home'}).click();
  await ownersPhone.getByRole('button', {name: 'Empleados'}).click();
  await ownersPhone.getByRole('button', {name: 'Editar Luis Paz'}).click();
  await ownersPhone.getByRole('button', {name: 'Eliminar empleado'}).click();
  await ownersPhone
    .getByRole('dialog')
    .getByRole('button', {name: /Eliminar|Sí/})
    .click();
  // Waits until the dismissal has taken effect, so that the seller doesn't come back too early.
  await expect(ownersPhone.getByRole('button', {name: 'Editar Luis Paz'})).toBeHidden();

  const visit = await context.newPage();
  await visit.goto('/');
  await expect(visit.getByText(`Ya no tienes acceso a ${seller.store}`)).toBeVisible();
  // The message above contains the shop's name as well; the exact match leaves it out and finds
  // just the name standing alone.
  await expect(visit.getByText(seller.store, {exact: true})).toBeHidden();
});
