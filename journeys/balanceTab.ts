import type {Page} from '@playwright/test';

export const list = (page: Page) => page.getByRole('list');
export const row = (page: Page, text: string) => list(page).getByRole('button', {name: new RegExp(`^${text}`)});

export async function openBalance(page: Page) {
  await page.getByRole('tab', {name: 'Balance'}).click();
  await list(page).waitFor();
}

/** The card shows the balance, then the sales and the expenses. */
async function readAmount(page: Page, position: number) {
  const amounts = page.getByTestId('card-test-id').getByText(/\$/);
  return Number((await amounts.nth(position).innerText()).replace(/\D/g, ''));
}

export const readSales = (page: Page) => readAmount(page, 1);
export const readExpenses = (page: Page) => readAmount(page, 2);
