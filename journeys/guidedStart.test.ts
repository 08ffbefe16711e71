/*
 * Walks somebody new through the guided start, reloading at each step to prove that the app
 * resumes where it was left. The table of steps drives the loop: a heading tells that the step is
 * reached, an optional answer fills it in, and a button leads on. The journey then goes by the
 * task list to a first sale and comes back to see that task ticked.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {typeAmount} from './recording';
import {signUp} from './signIn';

/**
 * Returns an answer for the table, which is written before there is a page; the loop passes the
 * page in.
 */
const check = (name: RegExp) => (page: Page) => page.getByRole('checkbox', {name}).click();

/** Each step with its answer and the button that leads on. */
const steps: {title: string; answer?: (page: Page) => Promise<void>; button?: string}[] = [
  {
    title: 'Cuéntanos sobre ti y tu negocio',
    async answer(page) {
      await page.getByRole('textbox', {name: 'Tu nombre'}).fill('Rosa');
      await page.getByRole('textbox', {name: 'Nombre de tu negocio'}).fill('Sopas Rosa');
    },
  },
  {title: '¿Qué vende tu negocio?', answer: check(/^Comida preparada/)},
  {
    title: '¿Cuál es la categoría de tu negocio?',
    async answer(page) {
      await page.getByRole('textbox', {name: 'Busca por categoría'}).fill('restau');
      await page.getByRole('radio', {name: /^Restaurante/}).click();
    },
  },
  {title: 'negocios de restaurante', button: 'Empezar'},
  {title: '¿Qué te gustaría lograr con Tallimo?', answer: check(/^Gestionar mi menú/)},
  {title: 'Tu asistente personal para llevar tu negocio al día', button: 'Lo haré después'},
  {title: '¡Bienvenido a bordo!', button: 'Empezar'},
];

const task = (page: Page, name: string) => page.getByRole('checkbox', {name});

test('somebody new goes on where they stopped, from the welcome screen to the first sale', async ({page, backend}) => {
  // The app starts anew at every step.
  test.slow();
  // It may open at any time once there is a store.
  const locationPrompt = page.getByText('Personaliza tu experiencia');
  // Playwright runs this when the prompt is in the way of an action or a retrying assertion, so no
  // step has to expect it.
  await page.addLocatorHandler(locationPrompt, () => page.getByRole('button', {name: 'Omitir'}).last().click());

  await signUp(page, backend, '3107778899');
  for (const {title, answer, button = 'Continuar'} of steps) {
    // The heading is awaited before the reload as well, or the page could be reloaded before the
    // press of the previous step had taken effect.
    await expect(page.getByRole('heading', {name: title})).toBeVisible();
    await page.reload();
    await expect(page.getByRole('heading', {name: title})).toBeVisible();
    await answer?.(page);
    // Without exact, a name also matches as part of a longer one, and two matches would stop the
    // click.
    await page.getByRole('button', {name: button, exact: true}).click();
  }

  await expect(page.getByText('Empieza con estas simples tareas')).toBeVisible();
  await page.reload();
  await expect(page.getByText('Sopas Rosa').first()).toBeVisible();
  await task(page, 'Crea tu primera venta').click();
  await page.getByRole('button', {name: /^Venta libre/}).click();
  const hint = page.getByText('Ingresa el valor que te pagó tu cliente y el método de pago.');
  // The hint shows only while the sale has no amount, so it is looked for on both sides of typing.
  await expect(hint).toBeVisible();
  await typeAmount(page, '20000');
  await expect(hint).toBeHidden();
  await page.getByRole('button', {name: /^Crear venta/}).click();
  await page.getByTestId('do-it-later-drawer-button').click();

  // After a reload the tick has to come from what was kept, not from the screen that recorded the
  // sale. The product task, still open, shows that the ticks are told apart.
  await page.reload();
  await expect(task(page, 'Crea tu primera venta')).toBeChecked();
  await expect(task(page, 'Crea tu primer producto')).not.toBeChecked();
});
