import type {Page, Request} from '@playwright/test';
import {row} from './balanceTab';
import {expect, test} from './fixtures';
import {nextCreation, openFreeSale, readList, typeAmount, typeConcept} from './recording';
import {owner, signIn} from './signIn';

test.beforeEach(async ({page, backend}) => {
  await signIn(page, backend, owner.phone);
  await page.getByRole('tab', {name: 'Balance'}).click();
  // Somebody has looked at an earlier sale.
  await row(page, '').last().scrollIntoViewIfNeeded();
  // Also a sale that is begun among the expenses has to be seen once it is made.
  await page.getByRole('tab', {name: 'Egresos'}).click();
  await openFreeSale(page);
});

const create = (page: Page) => page.getByRole('button', {name: /^Crear venta/});

const readSales = (creation: Request, concept: string) =>
  readList(creation, `?startDate=0&endDate=${Date.now()}&search=${concept}`);

test('a sale takes an amount and one press, however often it is pressed', async ({page}) => {
  await expect(create(page)).toBeDisabled();
  await typeAmount(page, '20000');
  await typeConcept(page, 'Mesa 4');
  const creation = nextCreation(page);
  await create(page).dblclick();

  await expect(page.getByText('balance por un valor de $20.000')).toBeVisible();
  await page.getByRole('button', {name: 'Cerrar'}).click();
  await expect(row(page, 'Mesa 4.*\\$20\\.000')).toBeInViewport({ratio: 1});
  expect(await readSales(await creation, 'Mesa 4')).toHaveLength(1);
});

test('a discounted sale whose answer was lost stays on the page, and a second try stores it once', async ({
  page,
  backend,
}) => {
  await typeAmount(page, '12500.5');
  await page.getByRole('textbox', {name: 'Descuento %'}).fill('10');
  await typeConcept(page, 'Mesa 5');
  await expect(create(page)).toContainText('$11.250,45');

  await backend.control('fail', {method: 'POST', path: '/core/transactions', status: 503, afterwards: true, times: 3});
  await create(page).click();
  await expect(page.getByText('Ocurrió un error al crear la transacción')).toBeVisible();
  await expect(page.getByRole('textbox', {name: 'Descuento $'})).toHaveValue(/1\.250,05/);

  const creation = nextCreation(page);
  await create(page).click();
  await expect(page.getByText('¡Creaste una venta!')).toBeVisible();
  expect(await readSales(await creation, 'Mesa 5')).toMatchObject([{value: 11_250.45}]);
  expect((await creation).postDataJSON().discounts).toMatchObject([{value: 0.1}]);
});

for (const {outcome, fails, owed} of [
  {outcome: 'lowers what is owed', fails: false, owed: 6_000},
  {outcome: 'can fail without a second sale', fails: true, owed: 10_000},
]) {
  test(`the first payment of a sale on credit ${outcome}`, async ({page, backend}) => {
    await page.getByRole('radio', {name: 'Deuda'}).click();
    await typeAmount(page, '10000');
    await expect(create(page)).toBeDisabled();
    await page.getByRole('button', {name: /^Cliente/}).click();
    await page.getByRole('radio', {name: 'Héctor Salazar'}).click();

    await page.getByRole('button', {name: 'Agregar abono'}).click();
    const payment = page.getByRole('textbox', {name: 'Abono'});
    const register = page.getByRole('button', {name: 'Registrar abono'});
    await payment.fill('10000');
    await expect(register).toBeDisabled();
    // The field writes its text anew when it gets the focus, so it is typed into only then.
    await payment.click();
    await payment.press('ControlOrMeta+a');
    await payment.pressSequentially('4000');
    await register.click();

    if (fails) await backend.control('fail', {method: 'POST', path: '/core/payments', status: 400});
    const creation = nextCreation(page);
    await create(page).click();
    await expect(
      page.getByText(`a nombre de Héctor Salazar por un valor de $${owed.toLocaleString('es-CO')}`),
    ).toBeVisible();
    await expect(page.getByText('Falta registrar el abono de $4.000')).toBeVisible({visible: fails});
    await page.getByRole('button', {name: 'Cerrar'}).click();
    await expect(page.getByRole('tab', {name: 'Deudas'})).toHaveAttribute('aria-selected', 'true');

    const {contactId} = (await creation).postDataJSON().transaction;
    const debts = await readList(await creation, `/debts?page=1&contactId=${contactId}`);
    expect(debts).toMatchObject([{value: 10_000, debt: owed}]);
  });
}

test('a field that is pressed while a sheet is still closing keeps the focus', async ({page}) => {
  const concept = page.getByRole('textbox', {name: 'Concepto'});
  const field = await concept.elementHandle();
  await page.getByRole('button', {name: /^Cliente/}).click();
  await page.getByRole('radio', {name: 'Héctor Salazar'}).evaluate(async (client, conceptField) => {
    (client as HTMLElement).click();
    await new Promise(requestAnimationFrame);
    (conceptField as HTMLElement).focus();
  }, field);
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(concept).toBeFocused();
});

test('a sale that was begun is left only on purpose', async ({page}) => {
  const back = page.getByRole('button', {name: 'Atrás'});
  await back.click();
  await expect(create(page)).toBeHidden();
  await page.getByRole('button', {name: /^Venta libre/}).click();

  await typeAmount(page, '7000');
  await back.click();
  await page.getByRole('button', {name: 'Cancelar'}).click();
  await expect(create(page)).toContainText('$7.000');

  await back.click();
  await page.getByRole('button', {name: 'Salir sin guardar'}).click();
  await expect(create(page)).toBeHidden();
});
