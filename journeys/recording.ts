import type {Page, Request} from '@playwright/test';

export async function typeAmount(page: Page, keys: string) {
  await page.getByRole('button', {name: /^Valor/}).click();
  const keypad = page.getByTestId('modal-keyboard-calculator');
  for (const key of `${keys}=`) await keypad.getByRole('button', {name: key, exact: true}).click();
}

export const nextCreation = (page: Page) =>
  page.waitForRequest((request) => request.method() === 'POST' && request.url().endsWith('/core/transactions'));

/** Asks the back end for a list of the store in which the app has recorded something. */
export async function readList(page: Page, creation: Request, path: string) {
  const {authorization = '', 'x-api-key': apiKey = ''} = await creation.allHeaders();
  const {storeId} = creation.postDataJSON().transaction;
  const url = `${creation.url()}/stores/${storeId}${path}`;
  return (await page.request.get(url, {headers: {authorization, 'x-api-key': apiKey}})).json();
}
