import type {Page} from '@playwright/test';
import {readAmount} from './amounts';

export const list = (page: Page) => page.getByRole('list');
export const row = (page: Page, text: string) => list(page).getByRole('button', {name: new RegExp(`^${text}`)});

export async function openBalance(page: Page) {
  await page.getByRole('tab', {name: 'Balance'}).click();
  await list(page).waitFor();
}

/** The card shows the balance, then the sales and the expenses. */
const amounts = (page: Page) => page.getByTestId('card-test-id').getByText(/\$/);

export const readSales = (page: Page) => readAmount(amounts(page).nth(1));
export const readExpenses = (page: Page) => readAmount(amounts(page).nth(2));
