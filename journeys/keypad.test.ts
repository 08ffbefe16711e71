/*
 * Types amounts on the keypad of sales, expenses and payments and compares them with what the back
 * end stored. Each journey catches the request that creates the record and uses it again to read
 * the list after every correction. Amounts are changed in two ways: typing a whole new one, or
 * opening the keypad and replacing the last three digits. The last journey hurries the keypad with
 * double presses and the back gesture, where a stray press could save or reopen something.
 */
import type {Page, Request} from '@playwright/test';
import {askAsApp} from './askAsApp';
import {openBalance, row} from './balanceTab';
import {expect, test} from './fixtures';
import {openTab, press} from './press';
import {nextCreation, openFreeSale, readList, typeAmount, typeConcept} from './recording';
import {owner, signIn} from './signIn';

// Whole errands, which take their time on a busy machine.
test.describe.configure({timeout: 90_000});

const keypad = (page: Page) => page.getByTestId('modal-keyboard-calculator');

/** Gives the amount other hundreds, by a real keyboard. */
async function correctAmount(page: Page, hundreds: string) {
  // The keypad opens with the present amount in it. Three times Backspace turns 90000 into 90, and
  // the digits of '700' make it 90700.
  await press(page, /^Valor/);
  for (const key of ['Backspace', 'Backspace', 'Backspace', ...hundreds, 'Enter']) await page.keyboard.press(key);
  await expect(keypad(page)).toBeHidden();
}

/**
 * The end date is taken anew at each call, so a repeated read takes in what was recorded since.
 * All matching records are returned, so a duplicate shows as a second amount.
 */
const readAmounts = async (creation: Request) => {
  const records = await readList(creation, `?startDate=0&endDate=${Date.now()}&search=Mesa 4`);
  return records.map(({value}: {value: number}) => value);
};

test.beforeEach(async ({page, backend}) => {
  await signIn(page, backend, owner.phone);
  await openBalance(page);
});

test('the amount of a sale is stored as it was typed, typed over and corrected', async ({page}) => {
  await openFreeSale(page);
  await typeAmount(page, '85000');
  // The second amount replaces the first: 12_500 is stored, not 97_500.
  await typeAmount(page, '12.500');
  await typeConcept(page, 'Mesa 4');
  const creation = nextCreation(page);
  await press(page, /^Crear venta/);
  await press(page, 'Cerrar');
  expect(await readAmounts(await creation)).toEqual([12_500]);

  await row(page, 'Mesa 4').click();
  await press(page, 'Editar');
  // A sum left open counts as what stands before the sign, 90_000.
  await typeAmount(page, '90000+');
  await press(page, /^Guardar/);
  // The press does not wait for the change to be stored, so the list is asked until it agrees.
  await expect.poll(async () => readAmounts(await creation)).toEqual([90_000]);

  await press(page, 'Editar');
  await correctAmount(page, '700');
  await press(page, /^Guardar/);
  await expect.poll(async () => readAmounts(await creation)).toEqual([90_700]);
});

test('so is that of an expense', async ({page}) => {
  await press(page, 'Nuevo gasto');
  await press(page, /^Categoría/);
  await page.getByRole('radio', {name: 'Arriendo'}).click();
  // The dot separates thousands: 12.500 + 25.000 makes 37_500.
  await typeAmount(page, '12.500+25.000');
  await typeConcept(page, 'Mesa 4');
  const creation = nextCreation(page);
  await press(page, 'Crear gasto');
  await row(page, 'Mesa 4').click();
  expect(await readAmounts(await creation)).toEqual([37_500]);

  await press(page, 'Editar');
  await typeAmount(page, '90000');
  await press(page, 'Guardar cambios');
  // The row shows the new amount only once the change has arrived, so the read after it needs no
  // polling.
  await row(page, 'Mesa 4.*90\\.000').click();
  expect(await readAmounts(await creation)).toEqual([90_000]);

  await press(page, 'Editar');
  await correctAmount(page, '700');
  await press(page, 'Guardar cambios');
  await expect.poll(async () => readAmounts(await creation)).toEqual([90_700]);
});

test('so is that of a payment, for which the debt is proposed', async ({page}) => {
  await openTab(page, 'Deudas');
  await press(page, /^Doña Rosa Peña/);
  await press(page, /^Huevos \$8\.500/);
  await press(page, 'Registrar abono');
  await typeAmount(page, '2.000');
  await typeConcept(page, 'Quincena');
  // A payment goes to a path of its own, so it is caught here and not by nextCreation.
  const creation = page.waitForRequest((request) => request.url().endsWith('/core/payments'));
  await press(page, 'Registrar abono');
  const readPayments = async () => {
    // The body is a list; its first payment names the debt, by which the stored payments are
    // looked up.
    const [{transactionId}] = (await creation).postDataJSON();
    const answer = await askAsApp(await creation, `/orchestrator/payment/by-transaction/${transactionId}`);
    return answer.json();
  };
  await expect.poll(readPayments).toMatchObject([{value: 2000}]);

  await press(page, 'Atrás');
  await openTab(page, 'Abonos');
  await press(page, /^Quincena/);
  await press(page, 'Editar');
  // From 2000 the three Backspaces leave 2, and 700 makes it 2700.
  await correctAmount(page, '700');
  await press(page, 'Guardar cambios');
  await expect.poll(readPayments).toMatchObject([{value: 2700}]);
});

test('what opens or closes the keypad does nothing else, however hurried', async ({page}) => {
  await openFreeSale(page);
  // The second click falls while the keypad opens and must neither close it nor swallow the digits
  // that follow.
  await page.getByRole('button', {name: /^Valor/}).dblclick();
  await page.keyboard.type('4000');
  await keypad(page).getByRole('button', {name: '=', exact: true}).click();
  await expect(page.getByRole('button', {name: /^Crear venta.*4\.000/})).toBeVisible();

  const typeNow = async (amount: string) => {
    await press(page, /^Valor/);
    await page.keyboard.type(amount);
  };
  await typeNow('5000');
  // Going back closes just the keypad: the form stays, and the 5000 typed so far is kept.
  await page.evaluate(() => history.back());
  await expect(keypad(page)).toBeHidden();
  await expect(page.getByRole('button', {name: /^Crear venta.*5\.000/})).toBeVisible();

  await typeConcept(page, 'Mesa 4');
  await typeNow('6000');
  // Caught from here on, so that a sale created by one of the hurried presses below would be the
  // one that is read.
  const creation = nextCreation(page);
  await keypad(page).getByRole('button', {name: '=', exact: true}).dblclick();
  // Other presses count at once.
  await page.getByRole('radio', {name: 'Deuda'}).click();
  await page.getByRole('radio', {name: 'Pagado'}).click();

  await typeNow('7000');
  // The first Enter closes the keypad; the second must not open it again through the button that
  // has the focus.
  await page.keyboard.press('Enter');
  await page.keyboard.press('Enter');
  await expect(keypad(page)).toBeHidden();
  await press(page, /^Crear venta.*7\.000/);
  await expect(page.getByText('¡Creaste una venta!')).toBeVisible();
  // A single amount proves that none of the extra presses stored a sale.
  expect(await readAmounts(await creation)).toEqual([7000]);
});
