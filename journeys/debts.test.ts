import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {typeAmount, typeConcept} from './recording';
import {owner, signIn} from './signIn';

test.beforeEach(async ({page, backend}) => {
  await signIn(page, backend, owner.phone);
  await page.getByRole('tab', {name: 'Deudas'}).click();
});

/** The addresses that the page hands to the browser, which opens none of them. */
async function catchLinks(page: Page) {
  await page.evaluate(() => {
    const links: string[] = [];
    Object.assign(window, {links});
    HTMLAnchorElement.prototype.click = function click() {
      links.push(this.href);
    };
  });
  return () => page.evaluate(() => (window as unknown as {links: string[]}).links);
}

test('a payment settles the oldest debts, and everything agrees on what is left', async ({page, backend}) => {
  await page.getByRole('button', {name: /^Doña Rosa Peña \$41\.500/}).click();
  await page.getByRole('button', {name: 'Registrar abono'}).click();
  await typeAmount(page, '13500.5');
  await typeConcept(page, 'Quincena');

  await backend.control('fail', {method: 'POST', path: '/core/payments', status: 503, afterwards: true, times: 3});
  const save = page.getByRole('button', {name: 'Registrar abono'});
  await save.dblclick();
  await expect(page.getByText('Ocurrió un error al cargar la información')).toBeVisible();
  await save.click();
  await expect(page.getByText('Registraste un abono')).toBeVisible();

  await expect(page.getByRole('button', {name: /^Huevos \$6\.999,5/})).toBeVisible();
  await expect(page.getByRole('button', {name: /^Leche y pan/})).toBeHidden();
  await expect(page.getByRole('list').locator('..').getByText('$27.999,5', {exact: true})).toBeVisible();

  const readLinks = await catchLinks(page);
  await page.getByRole('button', {name: 'SMS'}).click();
  await page.getByRole('button', {name: 'Enviar recordatorio'}).click();
  await expect.poll(readLinks).toEqual([expect.stringMatching(/^sms:\+573009871265\?body=.*%2427\.999%2C5/)]);
  await page.keyboard.press('Escape');

  await page.getByRole('tab', {name: 'Abonos'}).click();
  await expect(page.getByRole('button', {name: /^Quincena/})).toHaveCount(2);
  await page.getByRole('button', {name: 'Atrás'}).click();
  await expect(page.getByRole('button', {name: /^Doña Rosa Peña \$27\.999,5/})).toBeVisible();
  await expect(page.getByRole('list').locator('..').getByText('$222.699,5', {exact: true})).toBeVisible();
});
