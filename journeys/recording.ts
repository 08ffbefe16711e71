import type {Page, Request} from '@playwright/test';
import {askAsApp} from './askAsApp';
import {press} from './press';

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

export const nextCreation = (page: Page) =>
  page.waitForRequest((request) => request.method() === 'POST' && request.url().endsWith('/core/transactions'));

/** Asks the back end for a list of the store in which the app has recorded something. */
export async function readList(creation: Request, path: string) {
  const {storeId} = creation.postDataJSON().transaction;
  return (await askAsApp(creation, `${creation.url()}/stores/${storeId}${path}`)).json();
}
