/*
 * Cuts the connection while something is being recorded and checks that pressing again leaves one
 * record, with the right amount. Each journey starts a failure, presses save, waits for the error
 * and takes the failure back before it goes on; otherwise the next press would fail too. Whether
 * the request or only the answer is lost decides if the back end already holds the first version.
 * List rows and balance show the outcome, and where another phone steps in, it changes the record
 * between the two presses.
 */
import type {Backend} from './backend';
import {openBalance, readExpenses, readSales, row} from './balanceTab';
import {expect, test} from './fixtures';
import {openTab, press} from './press';
import {nextCreation, openFreeSale, readList, typeAmount, typeConcept} from './recording';
import {openPhone, owner, seller, signIn} from './signIn';

/** Until the failure is taken back, whatever the app tries. */
const lose = (backend: Backend, what: 'request' | 'answer', path: string) =>
  backend.control('fail', {method: 'POST', path, status: 'drop', afterwards: what === 'answer'});

// With a lost answer the first version is stored and the owner's second press has to correct it.
// With a lost request nothing is stored, so the seller's second press creates the sale.
for (const {who, person, lost} of [
  {who: 'an owner', person: owner, lost: 'answer'},
  {who: 'a seller', person: seller, lost: 'request'},
] as const) {
  test(`a sale that ${who} corrects after a lost ${lost} stands once in list and balance`, async ({page, backend}) => {
    await signIn(page, backend, person.phone);
    await openBalance(page);
    // The demo business has sales of its own, so the balance is compared with what it was before.
    const before = await readSales(page);
    await openFreeSale(page);
    await typeAmount(page, '20000');
    await typeConcept(page, 'Mesa 7');

    await lose(backend, lost, '/core/transactions');
    const save = page.getByRole('button', {name: /^Crear venta/});
    await save.click();
    await expect(page.getByText('Ocurrió un error al crear la transacción')).toBeVisible();
    await backend.stopFailing();

    // The form kept its amount after the error, and a leading plus adds to it: 20000 + 5000 =
    // 25.000.
    await typeAmount(page, '+5000');
    await expect(save).toContainText('$25.000');
    await save.click();
    await expect(page.getByText('balance por un valor de $25.000')).toBeVisible();
    await page.getByRole('button', {name: 'Cerrar'}).click();
    await expect(row(page, 'Mesa 7')).toHaveCount(1);
    await expect(row(page, 'Mesa 7')).toContainText('$25.000');
    // The balance may lag behind the list, hence the polling. Counting both versions would add
    // 45_000 instead of 25_000.
    await expect.poll(() => readSales(page)).toBe(before + 25_000);
  });
}

// Differs from the seller above in that the answer is lost, not the request: the sale exists
// already, and a seller's second press does not change it.
test('a seller whose first version was stored is told that it stands', async ({page, backend}) => {
  await signIn(page, backend, seller.phone);
  await openBalance(page);
  await openFreeSale(page);
  await typeAmount(page, '20000');
  await typeConcept(page, 'Mesa 8');
  await lose(backend, 'answer', '/core/transactions');
  await page.getByRole('button', {name: /^Crear venta/}).click();
  await expect(page.getByText('Ocurrió un error al crear la transacción')).toBeVisible();
  await backend.stopFailing();

  await typeAmount(page, '+5000');
  await page.getByRole('button', {name: /^Crear venta/}).click();
  await expect(page.getByText('Quedó sin tus últimos cambios')).toBeVisible();
  await expect(row(page, 'Mesa 8')).toHaveCount(1);
  // The first 20.000 stands and the added 5000 is dropped, which is what the message tells.
  await expect(row(page, 'Mesa 8')).toContainText('$20.000');
});

test('a sale that another phone deletes after a lost answer is recorded anew by the next press', async ({
  page,
  browser,
  backend,
}) => {
  await signIn(page, backend, owner.phone);
  await openBalance(page);
  await openFreeSale(page);
  await typeAmount(page, '20000');
  await typeConcept(page, 'Mesa 7');
  await lose(backend, 'answer', '/core/transactions');
  const save = page.getByRole('button', {name: /^Crear venta/});
  await save.click();
  await expect(page.getByText('Ocurrió un error al crear la transacción')).toBeVisible();
  await backend.stopFailing();

  // A second phone signed in as the same owner sees the sale that the first one believes has
  // failed.
  const other = await openPhone(browser);
  await signIn(other, backend, owner.phone);
  await openBalance(other);
  await row(other, 'Mesa 7').click();
  await press(other, 'Eliminar');
  await press(other, 'Sí, eliminar');
  // Wait for the row to go, or the first phone might press again while the sale still exists.
  await expect(row(other, 'Mesa 7')).toBeHidden();

  // The form is untouched since the error, but the sale it would match is gone, so this press has
  // to record it again.
  await save.click();
  await press(page, 'Cerrar');
  await expect(row(page, 'Mesa 7')).toHaveCount(1);
});

test('a payment that another phone corrects after a lost answer stays as corrected', async ({
  page,
  browser,
  backend,
}) => {
  const other = await openPhone(browser);
  // Both phones open the same debt before any payment is made, while it still stands at 41.500.
  for (const phone of [page, other]) {
    await signIn(phone, backend, owner.phone);
    await openTab(phone, 'Deudas');
    await press(phone, /^Doña Rosa Peña \$41\.500/);
  }
  await press(page, 'Registrar abono');
  await typeAmount(page, '1500');
  await lose(backend, 'answer', '/core/payments');
  // This payment of 1.500 is stored, though the phone shows an error.
  await press(page, 'Registrar abono');
  await expect(page.getByText('Ocurrió un error al cargar la información')).toBeVisible();
  await backend.stopFailing();

  await openTab(other, 'Abonos');
  await press(other, /^Abono.*\$1\.500/);
  await press(other, 'Editar');
  // The other phone raises it from 1.500 to 2.500.
  await typeAmount(other, '+1000');
  await press(other, 'Guardar cambios');
  await expect(other.getByText('Cambios guardados con éxito')).toBeVisible();

  // The first phone still holds 1.500 and changes only the concept before it presses again.
  await typeConcept(page, 'Quincena');
  await press(page, 'Registrar abono');
  await openTab(page, 'Abonos');
  // The row joins both changes: the concept from this phone and the amount from the other. Had the
  // second press written its own amount over it, 1.500 would show.
  await expect(row(page, 'Quincena')).toContainText('$2.500');
});

test('an expense that is corrected after a lost answer stands once in list and balance', async ({page, backend}) => {
  await signIn(page, backend, owner.phone);
  await openBalance(page);
  // Read before anything is recorded, as the final check is on the difference.
  const before = await readExpenses(page);
  await page.getByRole('button', {name: 'Nuevo gasto'}).click();
  await page.getByRole('button', {name: /^Categoría/}).click();
  await page.getByRole('radio', {name: 'Arriendo'}).click();
  await typeAmount(page, '150000');
  await typeConcept(page, 'Bodega de la 14');

  await lose(backend, 'answer', '/core/transactions');
  const save = page.getByRole('button', {name: 'Crear gasto'});
  await save.click();
  await expect(page.getByText('Ocurrió un error al crear la transacción')).toBeVisible();
  await backend.stopFailing();

  // Makes 150000 + 5000 = 155.000, which the second press has to store in place of the first
  // amount.
  await typeAmount(page, '+5000');
  await save.click();
  await expect(page.getByText('Gasto creado con éxito')).toBeVisible();
  await expect(row(page, 'Bodega de la 14')).toHaveCount(1);
  await expect(row(page, 'Bodega de la 14')).toContainText('$155.000');
  // Had both versions counted, the expenses would have grown by 305_000.
  await expect.poll(() => readExpenses(page)).toBe(before + 155_000);
});

test('a first payment whose answer is lost is recorded once by a second press', async ({page, backend}) => {
  await signIn(page, backend, owner.phone);
  await openBalance(page);
  await openFreeSale(page);
  await page.getByRole('radio', {name: 'Deuda'}).click();
  await typeAmount(page, '10000');
  await page.getByRole('button', {name: /^Cliente/}).click();
  await page.getByRole('radio', {name: 'Héctor Salazar'}).click();
  await page.getByRole('button', {name: 'Agregar abono'}).click();
  const payment = page.getByRole('textbox', {name: 'Abono'});
  await payment.click();
  // The field may already hold an amount, so all of it is selected and typed over.
  await payment.press('ControlOrMeta+a');
  await payment.pressSequentially('4000');
  await page.getByRole('button', {name: 'Registrar abono'}).click();

  // Only the payment loses its answer. The sale goes through at the first press, so the second
  // finds both sale and payment stored.
  await lose(backend, 'answer', '/core/payments');
  // Set up before the first press, the one whose request is sure to carry the new sale.
  const creation = nextCreation(page);
  const save = page.getByRole('button', {name: /^Crear venta/});
  await save.click();
  await expect(page.getByText('Ocurrió un error al crear la transacción')).toBeVisible();
  await backend.stopFailing();
  await save.click();
  // The message names what is still owed: 10.000 less the 4.000 paid.
  await expect(page.getByText('a nombre de Héctor Salazar por un valor de $6.000')).toBeVisible();

  const {contactId} = (await creation).postDataJSON().transaction;
  const debts = await readList(await creation, `/debts?page=1&contactId=${contactId}`);
  // One entry means the debt was not created twice, and 6_000 that the payment counted once; twice
  // would leave 2_000.
  expect(debts).toMatchObject([{value: 10_000, debt: 6_000}]);
});
