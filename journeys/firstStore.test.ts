/*
 * Takes somebody new from sign-up to their own shop, and checks that one press too many, or one
 * answer too few, does not leave them with two. Both journeys fill in the same form, press on to
 * the home, then reload, so that the stores are counted from the back end's list and not from the
 * screen.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {describeFirstStore, signUp} from './signIn';

// The promise is returned, so the flag is set before a journey signs up.
test.beforeEach(({backend}) => backend.control('flags', {new_onboarding: 'off'}));

/** What the back end lists when the app next loads the user's stores. */
async function readStores(page: Page) {
  const answer = await page.waitForResponse(/\/users\/[^/]+\/stores$/);
  return (await answer.json()) as {name: string}[];
}

test('somebody new says who they are and what they sell, and stands in their own shop', async ({page, backend}) => {
  await signUp(page, backend, '3101112233');
  await describeFirstStore(page, {name: 'Íñigo Agüero', store: 'Paragüería Núñez', sells: 'Paragüería'});

  await page.getByRole('button', {name: 'Continuar'}).dblclick();
  await expect(page.getByText('Paragüería Núñez').first()).toBeVisible();
  await expect(page.getByRole('tab', {name: 'Home'})).toBeVisible();

  // Called before the reload and awaited after it: the answer it waits for comes while the page
  // loads.
  const stores = readStores(page);
  await page.reload();
  expect(await stores).toHaveLength(1);
});

test('a store whose creation was never answered is opened, not created again', async ({page, backend}) => {
  await signUp(page, backend, '3104445566');
  await describeFirstStore(page, {name: 'Marta', store: 'Piñatas Marta', sells: 'Piñatería'});

  const creation = '/core/stores/stores/create-store';
  // The store is created although the app is told 503, so the second press meets a store that
  // exists.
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
