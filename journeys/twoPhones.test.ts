/*
 * Puts two phones of the same owner to work on the same sale or product and checks how their
 * changes come together. What only one has changed is kept, and what both have changed is pointed
 * out to the later one, who may then save all the same. In the editing tests both forms must be
 * open on the same state before either is saved, or there would be no conflict. The last two tests
 * cover a phone that returns from the background and must fetch what the other recorded.
 */
import type {Browser, Page} from '@playwright/test';
import {readStatistics} from './amounts';
import type {Backend} from './backend';
import {openBalance, row} from './balanceTab';
import {expect, test} from './fixtures';
import {press} from './press';
import {about, openInventory, typeNumber} from './products';
import {sellProduct, typeConcept} from './recording';
import {openPhone, owner, signIn} from './signIn';

// Each is a whole errand on two phones, which takes its time on a busy machine.
test.describe.configure({timeout: 120_000});

/** The phone on the counter, and the owner's own. */
async function openPhones(browser: Browser, backend: Backend) {
  const pages = [await openPhone(browser), await openPhone(browser)] as const;
  // Not at once, as both read the last code that was sent.
  for (const page of pages) await signIn(page, backend, owner.phone);
  return pages;
}

async function sell(page: Page, product: string, price: string) {
  await openBalance(page);
  await sellProduct(page, product, price);
}

/** The browser says what a phone would: that the app is out of sight, and a minute later back again. */
const pickUpAgain = (page: Page) =>
  page.evaluate(() => {
    // The property is set on the document itself, where it hides the browser's own. It has to be
    // configurable, as the second call defines it again.
    const tell = (visibilityState: DocumentVisibilityState) => {
      Object.defineProperty(document, 'visibilityState', {configurable: true, value: visibilityState});
      document.dispatchEvent(new Event('visibilitychange'));
    };
    tell('hidden');
    // The present function is taken out first, since the new one calls it. A second pick-up wraps
    // the first, so the clock is then two minutes ahead.
    const {now} = Date;
    // The clock moves between the two events, so the app finds that a minute has gone by while it
    // was out of sight.
    Date.now = () => now() + 60_000;
    tell('visible');
  });

const summary = (page: Page) => page.getByTestId('transaction-summary').last();
const changedMeanwhile = (page: Page) => page.getByText('Cambió mientras tanto');

test('two phones change one sale, and neither undoes what the other has changed', async ({browser, backend}) => {
  const [counter, own] = await openPhones(browser, backend);
  await sell(counter, 'Aceite 1 L', '11.900');

  // Opened only after the sale was made, so that its list already holds it.
  await openBalance(own);
  // Both forms are open with the same price before anything is changed. This is the common state
  // from which the two phones part.
  for (const page of [counter, own]) {
    await row(page, '1 Aceite 1 L \\$').click();
    await press(page, 'Editar');
    await expect(page.getByRole('button', {name: /Guardar.*11\.900/})).toBeVisible();
  }

  await press(counter, /^Seleccionar productos/);
  await press(counter, /Añadir productos/);
  await about(counter, 'Aceite 1 L').getByRole('button', {name: 'Aumentar'}).click();
  // Two bottles at 11.900 each.
  await press(counter, /Confirmar.*23\.800/);
  await press(counter, /Guardar.*23\.800/);
  await expect(summary(counter)).toContainText('Valor total$23.800');

  // This form still dates from when there was one bottle, and only the concept is changed in it.
  await typeConcept(own, 'Mesa 7');
  // The saving is answered with an error, and the user tries again with another text.
  await backend.control('fail', {method: 'PATCH', path: '/core/transactions', status: 503, afterwards: true, times: 3});
  await press(own, /Guardar/);
  await expect(own.getByText('Error al actualizar la transacción')).toBeVisible();
  await typeConcept(own, 'Mesa 8');
  await press(own, /Guardar/);
  // The second bottle, added on the counter, must outlast the saving from the older form, and the
  // text must be that of the last attempt.
  await expect(summary(own)).toContainText('Valor total$23.800');
  await expect(summary(own)).toContainText('Mesa 8');

  // The counter starts to edit before the other phone changes the same text, so its form goes out
  // of date while it is open.
  await press(counter, 'Editar');
  await typeConcept(counter, 'Mesa 9');
  await press(own, 'Editar');
  await own.getByRole('textbox', {name: 'Descuento %'}).last().fill('50');
  await typeConcept(own, 'Terraza');
  // Half of 23.800.
  await press(own, /Guardar.*11\.900/);
  await expect(summary(own)).toContainText('Valor total$11.900');
  // Both have changed the concept, so this press does not save at once but shows what the other
  // wrote.
  await press(counter, /Guardar/);
  await expect(changedMeanwhile(counter)).toBeVisible();
  await expect(counter.getByText(/^Ahora dice: Terraza/)).toBeVisible();
  // The second press saves in spite of the notice. The button already shows the other phone's
  // discount, which the counter never touched and which must stay.
  await press(counter, /Guardar.*11\.900/);
  await expect(summary(counter)).toContainText('Valor total$11.900');
  await expect(summary(counter)).toContainText('Mesa 9');
});

test('two phones change one product, and what is sold meanwhile stays sold', async ({browser, backend}) => {
  const [counter, own] = await openPhones(browser, backend);
  const field = (page: Page, label: string) => page.getByRole('textbox', {name: label, exact: true}).last();
  // The name is only the beginning of the card's label, which goes on with the price and the
  // stock.
  const card = (page: Page, product: string) => page.getByRole('button', {name: new RegExp(`^${product}`)}).last();

  // Each visit has another hint.
  await openInventory(counter);
  await own.getByRole('tab', {name: 'Inventario'}).click();
  await own.getByRole('tooltip').press('Escape');
  for (const page of [counter, own]) {
    await card(page, 'Aceite 1 L').click();
    await press(page, 'Editar producto');
    // Both start from 22 in stock. The sums below depend on it.
    await expect(field(page, 'Cantidad disponible')).toHaveValue('22');
  }

  await field(own, 'Nombre del producto').fill('Aceite de girasol');
  await typeNumber(own, 'Precio', '12500');
  await press(own, 'Guardar cambios');
  await expect(card(own, 'Aceite de girasol')).toContainText('$12.500');
  // Sold after the counter opened its form, which therefore still counts this bottle.
  await sell(own, 'Aceite de girasol', '12.500');

  // From 22 to 30 means eight more. The price is changed as well, which collides with the 12.500
  // of the other phone.
  await typeNumber(counter, 'Cantidad disponible', '30');
  await typeNumber(counter, 'Precio', '13000');
  await press(counter, 'Guardar cambios');
  // Only the price was changed by both, so it is what the first press asks about.
  await expect(counter.getByText(/^Ahora dice: \$12\.500/)).toBeVisible();
  await backend.control('fail', {method: 'PATCH', path: '/core/v3/products', status: 503, afterwards: true, times: 3});
  await press(counter, 'Guardar cambios');
  await expect(counter.getByText('Ocurrió un error')).toBeVisible();
  // Pressed again after the error, and the stock must come out as though the change had been made
  // just once.
  await press(counter, 'Guardar cambios');
  // 30 as typed, less the one sold in the meantime, makes 29.
  await expect(counter.getByText('Mientras tanto hubo movimientos. Ahora hay 29.')).toBeVisible();
  // The name comes from the other phone and the price from the counter: each keeps what it
  // changed, and the later price wins.
  await expect(card(counter, 'Aceite de girasol')).toContainText('29 disponibles');
  await expect(card(counter, 'Aceite de girasol')).toContainText('$13.000');
});

test('a phone that is picked up again shows what the other has recorded', async ({browser, backend}) => {
  const [counter, own] = await openPhones(browser, backend);
  // The tab is opened before the sale, so its row can appear there only if the list is fetched
  // again.
  await openBalance(own);
  await sell(counter, 'Aceite 1 L', '11.900');
  await pickUpAgain(own);
  await row(own, '1 Aceite 1 L \\$').click();

  await row(counter, '1 Aceite 1 L \\$').click();
  await press(counter, 'Editar');
  await typeConcept(counter, 'Mesa 7');
  await press(counter, /Guardar/);
  await expect(summary(counter)).toContainText('Mesa 7');
  // The same has to hold for a detail that is already open, not only for the list.
  await pickUpAgain(own);
  await expect(summary(own)).toContainText('Mesa 7');

  await press(own, 'Editar');
  await typeConcept(own, 'Mesa 8');
  // Here the text has been typed but not saved, while the stored one is still 'Mesa 7'. Fetching
  // again must not overwrite what is in the form.
  await pickUpAgain(own);
  await expect(own.getByRole('textbox', {name: 'Concepto'}).last()).toHaveValue('Mesa 8');
});

test('the statistics of a phone that is picked up again count what the other has sold', async ({browser, backend}) => {
  const [counter, own] = await openPhones(browser, backend);
  await press(own, 'Estadísticas');
  // Read before the sale, and only the first figure, the sales, is kept.
  const [before] = await readStatistics(own);
  await sell(counter, 'Aceite 1 L', '11.900');
  await pickUpAgain(own);
  // The page stays open the whole time, so the increase must come from the pick-up and not from a
  // new visit.
  await expect.poll(async () => (await readStatistics(own))[0]).toBe(before! + 11_900);
});
