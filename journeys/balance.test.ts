import type {Page} from '@playwright/test';
import {list, openBalance, readSales, row} from './balanceTab';
import {expect, test} from './fixtures';
import {openTab, press} from './press';
import {sellFreely, typeAmount, typeConcept} from './recording';
import {owner, seller, signIn} from './signIn';

/** The other list stays mounted beside the one in view. */
const message = (page: Page, text: string) => page.getByText(text).filter({visible: true});

/** Yesterday was market day, with more than 40 sales. */
const openYesterday = (page: Page) => page.getByTestId('calendar-tab-card').nth(1).click();

test('a new sale stands in the list and in the balance of every range, also after a restart', async ({
  page,
  backend,
}) => {
  await signIn(page, backend, owner.phone);
  await openBalance(page);
  const before = await readSales(page);

  await sellFreely(page, '20000', 'Mesa 4');
  await expect(row(page, 'Mesa 4')).toContainText('$20.000');
  await expect.poll(() => readSales(page)).toBe(before + 20_000);

  for (const range of ['Semanal', 'Mensual', 'Anual']) {
    await page.getByTestId('date-icon').click();
    await page.getByRole('button', {name: range}).click();
    await expect(row(page, 'Mesa 4')).toBeVisible();
    await expect.poll(() => readSales(page)).toBeGreaterThanOrEqual(before + 20_000);
  }

  await page.reload();
  await openBalance(page);
  await expect(row(page, 'Mesa 4')).toBeVisible();
  await expect.poll(() => readSales(page)).toBe(before + 20_000);
});

test('what is recorded after a look at yesterday shows among the movements of today', async ({page, backend}) => {
  await signIn(page, backend, owner.phone);
  await openBalance(page);
  await openYesterday(page);
  await sellFreely(page, '20000', 'Mesa 5');
  await expect(row(page, 'Mesa 5')).toBeVisible();

  await openYesterday(page);
  await page.getByRole('button', {name: 'Nuevo gasto'}).click();
  await page.getByRole('button', {name: /^Categoría/}).click();
  await page.getByRole('radio', {name: 'Arriendo'}).click();
  await typeAmount(page, '30000');
  await typeConcept(page, 'Bodega');
  await page.getByRole('button', {name: 'Crear gasto'}).click();
  await expect(row(page, 'Bodega')).toBeVisible();
});

test('what is recorded shows in spite of an older range and of filters that hide it', async ({page, backend}) => {
  await signIn(page, backend, owner.phone);
  await openBalance(page);
  await page.getByTestId('date-icon').click();
  await press(page, 'Rango personalizado');
  const days = page.getByRole('button', {name: / de \d{4}$/, disabled: false});
  for (const place of [-4, -3]) await days.nth(place).click();
  await press(page, 'Guardar');
  await press(page, 'Filtros');
  await page.getByText('Nequi', {exact: true}).last().click();
  await press(page, 'Filtrar');

  await sellFreely(page, '20000', 'Mesa 6');
  await expect(row(page, 'Mesa 6')).toBeVisible();
  await expect(page.getByText('Filtrado por')).toBeHidden();
});

test('a long day loads as it is scrolled, each page once', async ({page, backend}) => {
  await signIn(page, backend, owner.phone);
  await openBalance(page);
  const asked: (string | null)[] = [];
  page.on('request', (request) => {
    const {pathname, searchParams} = new URL(request.url());
    const isForSales = pathname.includes('/transactions/stores/') && searchParams.get('transactionTypeId') === '1';
    if (isForSales) asked.push(searchParams.get('page'));
  });

  await openYesterday(page);
  await expect(async () => {
    await list(page).getByRole('button').last().scrollIntoViewIfNeeded();
    expect(asked).toEqual(['1', '2', '3']);
  }).toPass();
});

test('a seller sees only the own sales', async ({page, backend}) => {
  await signIn(page, backend, seller.phone);
  await openBalance(page);
  await expect(message(page, 'Solo puedes ver los movimientos que tú registraste.')).toBeVisible();

  const answer = page.waitForResponse(/transactions\/stores\/.*transactionTypeId=1/);
  await openYesterday(page);
  const sales: {userId: string; value: number}[] = await (await answer).json();
  expect(new Set(sales.map(({userId}) => userId)).size).toBe(1);
  await expect.poll(() => readSales(page)).toBe(sales.reduce((sum, {value}) => sum + value, 0));
});

test('the search and the expenses have lists of their own', async ({page, backend}) => {
  await signIn(page, backend, owner.phone);
  await openBalance(page);
  await page.getByRole('button', {name: 'Buscar'}).click();
  await page.getByRole('textbox', {name: 'Buscar'}).fill('nothing like this');
  await expect(message(page, 'No encontramos resultados para tu búsqueda.')).toBeVisible();
  await page.getByTestId('closeIcon').click();
  await expect(list(page)).toBeVisible();

  await openTab(page, 'Egresos');
  await expect(row(page, 'Surtido de')).toContainText('Pagado');
});

test('a failed or offline list says so, and comes back', async ({page, backend, context}) => {
  await signIn(page, backend, owner.phone);
  await openBalance(page);

  await backend.control('fail', {path: '/core/transactions/stores', status: 400, times: 2});
  await openYesterday(page);
  await expect(message(page, 'Ocurrió un error al cargar tus transacciones')).toBeVisible({timeout: 20_000});
  await page.getByRole('button', {name: 'Intentar de nuevo'}).click();
  await expect(list(page)).toBeVisible();

  await context.setOffline(true);
  await expect(message(page, 'Parece que no estás conectado a internet')).toBeVisible();
  await expect(list(page)).toBeHidden();
  await context.setOffline(false);
  await expect(list(page)).toBeVisible();
});
