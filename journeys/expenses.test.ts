/*
 * Drives the expense form of the Balance tab from a browser on Tokyo time, then asks the back end
 * what it has kept. The hook signs the owner in and leaves the form open, so both journeys begin
 * there. The request that nextCreation catches when the form is saved is later handed to readList,
 * which ties the question about the list to what the page sent.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {nextCreation, readList, typeAmount, typeConcept} from './recording';
import {owner, signIn} from './signIn';

// The phone is abroad; the days are those of the shop.
test.use({timezoneId: 'Asia/Tokyo'});

test.beforeEach(async ({page, backend}) => {
  await signIn(page, backend, owner.phone);
  await page.getByRole('tab', {name: 'Balance'}).click();
  await page.getByRole('button', {name: 'Nuevo gasto'}).click();
});

/**
 * The pattern is anchored at the label because a button's name also carries the chosen value.
 * Waiting until the radio is hidden keeps the next press from landing on a list that is still
 * closing.
 */
async function choose(page: Page, field: RegExp, option: string) {
  await page.getByRole('button', {name: field}).click();
  const radio = page.getByRole('radio', {name: option});
  await radio.click();
  await radio.waitFor({state: 'hidden'});
}

test('an expense is stored once, as the screen showed it', async ({page}) => {
  await choose(page, /^Categoría/, 'Otros');
  await choose(page, /^Proveedor/, 'Bebidas Andinas');
  // A supplier is chosen first on purpose: this category hides the field, and contactId must then
  // be null, not the supplier left from before.
  await choose(page, /^Categoría/, 'Arriendo');
  await expect(page.getByRole('button', {name: /^Proveedor/})).toBeHidden();

  await typeAmount(page, '150000');
  await page.getByRole('button', {name: /^Fecha/}).click();
  await page.getByRole('button', {name: 'Mes anterior'}).click();
  await page.getByRole('button', {name: /^15 de/}).click();
  await expect(page.getByRole('button', {name: /^Fecha.* 15 /})).toBeVisible();
  await page.getByRole('radio', {name: 'Nequi'}).click();
  await typeConcept(page, 'Bodega de la 14');

  // Listening starts before the press, or the request could pass unseen. The promise is awaited
  // only once the success text shows.
  const creation = nextCreation(page);
  await page.getByRole('button', {name: 'Crear gasto'}).dblclick();
  await expect(page.getByText('Gasto creado con éxito')).toBeVisible();

  const stored = await readList(await creation, `?startDate=0&endDate=${Date.now()}&search=Bodega de la 14`);
  // An array given to toMatchObject must have the same length, so a second expense from the double
  // click would fail here.
  expect(stored).toMatchObject([{value: 150_000, paymentTypeId: 13, transactionStatusId: 1, contactId: null}]);
  // Tokyo is 14 hours ahead of Bogotá, so both show the 15th only during the first ten hours of
  // the 15th in Bogotá.
  for (const timeZone of ['America/Bogota', 'Asia/Tokyo']) {
    expect(new Date(stored[0].date).toLocaleDateString('es', {timeZone, day: 'numeric'})).toBe('15');
  }
});

test('a debt whose answer was lost keeps the form, and a second try stores nothing twice', async ({page, backend}) => {
  await page.getByRole('radio', {name: 'Deuda'}).click();
  await choose(page, /^Categoría/, 'Servicios públicos');
  await typeAmount(page, '90000+500');
  await typeConcept(page, 'Luz de la vitrina');
  const save = page.getByRole('button', {name: 'Crear gasto'});
  // A debt needs a supplier: until one is chosen the button stays disabled.
  await expect(save).toBeDisabled();
  await choose(page, /^Proveedor/, 'Frutas Doña Inés');

  // The failure comes after the work is done, so the debt is already stored when the error shows.
  // Three failures outlast the first press and leave the second one an answer.
  await backend.control('fail', {method: 'POST', path: '/core/transactions', status: 503, afterwards: true, times: 3});
  const creation = nextCreation(page);
  await save.click();
  await expect(page.getByText('Ocurrió un error al crear la transacción.')).toBeVisible();
  await expect(page.getByRole('button', {name: 'Valor $90.500'})).toBeVisible();

  await save.click();
  await expect(page.getByText('Deuda creada con éxito')).toBeVisible();
  await expect(page.getByRole('tab', {name: 'Deudas'})).toHaveAttribute('aria-selected', 'true');
  // The first request names the supplier, whose debts must then be a single one of 90000 + 500 =
  // 90_500.
  const {contactId} = (await creation).postDataJSON().transaction;
  const debts = await readList(await creation, `/debts?page=1&contactId=${contactId}`);
  expect(debts).toMatchObject([{value: 90_500, debt: 90_500, description: 'Luz de la vitrina', transactionTypeId: 2}]);
});
