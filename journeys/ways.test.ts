/*
 * Walks through the app with the browser's back button, links and reloads, and checks which page
 * or layer comes next. The rule behind the tests is that a step back closes the topmost thing
 * first, be it a question, a calendar or a keypad, then leaves the page, and from the home page
 * leaves the app. Where a step back closes a layer without leaving the page, Playwright waits in
 * vain for a navigation; such calls get a short timeout and their error is swallowed, so the check
 * after them decides.
 */
import {openBalance} from './balanceTab';
import {expect, test} from './fixtures';
import {openWallet} from './openWallet';
import {press} from './press';
import {openFreeSale} from './recording';
import {askForCode, enterCode, owner, signIn} from './signIn';

test('a link opens its page above the tabs, also for who has yet to sign in', async ({page, backend}) => {
  await askForCode(page, owner.phone, '/employees');
  await enterCode(page, backend, owner.phone);
  await expect(page.getByRole('button', {name: 'Crear empleado'})).toBeVisible();

  const home = page.getByRole('heading', {name: 'Accesos rápidos'});
  // Home was not opened in this visit, yet it has to lie beneath the linked page.
  await page.goBack();
  await expect(home).toBeVisible();

  await page.goto('/stats');
  await expect(page.getByRole('heading', {name: 'Estadísticas'})).toBeVisible();
  await page.goBack();
  await expect(home).toBeVisible();
});

test('the back button closes a question before it leaves the page', async ({page, backend}) => {
  await signIn(page, backend, owner.phone);
  await page.getByRole('button', {name: 'Perfil'}).click();
  await page.getByRole('button', {name: '¿Quieres eliminar tu cuenta?'}).click();
  const question = page.getByRole('alertdialog');
  await expect(question).toBeVisible();

  // The browser stays where it is, so the step back never ends.
  await page.goBack({timeout: 1000}).catch(() => {});
  await expect(question).toBeHidden();
  // This step does change the page, so it is awaited without a catch.
  await page.goBack();
  await expect(page.getByRole('heading', {name: 'Accesos rápidos'})).toBeVisible();
});

for (const browser of ['a browser', 'an older browser']) {
  test(`the back button of ${browser} closes the calendar and the keypad before the form`, async ({page, backend}) => {
    if (browser === 'an older browser') {
      // Takes the Navigation API away before the app's scripts run, so the app has to manage the
      // steps back without it.
      await page.addInitScript(() => Object.defineProperty(window, 'navigation', {value: undefined}));
    }
    await signIn(page, backend, owner.phone);
    await openBalance(page);
    await openFreeSale(page);
    const goBack = () => page.goBack({timeout: 1000}).catch(() => {});

    await press(page, /^Fecha/);
    const calendar = page.getByRole('dialog').first();
    await expect(calendar).toBeVisible();
    await goBack();
    await expect(calendar).toBeHidden();

    await press(page, /^Valor/);
    await page.keyboard.type('5000');
    await goBack();
    await expect(page.getByTestId('modal-keyboard-calculator')).toBeHidden();
    // Closing the keypad with the back button keeps the 5000 that was typed.
    await expect(page.getByRole('button', {name: /^Crear venta.*5\.000/})).toBeVisible();

    // With both layers closed, this step reaches the form itself, which asks because it was
    // changed.
    await goBack();
    await expect(page.getByText('Estás a punto de salir sin guardar cambios')).toBeVisible();
  });
}

test('leaving a changed form is asked about, by the app or by the browser', async ({page, backend}) => {
  await signIn(page, backend, owner.phone);
  await page.getByRole('button', {name: 'Registrar venta'}).click();
  await page.getByRole('button', {name: /^Venta libre/}).click();
  const onCredit = page.getByRole('radio', {name: 'Deuda'});
  await onCredit.click();

  const question = page.getByText('Estás a punto de salir sin guardar cambios');
  await page.goBack();
  await expect(question).toBeVisible();
  // A step back while the question is open counts as staying: the question goes and the form keeps
  // its choice.
  await page.goBack();
  await expect(question).toBeHidden();
  await expect(onCredit).toBeChecked();

  const browserAsks = page.waitForEvent('dialog');
  // The reload doesn't end until the browser's question is answered, so awaiting it here would
  // block the line that accepts it.
  const reload = page.reload();
  await (await browserAsks).accept();
  await reload;
  await expect(page.getByRole('heading', {name: 'Accesos rápidos'})).toBeVisible();
});

test('the back button passes over pages that closed together', async ({page, backend}) => {
  const home = page.getByRole('heading', {name: 'Accesos rápidos'});
  await signIn(page, backend, owner.phone);

  await press(page, 'Registrar venta');
  await press(page, /^Venta libre/);
  await page.getByRole('radio', {name: 'Deuda'}).click();
  await press(page, 'Atrás');
  await press(page, 'Salir sin guardar');
  await expect(page.getByRole('radio', {name: 'Deuda'})).toBeHidden();
  // The form and the question closed together, and a single step has to reach home without
  // stopping at an entry that either left behind.
  await page.goBack();
  await expect(home).toBeVisible();

  await openWallet(page);
  await page.goBack();
  await expect(home).toBeVisible();
});

test('the back button leads out of the app from its first page, also after signing in and a reload', async ({
  page,
  backend,
}) => {
  await signIn(page, backend, owner.phone);
  await page.getByRole('tab', {name: 'Balance'}).click();
  await page.getByRole('button', {name: 'Nueva venta'}).click();
  // The reload happens on the sale page, but the app starts again at home.
  await page.reload();
  await expect(page.getByRole('heading', {name: 'Accesos rápidos'})).toBeVisible();

  await page.getByRole('tab', {name: 'Balance'}).click();
  await page.goBack();
  await expect(page.getByRole('heading', {name: 'Accesos rápidos'})).toBeVisible();
  await page.goBack();
  // A new tab begins at about:blank, so arriving there shows that neither signing in nor the pages
  // before the reload left entries behind.
  await expect(page).toHaveURL('about:blank');
});

test('a page opens at the second press too while its code is still on its way', async ({page, backend}) => {
  await signIn(page, backend, owner.phone);
  // Holds the scripts back for 1.5 seconds, so that the first press, the step back and the second
  // press can happen before the code arrives.
  await page.route('**/shared-*.js', async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 1500));
    await route.continue();
  });
  const statistics = page.getByRole('button', {name: 'Ver mis estadísticas'});
  await statistics.click();
  await page.goBack();
  await statistics.click();
  await expect(page.getByRole('heading', {name: 'Estadísticas'})).toBeVisible();
  // The heading alone could stand over an empty page.
  await expect(page.getByText('Ventas totales')).toBeVisible();
});
