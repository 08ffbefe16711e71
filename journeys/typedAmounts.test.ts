/*
 * Enters amounts into the app's number fields in several manners and checks both what the screen
 * shows and what the backend has stored. The tests loop over the same table of ways, functions
 * that take a field and the number as a person would type it, so one table decides which habits
 * are tried. Stored values are read by repeating one of the app's own requests with another path,
 * which is why the tests start listening for a request before the step that sends it. The sums on
 * the buttons are checked before anything is created.
 */
import type {Locator, Page} from '@playwright/test';
import {askAsApp} from './askAsApp';
import {openBalance} from './balanceTab';
import {expect, test} from './fixtures';
import {openWallet} from './openWallet';
import {press} from './press';
import {about, openInventory, pick} from './products';
import {nextCreation, openFreeSale, readList, typeAmount} from './recording';
import {owner, signIn} from './signIn';

// Whole errands, which take their time on a busy machine.
test.describe.configure({timeout: 90_000});

async function empty(field: Locator) {
  await field.click();
  await field.press('ControlOrMeta+a');
  await field.press('Backspace');
}

/**
 * Types without clearing first, so the expected amounts hold only if the field drops its old
 * number once it is clicked.
 */
async function typeOver(field: Locator, number: string) {
  await field.click();
  await field.pressSequentially(number);
}

/** How a number gets into a field that may hold another one. */
const ways = {
  // Leaving the field while it is empty makes the app deal with a missing number before the new
  // one comes.
  async typeNew(field: Locator, number: string) {
    await empty(field);
    await field.blur();
    await typeOver(field, number);
  },
  typeOver,
  async paste(field: Locator, number: string) {
    await field.click();
    await field.page().evaluate((text) => navigator.clipboard.writeText(text), number);
    await field.press('ControlOrMeta+v');
  },
  // Types a wrong 9 before the last two characters and takes it out again: 12500 is typed as
  // 125900, the caret goes from the end to just behind the 9, and Backspace leaves 12500. With 2,5
  // the detour is 29,5. The second click must not make the field drop its content.
  async correct(field: Locator, number: string) {
    await typeOver(field, `${number.slice(0, -2)}9${number.slice(-2)}`);
    await field.click();
    for (const key of ['End', 'ArrowLeft', 'ArrowLeft', 'Backspace']) await field.press(key);
  },
};

/**
 * Without the exact match, "Precio" would also find "Precio unitario".
 */
const field = (page: Page, name: string) => page.getByRole('textbox', {name, exact: true}).last();

// Pasting writes to the real clipboard, which the browser allows only with these permissions.
test.use({permissions: ['clipboard-read', 'clipboard-write']});
test.beforeEach(({page, backend}) => signIn(page, backend, owner.phone));

test('the price of a product is stored as it was typed', async ({page}) => {
  const listing = page.waitForRequest(/\/v3\/products\/summary/);
  await openInventory(page);
  const storeId = new URL((await listing).url()).searchParams.get('storeId');

  for (const [index, enter] of Object.values(ways).entries()) {
    // The price grows from 12500 to 12503, so a round whose save did nothing cannot pass on the
    // price of the round before.
    const price = 12_500 + index;
    await page.getByRole('button', {name: /^Aceite 1 L/}).click();
    await press(page, 'Editar producto');
    await enter(field(page, 'Precio'), String(price));
    await press(page, 'Guardar cambios');
    // The form has to be gone before the list is read, or the answer could still hold the old
    // price.
    await expect(field(page, 'Precio')).toHaveCount(0);

    const {data} = await (await askAsApp(await listing, `?storeId=${storeId}`)).json();
    expect(data).toContainEqual(expect.objectContaining({name: 'Aceite 1 L', price}));
  }
});

test('quantities and prices of a sale count at each key', async ({page}) => {
  await openBalance(page);
  await press(page, 'Nueva venta');
  await press(page, /^Venta de productos/);
  const products = ['Aceite 1 L', 'Agua 600 ml', 'Aguacate', 'Almojábana'];
  for (const product of products) await pick(page, product);
  await press(page, /Añadir productos/);

  for (const [index, enter] of Object.values(ways).entries()) {
    // Pairs each way with a product of its own; another way in the table needs another product
    // here.
    const line = about(page, products[index]!);
    await enter(line.getByRole('textbox', {name: 'Precio unitario'}), '1500');
    await enter(line.getByRole('textbox', {name: 'Cantidad'}), '2,5');
    // The field still has the focus, as it would on a phone.
    await expect(line).toContainText('3.750');
  }
  // Four lines of 1500 × 2,5 = 3.750 make 15.000.
  await press(page, /Confirmar.*15\.000/);
  const creation = nextCreation(page);
  await press(page, /Crear venta.*15\.000/);
  await expect(page.getByText('¡Creaste una venta!')).toBeVisible();

  const [{id}] = await readList(await creation, `?startDate=0&endDate=${Date.now()}&search=Almojábana`);
  const {products: lines} = await (await askAsApp(await creation, `/core/transactions/${id}`)).json();
  // Matching against an array also checks its length, so a lost or doubled line fails.
  expect(lines).toMatchObject(products.map(() => ({price: 1500, amount: 2.5})));
});

test('a discount is taken off as it was typed, and with either field emptied none is', async ({page}) => {
  await openBalance(page);
  await openFreeSale(page);
  await typeAmount(page, '50000');
  const create = page.getByRole('button', {name: /^Crear venta/});
  for (const enter of Object.values(ways)) {
    // From the second round on, the peso field still holds 12500. The percentage has to replace
    // it: 15 % of 50.000 is 7.500, which leaves 42.500.
    await typeOver(field(page, 'Descuento %'), '15');
    await expect(create).toContainText('42.500');
    await empty(field(page, 'Descuento %'));
    await expect(create).toContainText('50.000');
    await enter(field(page, 'Descuento $'), '12500');
    await expect(create).toContainText('37.500');
  }
  const creation = nextCreation(page);
  await create.click();
  await expect(page.getByText('¡Creaste una venta!')).toBeVisible();
  expect(await readList(await creation, `?startDate=0&endDate=${Date.now()}`)).toContainEqual(
    expect.objectContaining({value: 37_500}),
  );
});

test('the bag gets as many pesos as were typed, without cents', async ({page, backend}) => {
  const view = page.waitForRequest(/wallet-rewards-sdui$/);
  await openWallet(page);
  const {storeId} = (await view).postDataJSON();
  // Enough money for the four recharges, which take 50.000 together.
  await backend.control('wallet', {storeId, entries: [{value: 100_000, status: 1}]});

  const amount = field(page, '¿Cuánto quieres recargar?');
  let recharged = 0;
  for (const enter of Object.values(ways)) {
    await press(page, 'Recarga de bolsa');
    // This step is expected only while nothing has been recharged yet.
    if (recharged === 0) await press(page, 'Recargar mi bolsa');
    await enter(amount, '12500');
    await amount.press('End');
    // The cents must neither be added nor run into the pesos as 1250050; after two rounds the bag
    // holds 25000.
    await amount.pressSequentially(',50');
    await page.getByRole('checkbox').click();
    await press(page, 'Recargar');
    await press(page, 'Finalizar');
    recharged += 12_500;
    const bag = await askAsApp(await view, `/orchestrator/extra-income/account/stores/${storeId}`);
    expect(await bag.json()).toEqual({balance: recharged});
  }
});
