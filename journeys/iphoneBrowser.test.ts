/*
 * Poses as Safari on a small iPhone to check the search for a customer while the keyboard is open.
 * Playwright brings up no such keyboard, so the journey shrinks the visual viewport by hand and
 * measures where the results end.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {openTab, press} from './press';
import {openFreeSale} from './recording';
import {owner, signIn} from './signIn';

test.use({viewport: {width: 320, height: 568}});

const KEYBOARD_TOP = 300;

/** Safari lays its keyboard over the page, and only the visual viewport tells. */
const openKeyboard = (page: Page) =>
  page.evaluate((height) => {
    // An own property hides the browser's read-only getter. The event is needed too, as setting
    // the value notifies nobody.
    Object.defineProperty(window.visualViewport, 'height', {value: height});
    window.visualViewport?.dispatchEvent(new Event('resize'));
  }, KEYBOARD_TOP);

test('an iPhone shows what is found above its keyboard, and has no reason to zoom in', async ({page, backend}) => {
  // Must come before signIn, since it only affects pages loaded afterwards.
  await page.addInitScript(() => {
    CSS.supports = (property: string) => property === '-webkit-touch-callout';
  });
  await signIn(page, backend, owner.phone);
  await openTab(page, 'Balance');
  await openFreeSale(page);
  await press(page, /^Cliente/);
  const search = page.getByRole('textbox', {name: 'Buscar'});
  await search.fill('Marta');
  await openKeyboard(page);

  for (const target of [
    page.getByRole('radio', {name: 'Marta Gómez'}),
    page.getByRole('button', {name: 'Crear nuevo cliente'}),
  ]) {
    // The layout may take a moment to follow, and boundingBox gives null for what is not shown;
    // either way the block is tried again.
    await expect(async () => {
      const {y, height} = (await target.boundingBox())!;
      expect(y + height).toBeLessThanOrEqual(KEYBOARD_TOP);
    }).toPass();
  }
  // Safari on an iPhone zooms in on a focused field whose text is smaller than 16px.
  await expect(search).toHaveCSS('font-size', '16px');
});
