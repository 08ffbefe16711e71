import type {Page, Request} from '@playwright/test';
import {askAsApp} from './askAsApp';
import {press} from './press';
import {pick} from './products';

export async function openFreeSale(page: Page) {
  await press(page, 'Nueva venta');
  await press(page, /^Venta libre/);
}

export async function typeAmount(page: Page, keys: string) {
  await page.getByRole('button', {name: /^Valor/}).click();
  const keypad = page.getByTestId('modal-keyboard-calculator');
  for (const key of `${keys}=`) await keypad.getByRole('button', {name: key, exact: true}).click();
}

export const typeConcept = (page: Page, concept: string) =>
  page.getByRole('textbox', {name: 'Concepto'}).last().fill(concept);

/** Records a sale that names no products. */
export async function sellFreely(page: Page, amount: string, concept = '') {
  await openFreeSale(page);
  await typeAmount(page, amount);
  if (concept) await typeConcept(page, concept);
  await press(page, /^Crear venta/);
  await press(page, 'Cerrar');
}

/** Records a sale of one product, which has to come to this. */
export async function sellProduct(page: Page, product: string, total: string, pieces = 1) {
  await press(page, 'Nueva venta');
  await press(page, /^Venta de productos/);
  for (let count = 0; count < pieces; count++) await pick(page, product);
  for (const step of ['Añadir productos', 'Confirmar', 'Crear venta']) {
    await press(page, new RegExp(`${step}.*${total.replace('.', '\\.')}`));
  }
  await press(page, 'Cerrar');
}

export const nextCreation = (page: Page) =>
  page.waitForRequest((request) => request.method() === 'POST' && request.url().endsWith('/core/transactions'));

/** Asks the back end for a list of the store in which the app has recorded something. */
export async function readList(creation: Request, path: string) {
  const {storeId} = creation.postDataJSON().transaction;
  return (await askAsApp(creation, `${creation.url()}/stores/${storeId}${path}`)).json();
}
