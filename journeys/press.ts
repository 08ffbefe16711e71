import type {Page} from '@playwright/test';

/** Presses a button of the page in front; those behind it stay mounted. */
export const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', {name, exact: true}).last().click();

/** The card or line of a product or combination. */
export const about = (page: Page, name: string) => page.getByRole('group', {name, exact: true}).last();

/** Presses the card of a product, beside its button. */
export const pick = (page: Page, name: string) =>
  about(page, name)
    .getByRole('button', {name: new RegExp(`^${name}`)})
    .click({position: {x: 40, y: 40}});
