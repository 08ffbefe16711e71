import type {Page} from '@playwright/test';
import {askAsApp} from './askAsApp';
import {expect, test} from './fixtures';
import {openPhone, owner, signIn, signUp} from './signIn';

const NEW_SELLER = '3109998877';

async function openRights(page: Page) {
  await page.getByRole('combobox', {name: 'Rol'}).click();
  await page.getByRole('button', {name: /^Vendedor/}).click();
}

/** Ticks or unticks a right of an employee. */
async function changeRight(page: Page, name: string, right: string) {
  await page.getByRole('button', {name: `Editar ${name}`}).click();
  await openRights(page);
  await page.getByRole('checkbox', {name: right}).click();
  await page.getByRole('button', {name: 'Modificar permisos'}).click();
  await page.getByRole('button', {name: 'Confirmar'}).click();
  await page.getByRole('dialog').getByRole('button', {name: 'Confirmar'}).click();
  await expect(page.getByRole('button', {name: `Editar ${name}`})).toBeVisible();
}

/** Records a sale past the app, with what the phone sends when it asks for its rights. */
async function recordByHand(page: Page) {
  const rights = page.waitForRequest(/\/core\/permissions\/[^/]+\/[^/]+$/);
  await page.reload();
  const request = await rights;
  const storeId = request.url().split('/').at(-1);
  const transaction = {storeId, transactionTypeId: 1, transactionStatusId: 1, paymentTypeId: 1, value: 900};
  const body = JSON.stringify({transaction: {...transaction, date: Date.now()}});
  return (await askAsApp(request, '/core/transactions', {method: 'POST', body})).status;
}

test('a seller joins by phone number and may do what the owner allows, from one refresh to the next', async ({
  page,
  backend,
  browser,
}) => {
  await signIn(page, backend, owner.phone);
  await page.getByRole('tab', {name: 'Home'}).click();
  await page.getByRole('button', {name: 'Empleados'}).click();
  await page.getByRole('button', {name: 'Crear empleado'}).click();
  await page.getByRole('textbox', {name: 'Nombre del empleado'}).fill('João Gonçalves');
  await page.getByRole('textbox', {name: 'Número de celular'}).fill('310 999-8877');
  await openRights(page);
  await page.getByRole('button', {name: 'Cerrar'}).click();
  await page.getByRole('button', {name: 'Crear empleado'}).click();
  await page.getByRole('button', {name: 'Confirmar'}).dblclick();
  await expect(page.getByText('+573109998877')).toBeVisible();

  const phone = await openPhone(browser);
  await signUp(phone, backend, NEW_SELLER);
  await phone.getByRole('button', {name: 'Actualizar datos'}).click();
  await phone.getByRole('textbox', {name: 'Nombre'}).fill('João');
  await phone.getByRole('textbox', {name: 'Apellido'}).fill('Gonçalves');
  await phone.getByRole('button', {name: 'Guardar'}).click();
  await expect(phone.getByText('Tus cambios se han guardado correctamente.')).toBeVisible();
  await phone.getByRole('button', {name: 'Atrás'}).click();

  await expect(phone.getByText(owner.store)).toBeVisible();
  await expect(phone.getByRole('tab', {name: 'Home'})).toBeHidden();
  await phone.getByRole('button', {name: 'Perfil'}).click();
  await expect(phone.getByText('João Gonçalves')).toBeVisible();
  await phone.getByRole('button', {name: 'Atrás'}).click();

  const newSale = phone.getByRole('button', {name: 'Nueva venta'});
  for (const isAllowed of [false, true]) {
    await changeRight(page, 'João Gonçalves', 'Crear ventas y gastos');
    if (isAllowed) {
      for (const name of ['Deudas', 'Balance']) await phone.getByRole('tab', {name}).click();
      await expect(newSale).toBeEnabled();
    }
    expect(await recordByHand(phone)).toBe(isAllowed ? 201 : 403);
    await expect(newSale).toBeEnabled({enabled: isAllowed});
  }
});

test('signing out ends on the welcome screen without a connection, and leaves nothing of the user', async ({
  page,
  backend,
  context,
}) => {
  await signIn(page, backend, owner.phone);
  await page.getByRole('button', {name: 'Perfil'}).click();
  await expect(page.getByText('Ana Ruiz')).toBeVisible();
  const stored = () => page.evaluate(() => JSON.stringify({...localStorage, ...sessionStorage}));
  await expect.poll(stored).toContain('Ruiz');

  await context.setOffline(true);
  await page.getByRole('button', {name: 'Cerrar sesión'}).click();
  // Once the cache has been still for a while, its next change is written to the device at once.
  await page.waitForTimeout(2500);
  await page.getByRole('button', {name: 'Sí'}).click();
  await expect(page.getByRole('button', {name: 'Ya tengo una cuenta'})).toBeVisible();
  // The app may be closed right here.
  expect(await stored()).not.toMatch(/Ruiz|Tienda Sol|3001234567/);
});
