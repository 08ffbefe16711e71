/*
 * Checks the home from the outside: where its cards lead, how it differs for a restaurant, and
 * what is left of it when its service fails. Every journey starts signed in as the owner, and
 * cards are sought within the home alone, so that buttons elsewhere on the page with the same name
 * do not count. Cards that lead to a tab are followed back by the Home tab, those that open a page
 * by its back button.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {openTab} from './press';
import {owner, signIn} from './signIn';

test.beforeEach(({page, backend}) => signIn(page, backend, owner.phone));

const home = (page: Page) => page.getByTestId('home-page');
/**
 * For a string the whole name must match; a pattern ignores exact and sets its own bounds, as with
 * /^Deudas/, whose card goes on after that word.
 */
const card = (page: Page, name: string | RegExp) => home(page).getByRole('button', {name, exact: true});

test('each card of the home leads where its text says', async ({page}) => {
  await card(page, 'Registrar venta').click();
  await expect(page.getByRole('dialog', {name: /venta/})).toBeVisible();
  await page.keyboard.press('Escape');

  for (const [name, tab] of [
    ['Ver inventario', 'Inventario'],
    [/^Ayer vendiste/, 'Balance'],
    [/^Deudas/, 'Deudas'],
  ] as const) {
    await card(page, name).click();
    if (tab === 'Inventario') {
      // At the first visit it introduces variants.
      await page.getByRole('dialog').getByRole('button', {name: 'Cerrar'}).click();
    }
    await expect(page.getByRole('tab', {name: tab})).toHaveAttribute('aria-selected', 'true');
    await openTab(page, 'Home');
  }

  for (const [name, title] of [
    ['Registrar gasto', 'Nuevo gasto'],
    [/Ver mis estadísticas/, 'Estadísticas'],
    ['Catálogo virtual', 'Catálogo virtual'],
    ['Clientes', 'Clientes'],
    ['Proveedores', 'Proveedores'],
    ['Empleados', 'Empleados'],
    ['Plan de negocio', 'Plan de negocio'],
  ] as const) {
    await card(page, name).click();
    // The title may stand in more than one heading, and an assertion on several matches would
    // throw, hence the last.
    await expect(page.getByRole('heading', {name: title}).last()).toBeVisible();
    await page.getByRole('button', {name: 'Atrás'}).click();
  }
});

test('a restaurant has a home of its own', async ({page}) => {
  // The button that bears the store's name opens the choice of stores.
  await page.getByRole('button', {name: owner.store}).click();
  await page.getByText('Café Luna').click();
  await expect(card(page, 'Ver menú')).toBeVisible();
  await expect(home(page).getByText('Tu plato estrella')).toBeVisible();
  await card(page, 'Mesas').click();
  await expect(page.getByRole('heading', {name: 'Mesas'})).toBeVisible();
});

test('the last home stays while the home service is slow, and while it is down', async ({page, backend}) => {
  await expect(card(page, 'Ver inventario')).toBeVisible();
  // The earnings must be on screen before the wait below, which looks for this very text in the
  // device's storage. Reloading earlier would leave nothing to fall back on.
  await expect(home(page).getByText('Tus ganancias')).toBeVisible();
  // The device writes down now and then what it has seen.
  await page.waitForFunction(() => Object.values(localStorage).some((kept) => kept.includes('Tus ganancias')));
  // The first round holds the 503 back by 20_000, the second gives it at once. Both must show the
  // kept cards and no loading screen.
  for (const failure of [{delay: 20_000}, {}]) {
    await backend.control('fail', {path: '/home-service/home', status: 503, ...failure});
    await page.reload();
    await expect(card(page, 'Ver inventario')).toBeVisible();
    await expect(home(page).getByText('Tus ganancias')).toBeVisible();
    await expect(page.getByTestId('home-page-loading')).toBeHidden();
  }
});
