import type {Page} from '@playwright/test';

/** Presses a button of the page in front; those behind it stay mounted. */
export const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', {name, exact: true}).filter({visible: true}).last().click();

export const openTab = (page: Page, name: string) => page.getByRole('tab', {name, exact: true}).click();
