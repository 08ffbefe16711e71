import type {Page} from '@playwright/test';

/** The card or line of a product or combination. */
export const about = (page: Page, name: string) => page.getByRole('group', {name, exact: true}).last();

/** Presses the card of a product, beside its button. */
export const pick = (page: Page, name: string) =>
  about(page, name)
    .getByRole('button', {name: new RegExp(`^${name}`)})
    .click({position: {x: 40, y: 40}});

/** The first visit introduces variants. */
export async function openInventory(page: Page) {
  await page.getByRole('tab', {name: 'Inventario'}).click();
  await page.getByRole('dialog').getByRole('button', {name: 'Cerrar'}).click();
}

/** Numbers are written out as plain text once their field is in focus. */
export async function typeNumber(page: Page, field: string, number: string) {
  await page.getByRole('textbox', {name: field, exact: true}).last().click();
  await page.keyboard.press('ControlOrMeta+A');
  await page.keyboard.type(number);
}
