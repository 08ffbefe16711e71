import type {Locator, Page} from '@playwright/test';
import {openBalance} from './balanceTab';
import {expect, test} from './fixtures';
import {press} from './press';
import {openFreeSale} from './recording';
import {owner, signIn} from './signIn';

const drawing = (place: Locator) => place.screenshot({animations: 'disabled'});

test('in colours of their own people see what is chosen, and the signs of the keypad', async ({page, backend}) => {
  await page.emulateMedia({forcedColors: 'active', colorScheme: 'dark'});
  await signIn(page, backend, owner.phone);
  await openBalance(page);
  await openFreeSale(page);
  const card = page.getByRole('radio', {name: 'Tarjeta'});
  const other = await drawing(card);
  await card.click();
  expect((await drawing(card)).equals(other)).toBe(false);

  await press(page, /^Valor/);
  const key = page.getByRole('button', {name: '+', exact: true});
  const textColour = await key.evaluate((element) => getComputedStyle(element).color);
  await expect(key.locator('path')).toHaveCSS('stroke', textColour);
});

/** As browsers do it that enlarge texts alone. */
const enlargeTexts = (page: Page) => page.addStyleTag({content: 'html {text-size-adjust: 200% !important}'});

test('with texts twice as large the quick accesses and the buttons of Balance can be read', async ({page, backend}) => {
  await page.setViewportSize({width: 320, height: 640});
  await signIn(page, backend, owner.phone);
  await enlargeTexts(page);
  const isWhole = (name: string) =>
    page.getByText(name, {exact: true}).evaluate((text) => {
      const button = text.closest('button')!.getBoundingClientRect();
      const {left, right} = text.getBoundingClientRect();
      return text.scrollWidth <= text.clientWidth && left >= button.left && right <= button.right;
    });
  for (const name of ['Registrar venta', 'Ver inventario']) expect.soft(await isWhole(name), name).toBe(true);
  await openBalance(page);
  for (const name of ['Nueva venta', 'Nuevo gasto']) expect.soft(await isWhole(name), name).toBe(true);
});
