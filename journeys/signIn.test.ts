import {expect, test} from './fixtures';
import {askForCode, owner, readCode, seller, signIn} from './signIn';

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

  await field.fill(code);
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
