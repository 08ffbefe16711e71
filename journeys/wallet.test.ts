/*
 * Sends the money of a wallet to a bank account and checks the cases in which that can go wrong: a
 * lost answer, an amount that has shrunk, a missing account, an account changed elsewhere and a
 * user without permission. Tests that need a certain state set it on the backend by store id,
 * which they take from the body of the app's own wallet request. A payout goes from the quick
 * payout button through "Continuar" to "Confirmar envío", and the backend is changed between those
 * steps to bring about the conflict.
 */
import type {Page} from '@playwright/test';
import type {Backend} from './backend';
import {expect, test} from './fixtures';
import {openWallet} from './openWallet';
import {press} from './press';
import {openPhone, owner, seller, signIn} from './signIn';

/**
 * Counts just what can be seen, so a text that is in the document but hidden neither satisfies a
 * check nor spoils one.
 */
const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({visible: true});

const readPending = async (page: Page) => {
  const label = shown(page, 'Dinero por enviar').first();
  // The amount is looked for two elements above its label, so this depends on how deeply the label
  // is nested.
  return label.locator('xpath=../..').getByText(/^\$/).innerText();
};

/**
 * Expects the account form to be open. The account is shown afterwards by its type and last four
 * digits, with a star for each digit before them: 00998877 becomes "Corriente ****8877".
 */
async function saveAccount(page: Page, bank: string, number: string) {
  await press(page, /Banco/);
  await press(page, bank);
  await page.getByRole('radio', {name: 'Corriente'}).click();
  await page.getByRole('textbox', {name: /Número de cuenta/}).fill(number);
  await press(page, 'Guardar cuenta');
}

test("an owner sends the terminal's money to the bank and mails the report", async ({page, backend}) => {
  await signIn(page, backend, owner.phone);
  await openWallet(page);
  const pending = await readPending(page);
  // Were nothing pending at the start, the $0,00 at the end would prove nothing.
  expect(pending).not.toBe('$0,00');

  await press(page, /Envío rápido a mi cuenta/);
  await expect(shown(page, `la cantidad de ${pending}`)).toBeVisible();
  await press(page, 'Continuar');
  await press(page, 'Confirmar envío');
  await expect(shown(page, /^Enviaste a tu cuenta/)).toBeVisible();
  await press(page, 'Finalizar');
  // The sum is read again until it changes, as a single reading could still catch the old one.
  await expect.poll(() => readPending(page)).toBe('$0,00');

  await page.getByRole('tab', {name: 'Envíos rápidos'}).click();
  const payout = page.getByRole('button', {name: /^Envío rápido #/}).first();
  await expect(payout).toContainText('En camino');
  await payout.click();
  await expect(shown(page, pending)).toBeVisible();
  await expect(shown(page, '-$5.000,00')).toBeVisible();
  await press(page, 'Atrás');

  await press(page, /Cuenta\s*bancaria/);
  await press(page, 'Editar cuenta');
  await saveAccount(page, 'BANCO DE BOGOTA', '00998877');
  await expect(shown(page, 'Corriente ****8877')).toBeVisible();
  await expect(page.getByRole('alert')).toContainText('se actualizó exitosamente');
  await press(page, 'Cerrar');
  await press(page, 'Atrás');

  await page.getByRole('tab', {name: 'Transacciones'}).click();
  await press(page, 'Ver consignaciones recibidas');
  await press(page, 'Elegir periodo');
  await press(page, 'Este mes');
  // The strip begins with this month, in which no payout may have arrived yet.
  await page.getByTestId('calendar-test-id-date-label').nth(1).click();
  await press(page, 'Descargar reporte');
  await page.getByRole('textbox', {name: /Correo electrónico/}).fill('ana@tiendasol.example');
  await press(page, 'Solicitar reporte');
  // The mail may come after the request is answered, so the outbox is read until it is there, with
  // exactly one file.
  await expect
    .poll(() => backend.readOutbox())
    .toContainEqual(expect.objectContaining({kind: 'email', to: 'ana@tiendasol.example', files: [expect.any(String)]}));
});

test('a payout whose answer is lost is made once', async ({page, backend}) => {
  await signIn(page, backend, owner.phone);
  await openWallet(page);
  const payouts = page.getByRole('button', {name: /^Envío rápido #/});
  await page.getByRole('tab', {name: 'Envíos rápidos'}).click();
  // Counting doesn't wait, so the list has to be there first; otherwise the count could be 0.
  await payouts.first().waitFor();
  const before = await payouts.count();
  await press(page, /Envío rápido a mi cuenta/);
  await press(page, 'Continuar');

  const path = '/orchestrator/wallet-rewards-sdui/actions/quick-payout';
  // The app gets no answer to the payout and can't tell whether it was made.
  await backend.control('fail', {method: 'POST', path, status: 'drop', afterwards: true});
  await press(page, 'Confirmar envío');
  await expect(shown(page, 'Hubo un error')).toBeVisible();
  // Without this the second try would lose its answer as well.
  await backend.stopFailing();
  await press(page, 'Volver a intentar');
  await press(page, 'Confirmar envío');
  await expect(shown(page, /^Enviaste a tu cuenta/)).toBeVisible();
  await press(page, 'Finalizar');

  await page.getByRole('tab', {name: 'Envíos rápidos'}).click();
  // A retry taken for a new payout would make it two more.
  await expect(payouts).toHaveCount(before + 1);
});

/** Gives the id of the store whose wallet it is. */
async function signInToWallet(page: Page, backend: Backend) {
  await signIn(page, backend, owner.phone);
  const view = page.waitForRequest(/wallet-rewards-sdui$/);
  await openWallet(page);
  return (await view).postDataJSON().storeId as string;
}

test('a payout that a recharge has made smaller is confirmed anew', async ({page, backend}) => {
  const storeId = await signInToWallet(page, backend);
  const sale = {value: 100_000};
  const recharge = {value: 40_000, isNegative: true, origin: 'MY_EARNINGS'};
  await backend.control('wallet', {storeId, entries: [sale]});
  await press(page, /Envío rápido a mi cuenta/);
  await press(page, 'Continuar');
  // 5.000 of the sale of 100.000 is held back.
  await expect(shown(page, '$95.000,00')).toBeVisible();

  // Changes the wallet after the amount was shown and before it is confirmed. The entries replace
  // the earlier ones, so the sale is given again: 100.000 - 40.000 - 5.000 = 55.000.
  await backend.control('wallet', {storeId, entries: [sale, recharge]});
  await press(page, 'Confirmar envío');
  await expect(page.getByRole('alert')).toContainText('una recarga usó una parte');
  await expect(shown(page, '$55.000,00')).toBeVisible();
  // The first confirmation sent nothing; this one agrees to the new amount.
  await press(page, 'Confirmar envío');
  await expect(shown(page, 'Enviaste a tu cuenta $55.000,00')).toBeVisible();
});

test('an account that is added for the first payout leads to its confirmation', async ({page, backend}) => {
  const storeId = await signInToWallet(page, backend);
  await backend.control('wallet', {storeId, bankAccount: null});

  await press(page, /Envío rápido a mi cuenta/);
  await press(page, 'Continuar');
  await press(page, 'Agregar cuenta');
  // Spaces and a dash, as people copy such numbers, must not keep the account from being saved.
  await saveAccount(page, 'BANCOLOMBIA', '0560 0012-3456 7890');
  await press(page, 'Cerrar');
  await press(page, 'Confirmar envío');
  await expect(shown(page, /^Enviaste a tu cuenta/)).toBeVisible();
});

test('who replaces a bank account that another phone has changed meanwhile is shown that one first', async ({
  browser,
  backend,
}) => {
  const phones = [await openPhone(browser), await openPhone(browser)] as const;
  for (const page of phones) {
    await signIn(page, backend, owner.phone);
    await page.goto('/Wallet/bank-information');
    // Both phones open the form before either saves, so the second one starts from an account that
    // is soon outdated.
    await press(page, 'Editar cuenta');
  }
  const [first, second] = phones;
  await saveAccount(first, 'NEQUI', '3001110001');
  await expect(shown(first, 'Corriente ******0001')).toBeVisible();

  await saveAccount(second, 'DAVIPLATA', '3002220002');
  await expect(second.getByRole('alert')).toContainText('alguien más la cambió');
  await expect(shown(second, 'Corriente ******0001')).toBeVisible();
  // The same change goes through now, since it starts from the account that the first phone saved.
  await press(second, 'Editar cuenta');
  await saveAccount(second, 'DAVIPLATA', '3002220002');
  await expect(shown(second, 'Corriente ******0002')).toBeVisible();
});

test('a seller who follows a link to the wallet is told whom to ask', async ({page, backend}) => {
  await signIn(page, backend, seller.phone);
  await expect(shown(page, 'Ver mi dinero')).toHaveCount(0);

  // The home page offers the seller no way in, so the address is opened directly.
  await page.goto('/Wallet/wallet-home');
  await expect(shown(page, 'Pídele al propietario del negocio que te dé permisos.')).toBeVisible();
});
