import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {openFreeSale, typeAmount} from './recording';
import {owner, signIn} from './signIn';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name});

/** What the app fetches once somebody with this number is among them. */
async function readClients(page: Page, newPhone: string) {
  let clients: {name: string; phone: string}[] = [];
  await page.waitForResponse(async (answer) => {
    if (!/contacts\/.*contactTypeId/.test(answer.url()) || !answer.ok()) return false;
    clients = await answer.json();
    return clients.some(({phone}) => phone === newPhone);
  });
  return clients;
}

/** From a sale on credit, which can't do without a client. */
test.beforeEach(async ({page, backend}) => {
  await signIn(page, backend, owner.phone);
  await page.getByRole('tab', {name: 'Balance'}).click();
  await openFreeSale(page);
  await page.getByRole('radio', {name: 'Deuda'}).click();
  await typeAmount(page, '10000');
  await button(page, /^Cliente/).click();
  await button(page, 'Crear nuevo cliente').click();
  // Its sheet has a field to search too.
  await expect(page.getByRole('dialog', {name: 'Selecciona un cliente'})).toBeHidden();
});

test("a client from the phone's contacts takes one press and is at hand for the sale", async ({page}) => {
  await button(page, 'Importar contacto').click();
  await button(page, 'Buscar').click();
  await page.getByRole('textbox', {name: 'Buscar'}).fill('oscar zuluaga');
  await button(page, 'Agregar Óscar Zuluaga').click();
  await expect(page.getByText('Agregado', {exact: true})).toBeVisible();

  await page.getByTestId('closeIcon').click();
  await button(page, 'Atrás').click();
  await button(page, 'Cerrar').click();
  await expect(button(page, /^Cliente/)).toContainText('Óscar Zuluaga');
  await expect(button(page, /^Crear venta/)).toBeEnabled();
});

test('a client whose answer was lost is typed in once, with the number corrected', async ({page, backend}) => {
  await button(page, 'Crear contacto').click();
  await page.getByRole('textbox', {name: 'Nombre'}).fill('Zoila Peña');
  const phone = page.getByRole('textbox', {name: 'Número de celular de tu cliente'});
  await phone.fill('3005550001');
  await backend.control('fail', {method: 'POST', path: '/core/contacts', status: 503, afterwards: true, times: 3});
  await button(page, 'Crear cliente').click();
  await expect(page.getByText('Error al crear el cliente')).toBeVisible();

  await phone.fill('3005550002');
  const list = readClients(page, '3005550002');
  await button(page, 'Crear cliente').click();
  await expect(button(page, /^Cliente/)).toContainText('Zoila Peña');
  await button(page, /^Cliente/).click();
  expect((await list).filter(({name}) => name === 'Zoila Peña')).toHaveLength(1);
});
