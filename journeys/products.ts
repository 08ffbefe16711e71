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

/** The press selects the number that is there. */
export async function typeNumber(page: Page, field: string, number: string) {
  await page.getByRole('textbox', {name: field, exact: true}).last().click();
  await page.keyboard.type(number);
}
