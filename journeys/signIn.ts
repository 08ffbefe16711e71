import type {Browser, Page} from '@playwright/test';
import type {Backend} from './backend';

export const owner = {phone: '3001234567', store: 'Tienda Sol'};
export const seller = {phone: '3007654321', store: 'Tienda Sol'};

/** A phone of its own, on which nobody has signed in yet. */
export const openPhone = async (browser: Browser) => (await browser.newContext()).newPage();

/** From the welcome screen to the one that asks for the code. */
export async function askForCode(page: Page, phone: string, link = '/') {
  await page.goto(link);
  await page.getByRole('button', {name: 'Ya tengo una cuenta'}).click();
  await page.getByRole('button', {name: /celular/i}).click();
  await page.getByRole('textbox', {name: 'Ingresa tu celular'}).fill(phone);
  await page.getByRole('button', {name: 'Continuar'}).click();
}

export async function readCode(backend: Backend, phone: string) {
  const messages = await backend.readOutbox();
  const message = messages.find(({kind, to}) => kind === 'code' && to.endsWith(phone));
  if (!message?.code) throw new Error(`No code was sent to ${phone}`);
  return message.code;
}

/** Types the code that came to the phone, once the app asks for it. */
export async function enterCode(page: Page, backend: Backend, phone: string) {
  const code = page.getByRole('textbox', {name: /código/i});
  await code.waitFor();
  await code.fill(await readCode(backend, phone));
}

export async function signIn(page: Page, backend: Backend, phone: string) {
  await askForCode(page, phone);
  await enterCode(page, backend, phone);
  await page.getByRole('tab', {name: 'Balance'}).waitFor();
}

/** From the welcome screen to the form for the first store. */
export async function signUp(page: Page, backend: Backend, phone: string) {
  await page.goto('/');
  await page.getByRole('button', {name: 'Empezar'}).click();
  await page.getByRole('textbox', {name: 'Ingresa tu celular'}).fill(phone);
  await page.getByRole('checkbox').click();
  await page.getByRole('button', {name: 'Continuar'}).click();
  await enterCode(page, backend, phone);
}

/** Says who they are and what they sell, in the form that follows. */
export async function describeFirstStore(
  page: Page,
  {name, store, sells}: {name: string; store: string; sells: string},
) {
  await page.getByRole('textbox', {name: 'Tu nombre'}).fill(name);
  await page.getByRole('textbox', {name: 'Nombre de tu negocio'}).fill(store);
  await page.getByRole('button', {name: /^Tipo de negocio/}).click();
  await page.getByRole('textbox', {name: '¿Otro? ¿Cuál?'}).fill(sells);
  const confirm = page.getByTestId('store-type-continue-button');
  await confirm.click();
  await confirm.waitFor({state: 'hidden'});
}
