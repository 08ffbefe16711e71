import {expect, test} from './fixtures';
import {owner, signIn} from './signIn';

// Only a build loads screens ahead; a development server would have to bundle them all.
test('a tab that was never opened still opens when the connection is gone', async ({page, backend, context}) => {
  const lastScreen = page.waitForResponse(/EditProductPage/);
  await signIn(page, backend, owner.phone);
  await lastScreen;
  await context.setOffline(true);

  await page.getByRole('tab', {name: 'Inventario'}).click();
  await expect(page.getByRole('heading', {name: 'Parece que no estás conectado a internet'})).toBeVisible();
  await expect(page.getByRole('button', {name: 'Crear producto'})).toBeVisible();
});
