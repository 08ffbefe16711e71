/*
 * Creates products with and without variants through the inventory and checks that prices,
 * quantities and removed combinations stay with the product they were set for. Both tests start
 * signed in on the inventory tab, where something introducing the variants is open, and they deal
 * with it first. Rows are found by the names of their options joined with a comma, in the order in
 * which the variants were added.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {press} from './press';
import {about, typeNumber} from './products';
import {owner, signIn} from './signIn';

async function addVariant(page: Page, name: string, options: string[]) {
  await page.getByRole('textbox', {name: 'Nombre de la variante'}).fill(name);
  for (const [index, option] of options.entries()) {
    // The form opens with one option field, so the button is pressed just for the later ones.
    if (index > 0) await press(page, 'Agregar nueva opción');
    await page.getByRole('textbox', {name: `Opciones ${index + 1}`}).fill(option);
  }
  await press(page, 'Guardar');
}

// Whole errands, which take their time on a busy machine.
test.describe.configure({timeout: 90_000});

test.beforeEach(async ({page, backend}) => {
  await signIn(page, backend, owner.phone);
  await page.getByRole('tab', {name: 'Inventario'}).click();
});

test('a shirt in three sizes and four colours keeps what was set for each', async ({page}) => {
  await press(page, 'Explorar funcionalidad');
  await page.getByRole('textbox', {name: 'Nombre del producto'}).fill('Camisa');
  await typeNumber(page, 'Precio', '40000');
  await page.getByRole('tab', {name: 'Agregar variantes'}).click();
  await press(page, 'Agregar variante');
  await addVariant(page, 'Talla de camisa', ['S', 'M', 'L']);
  await press(page, 'Agregar otra variante');
  await addVariant(page, 'Tono', ['Rojo', 'Azul', 'Verde', 'Gris']);
  await press(page, 'Agregar variante');

  // Three sizes and four colours give twelve rows; removing this one leaves eleven.
  await about(page, 'S, Azul').getByRole('button', {name: 'Eliminar opción'}).click();
  // The row's button and the one that confirms share a name, so the search is kept to the dialog.
  await page.getByRole('dialog').getByRole('button', {name: 'Eliminar opción'}).click();
  await about(page, 'M, Rojo').getByRole('button', {name: 'Editar variante'}).click();
  // Gives this row its own price while the others keep 40000, from which the range $40.000 -
  // $45.500 follows later.
  await typeNumber(page, 'Precio', '45500');
  await typeNumber(page, 'Cantidad disponible', '7');
  await press(page, 'Guardar');
  await expect(about(page, 'M, Rojo')).toContainText('$45.500');

  await page.getByRole('tab', {name: 'Información general'}).click();
  await press(page, 'Crear producto');
  await expect(page.getByText('Creaste “Camisa” con éxito.')).toBeVisible();
  // Drops what the page holds in memory, so the checks below don't read leftovers of the form.
  await page.reload();
  await page.getByRole('tab', {name: 'Inventario'}).click();
  // The first visit introduced the variants, the next one tells how to sort the products.
  await page.getByRole('tooltip').press('Escape');
  await press(page, /^Camisa/);
  await expect(page.getByRole('dialog').getByText('$40.000 - $45.500')).toBeVisible();
  // Waiting for a row that was kept shows that the list is there; without it, the next check could
  // pass on a list not yet drawn.
  await expect(about(page, 'S, Rojo')).toBeVisible();
  await expect(about(page, 'S, Azul')).toBeHidden();
  await expect(about(page, 'M, Rojo').getByRole('textbox')).toHaveValue('7');
});

test('looking at one product never changes another', async ({page}) => {
  await press(page, 'Cerrar');
  await press(page, 'Buscar');
  await page.getByRole('textbox', {name: 'Buscar'}).fill('Medias');
  await press(page, /^Medias/);
  await press(page, 'Editar producto');
  await page.getByRole('tab', {name: 'Variantes'}).click();
  await expect(about(page, 'Blanco, M')).toBeVisible();
  await press(page, 'Atrás');

  // The same words name the button that opens the form and the one that saves it, hence the two
  // presses.
  await press(page, 'Crear producto');
  await page.getByRole('textbox', {name: 'Nombre del producto'}).fill('Medias largas');
  await typeNumber(page, 'Precio', '8000');
  await press(page, 'Crear producto');
  await press(page, /^Medias largas/);
  // A product without variants has a single quantity; rows left over from the one looked at before
  // would show up here.
  await expect(about(page, 'Cantidad disponible')).toBeVisible();
  await press(page, 'Cerrar');
  // The digit tells this product from "Medias largas", which also begins with "Medias".
  await press(page, /^Medias 2/);
  await expect(about(page, 'Blanco, M').getByRole('textbox')).toHaveValue('8');
});
