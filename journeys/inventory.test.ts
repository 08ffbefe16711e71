/*
 * Follows a product through its life in the inventory: created by code or with a picture, sold,
 * corrected and deleted. The hook leaves each journey at the empty creation form. The helpers find
 * cards by the start of their name and fields by their whole name, and wait until a dialog is gone
 * or a form is filled before the journey goes on. The results are read off the product's card or
 * its edit page.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {openTab, press} from './press';
import {openInventory, typeNumber} from './products';
import {owner, signIn} from './signIn';

// Whole errands, which take their time on a busy machine.
test.describe.configure({timeout: 90_000});

/**
 * Only the start has to match, as stock and price follow in the same name. The name goes into the
 * pattern as it is, so a character such as ( or + would count as syntax.
 */
const card = (page: Page, name: string) => page.getByRole('button', {name: new RegExp(`^${name}`)});
const field = (page: Page, name: string) => page.getByRole('textbox', {name, exact: true});
const picture = 'src/modules/core/design/images/pictures/sale.png';

async function scan(page: Page, code: string) {
  await field(page, 'Escribe el código').fill(code);
  await press(page, 'Agregar');
}

/**
 * Serves the first choice and a later one, when the button has another text. The chooser is
 * awaited from before the press that opens it, or the event could be missed.
 */
async function choosePicture(page: Page) {
  await press(page, /^(Cargar imagen|Inténtalo nuevamente)$/);
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Subir desde mi galería');
  await (await chooser).setFiles(picture);
  await expect(page.getByRole('dialog')).toHaveCount(0);
}

async function openEditPage(page: Page, name: string) {
  await card(page, name).click();
  await press(page, 'Editar producto');
  // Waits until the form holds the product, so that nothing is typed into fields about to be
  // filled.
  await expect(field(page, 'Nombre del producto')).toHaveValue(name);
}

test.beforeEach(async ({page, backend}) => {
  await signIn(page, backend, owner.phone);
  await openInventory(page);
  await press(page, 'Crear producto');
});

test('a product is created by its code, found by it and sold from the stock', async ({page}) => {
  await press(page, 'Escanear código de barras');
  await scan(page, '7701234567897');
  await expect(field(page, 'Código de barras')).toHaveValue('7701234567897');
  await field(page, 'Nombre del producto').fill('Achiras');
  await typeNumber(page, 'Cantidad disponible', '8');
  await typeNumber(page, 'Precio', '3500');
  await press(page, 'Crear producto');
  await expect(card(page, 'Achiras')).toContainText('8 disponibles');

  await openTab(page, 'Balance');
  await press(page, 'Nueva venta');
  await press(page, /^Venta de productos/);
  await press(page, 'Escanear código de barras');
  // The same code that filled in the form now finds the product for the sale.
  await scan(page, '7701234567897');
  await press(page, /^FINALIZAR 1/);
  await press(page, /Añadir productos.*3\.500/);
  await press(page, /Confirmar.*3\.500/);
  await press(page, /Crear venta.*3\.500/);
  await press(page, 'Cerrar');

  await openTab(page, 'Inventario');
  // One of the 8 was sold, which leaves 7, on the card and in the form alike.
  await expect(card(page, 'Achiras')).toContainText('7 disponibles');
  await openEditPage(page, 'Achiras');
  await expect(field(page, 'Cantidad disponible')).toHaveValue('7');
});

test('a product is priced, photographed, corrected and deleted', async ({page, backend}) => {
  await choosePicture(page);
  await field(page, 'Código de barras').fill('7700000000006');
  await field(page, 'Nombre del producto').fill('Achiras');
  await press(page, 'Calcular precio de venta');
  await field(page, 'Costo del producto').fill('2.000');
  // The percentage is added to the cost: 2.000 plus 75 % of it, 1.500, gives 3.500.
  await field(page, '% que quieres sumarle al costo').fill('75');
  await press(page, 'Aplicar precio');
  await expect(field(page, 'Precio')).toHaveValue('$ 3.500');

  // For two presses, each of which tries three times.
  await backend.control('fail', {path: '/core/assets/upload', status: 503, times: 6});
  // This code belongs to another product, so the press is refused, but its three tries at the
  // upload are spent. The press with the new code uses up the other three.
  await press(page, 'Crear producto');
  await expect(page.getByText('Ya tienes un producto con este código, haz otro intento.').last()).toBeVisible();
  await field(page, 'Código de barras').fill('7701234567897');
  await press(page, 'Crear producto');
  // The product itself is stored by now, only its picture is not; that is why the form then offers
  // to save changes instead of creating.
  await expect(page.getByText('no pudimos guardar la imagen')).toBeVisible();

  await choosePicture(page);
  await typeNumber(page, 'Precio', '3800');
  await press(page, 'Guardar cambios');
  await expect(card(page, 'Achiras')).toContainText('$3.800');
  // A path under /files/ shows that the card has the uploaded picture.
  await expect(card(page, 'Achiras').locator('img')).toHaveAttribute('src', /\/files\//);

  await openEditPage(page, 'Achiras');
  await press(page, 'Eliminar producto');
  // The page behind has a button of the same name, so the one that confirms is sought in the
  // dialog.
  await page.getByRole('dialog').getByRole('button', {name: 'Eliminar producto'}).click();
  await expect(page.getByText('Eliminaste “Achiras” con éxito.')).toBeVisible();
  await expect(card(page, 'Achiras')).toHaveCount(0);
});
