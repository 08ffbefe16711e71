import {devices, type Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {askForCode, enterCode, owner, readCode, seller, signIn} from './signIn';

test('the owner signs in with the code that was sent and stands in the shop', async ({page, backend}) => {
  await signIn(page, backend, owner.phone);

  await expect(page.getByText(owner.store).first()).toBeVisible();
  await expect(page.getByRole('tab')).toHaveText(['Home', 'Balance', 'Deudas', 'Inventario']);

  await page.reload();
  await expect(page.getByRole('tab', {name: 'Deudas'})).toBeVisible();
});

test('a seller sees the tabs that the store allows', async ({page, backend}) => {
  await signIn(page, backend, seller.phone);

  await expect(page.getByText(seller.store).first()).toBeVisible();
  await expect(page.getByRole('tab', {name: 'Balance'})).toBeVisible();
  await expect(page.getByRole('tab', {name: 'Home'})).toBeHidden();
});

test('a wrong code is refused, and the right one still works', async ({page, backend}) => {
  await askForCode(page, owner.phone);
  const field = page.getByRole('textbox', {name: /código/i});
  await field.waitFor();
  const code = await readCode(backend, owner.phone);

  await field.fill(code === '000000' ? '111111' : '000000');
  await expect(page.getByText(/código .*(incorrecto|no es válido)/i)).toBeVisible();
  await expect(page.getByRole('tab')).toHaveCount(0);

  await expect(field).toBeFocused();
  await page.keyboard.type(code);
  await expect(page.getByRole('tab', {name: 'Balance'})).toBeVisible();
});

test('somebody who picks Brasil reads Portuguese from then on', async ({page}) => {
  await page.goto('/');
  await page.getByRole('button', {name: /^Colombia/}).click();
  await expect(page.getByText('Selecciona tu país')).toBeVisible();
  await page.getByText('Brasil').click();

  await page.getByRole('button', {name: 'Já tenho uma conta'}).click();
  await expect(page.getByText('Oi de novo!')).toBeVisible();
});

test('a number that is being typed survives a late guess of the country', async ({page, backend}) => {
  await backend.control('ip-country', {country_code: 'MX'});
  let answer = () => {};
  await page.route('**/ip-lookup/json/', async (route) => {
    await new Promise<void>((resolve) => (answer = resolve));
    await route.continue();
  });
  await page.goto('/');
  await page.getByRole('button', {name: 'Ya tengo una cuenta'}).click();
  await page.getByRole('button', {name: /celular/i}).click();
  const field = page.getByRole('textbox', {name: 'Ingresa tu celular'});
  await field.fill('300123');

  const guess = page.waitForResponse('**/ip-lookup/json/');
  answer();
  await guess;
  await page.waitForTimeout(300);
  await expect(field).toHaveValue('300123');
});

test('an outage keeps the number, and one without an account can sign up at once, and out again', async ({
  page,
  backend,
}) => {
  const newcomer = '3115550101';
  await backend.control('fail', {path: '/orchestrator/users/phone/validation', status: 503, times: 3});
  await askForCode(page, newcomer);
  await expect(page.getByText(/Ha ocurrido un error/)).toBeVisible();
  await expect(page.getByRole('textbox', {name: 'Ingresa tu celular'})).toHaveValue(newcomer);

  await page.getByRole('button', {name: 'Continuar'}).click();
  await expect(page.getByText(/No tienes una cuenta creada/).last()).toBeVisible();
  await page.getByRole('checkbox').click();
  await page.getByRole('button', {name: 'Iniciar registro'}).click();
  await enterCode(page, backend, newcomer);
  await expect(page.getByRole('textbox', {name: /Tu nombre/})).toBeVisible();

  await page.getByRole('button', {name: 'Atrás'}).click();
  await page.getByRole('button', {name: 'Sí'}).click();
  await expect(page.getByRole('button', {name: 'Empezar'})).toBeVisible();
});

async function chooseAccount(page: Page, button: RegExp, name: string) {
  const opening = page.waitForEvent('popup');
  await page.getByRole('button', {name: button}).click();
  const chooser = await opening;
  await chooser.getByRole('button', {name}).click();
}

test('a Google account opens the shop of its owner, and nothing for a stranger', async ({page}) => {
  await page.goto('/');
  await page.getByRole('button', {name: 'Ya tengo una cuenta'}).click();

  await chooseAccount(page, /Google/, 'Pedro Sosa');
  await expect(page.getByText('No existe una cuenta vinculada a este correo')).toBeVisible();
  await page.getByRole('button', {name: 'Cerrar'}).click();

  await chooseAccount(page, /Google/, 'Marta Gil');
  await expect(page.getByText('Papelería Gil').first()).toBeVisible();
});

test.describe('on an iPhone', () => {
  test.use({userAgent: devices['iPhone 15'].userAgent});

  test('somebody new signs up with Apple and finds the name filled in', async ({page}) => {
    await page.goto('/');
    await page.getByRole('button', {name: 'Empezar'}).click();
    await page.getByRole('checkbox').click();
    await chooseAccount(page, /Apple/, 'Pedro Sosa');

    await expect(page.getByRole('textbox', {name: /Tu nombre/})).toHaveValue('Pedro Sosa');
  });
});
