import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {signUp} from './signIn';

test.beforeEach(({backend}) => backend.control('flags', {new_onboarding: 'off'}));

async function fillForm(page: Page, {name, store, sells}: {name: string; store: string; sells: string}) {
  await page.getByRole('textbox', {name: 'Tu nombre'}).fill(name);
  await page.getByRole('textbox', {name: 'Nombre de tu negocio'}).fill(store);
  await page.getByRole('button', {name: /^Tipo de negocio/}).click();
  await page.getByRole('textbox', {name: '¿Otro? ¿Cuál?'}).fill(sells);
  const confirm = page.getByTestId('store-type-continue-button');
  await confirm.click();
  await confirm.waitFor({state: 'hidden'});
}

/** What the back end lists when the app next loads the user's stores. */
async function readStores(page: Page) {
  const answer = await page.waitForResponse(/\/users\/[^/]+\/stores$/);
  return (await answer.json()) as {name: string}[];
}

test('somebody new says who they are and what they sell, and stands in their own shop', async ({page, backend}) => {
  await signUp(page, backend, '3101112233');
  await fillForm(page, {name: 'Íñigo Agüero', store: 'Paragüería Núñez', sells: 'Paragüería'});

  await page.getByRole('button', {name: 'Continuar'}).dblclick();
  await expect(page.getByText('Paragüería Núñez').first()).toBeVisible();
  await expect(page.getByRole('tab', {name: 'Home'})).toBeVisible();

  const stores = readStores(page);
  await page.reload();
  expect(await stores).toHaveLength(1);
});

test('a store whose creation was never answered is opened, not created again', async ({page, backend}) => {
  await signUp(page, backend, '3104445566');
  await fillForm(page, {name: 'Marta', store: 'Piñatas Marta', sells: 'Piñatería'});

  const creation = '/core/stores/stores/create-store';
  await backend.control('fail', {path: creation, status: 503, afterwards: true, times: 3});
  await page.getByRole('button', {name: 'Continuar'}).click();
  await expect(page.getByText('Inténtalo nuevamente en un minuto.')).toBeVisible();

  await page.getByRole('button', {name: 'Continuar'}).click();
  await expect(page.getByText('Piñatas Marta').first()).toBeVisible();
  await expect(page.getByRole('tab', {name: 'Home'})).toBeVisible();

  const stores = readStores(page);
  await page.reload();
  expect(await stores).toHaveLength(1);
});
