import type {Page} from '@playwright/test';
import {readAmount} from './amounts';
import {readExpenses, readSales, row} from './balanceTab';
import {expect, test} from './fixtures';
import {openTab, press} from './press';
import {about, pick} from './products';
import {openFreeSale, typeAmount, typeConcept} from './recording';
import {openPhone, owner, seller, signIn} from './signIn';

// A whole day, which takes its time on a busy machine.
test.describe.configure({timeout: 180_000});

/** The sheet that tells what was recorded. */
async function closeConfirmation(page: Page, says: string) {
  await expect(page.getByText(says)).toBeVisible();
  await press(page, 'Cerrar');
  await expect(page.getByText(says)).toBeHidden();
}

/** What clients owe the shop, or what it owes its suppliers. */
async function readDebts(page: Page, side: 'Por cobrar' | 'Por pagar') {
  await openTab(page, 'Deudas');
  await openTab(page, side);
  // It stands above the rows.
  return readAmount(page.getByRole('list').filter({visible: true}).last().locator('..').getByText(/^\$/).first());
}

/** What the books say of the day. */
async function readBooks(page: Page) {
  const [receivable, payable] = [await readDebts(page, 'Por cobrar'), await readDebts(page, 'Por pagar')];
  await openTab(page, 'Balance');
  return {sales: await readSales(page), expenses: await readExpenses(page), receivable, payable};
}

test('a day in the shop, from opening to closing', async ({page, browser, backend}) => {
  await signIn(page, backend, owner.phone);
  const morning = await readBooks(page);

  await test.step('three products, the last pesos as a discount', async () => {
    await press(page, 'Nueva venta');
    await press(page, /^Venta de productos/);
    await pick(page, 'Aceite 1 L');
    await pick(page, 'Agua 600 ml');
    await pick(page, 'Agua 600 ml');
    await press(page, /Añadir productos.*15\.900/);
    await press(page, /Confirmar.*15\.900/);
    const discount = page.getByRole('textbox', {name: 'Descuento $'});
    await discount.click();
    await discount.pressSequentially('900');
    await press(page, /Crear venta.*15\.000/);
    await closeConfirmation(page, 'balance por un valor de $15.000');
  });

  await test.step('a new client takes something on credit and pays a part', async () => {
    await openFreeSale(page);
    await page.getByRole('radio', {name: 'Deuda'}).click();
    await typeAmount(page, '12000');
    await press(page, /^Cliente/);
    await press(page, 'Crear nuevo cliente');
    await press(page, 'Crear contacto');
    await page.getByRole('textbox', {name: 'Nombre'}).fill('Rosalba Quintero');
    await page.getByRole('textbox', {name: /^Número de celular/}).fill('3015550101');
    await press(page, 'Crear cliente');
    await expect(page.getByRole('button', {name: /^Cliente.*Rosalba Quintero/})).toBeVisible();

    await press(page, 'Agregar abono');
    const payment = page.getByRole('textbox', {name: 'Abono'});
    await payment.click();
    await payment.pressSequentially('5000');
    await press(page, 'Registrar abono');
    await press(page, /^Crear venta/);
    await closeConfirmation(page, 'a nombre de Rosalba Quintero por un valor de $7.000');
  });

  await test.step('she comes back with some more of it', async () => {
    await press(page, /^Rosalba Quintero \$7\.000/);
    await press(page, 'Registrar abono');
    await typeAmount(page, '2000');
    await press(page, 'Registrar abono');
    await expect(page.getByText('Registraste un abono')).toBeVisible();
    await press(page, 'Atrás');
    await expect(page.getByRole('button', {name: /^Rosalba Quintero \$5\.000/})).toBeVisible();
  });

  await test.step('stock is bought, and the electricity bill has to wait', async () => {
    await openTab(page, 'Balance');
    await press(page, 'Nuevo gasto');
    await press(page, /^Categoría/);
    await page.getByRole('radio', {name: 'Compra de productos e insumos'}).click();
    await press(page, /^Seleccionar productos/);
    await pick(page, 'Aceite 1 L');
    await press(page, /Añadir productos.*9\.800/);
    await press(page, /Confirmar.*9\.800/);
    await press(page, 'Crear gasto');
    await expect(page.getByText('Gasto creado con éxito')).toBeVisible();

    await press(page, 'Nuevo gasto');
    await page.getByRole('radio', {name: 'Deuda'}).click();
    await press(page, /^Categoría/);
    await page.getByRole('radio', {name: 'Servicios públicos'}).click();
    await typeAmount(page, '45000');
    await press(page, /^Proveedor/);
    await page.getByRole('radio', {name: 'Lácteos del Valle'}).click();
    await press(page, 'Crear gasto');
    await expect(page.getByText('Deuda creada con éxito')).toBeVisible();
  });

  await test.step('a seller sells too, and types a sale twice', async () => {
    const phone = await openPhone(browser);
    await signIn(phone, backend, seller.phone);
    await openTab(phone, 'Balance');
    for (const concept of ['Mesa 4', 'Mesa 4 otra vez']) {
      await openFreeSale(phone);
      await typeAmount(phone, '8000');
      await typeConcept(phone, concept);
      await press(phone, /^Crear venta/);
      await closeConfirmation(phone, 'balance por un valor de $8.000');
    }
    await phone.context().close();
  });

  await test.step('the owner takes the second one out, and adds a bottle that was forgotten', async () => {
    await openTab(page, 'Balance');
    await openTab(page, 'Ingresos');
    await row(page, 'Mesa 4 otra vez').click();
    await press(page, 'Eliminar');
    await press(page, 'Sí, eliminar');
    await expect(row(page, 'Mesa 4 otra vez')).toBeHidden();

    await row(page, '1 Aceite 1 L, 2 Agua 600 ml').click();
    await press(page, 'Editar');
    await press(page, /^Seleccionar productos/);
    await press(page, /Añadir productos/);
    await about(page, 'Agua 600 ml').getByRole('button', {name: 'Aumentar'}).click();
    await press(page, /Confirmar.*17\.900/);
    await press(page, /Guardar.*17\.000/);
    await expect(page.getByTestId('transaction-summary').last()).toContainText('3 Agua 600 mlValor total$17.000');
    await press(page, 'Atrás');
  });

  await test.step('in the evening everything adds up', async () => {
    await expect(async () => {
      expect(await readBooks(page)).toEqual({
        sales: morning.sales + 17_000 + 5_000 + 2_000 + 8_000,
        expenses: morning.expenses + 9_800,
        receivable: morning.receivable + 12_000 - 5_000 - 2_000,
        payable: morning.payable + 45_000,
      });
    }).toPass({timeout: 20_000});

    await press(page, 'Descargar Reportes');
    await press(page, /^Reporte de balance/);
    const download = page.waitForEvent('download');
    await press(page, 'Descargar balance en PDF');
    expect((await download).suggestedFilename()).toMatch(/^Tienda Sol-balance-.*\.pdf$/);
  });
});
