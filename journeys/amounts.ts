import type {Locator, Page} from '@playwright/test';

/** "$12.500" is 12500. */
export const readAmount = async (text: Locator) => Number((await text.innerText()).replace(/\D/g, ''));

/** Sales and expenses, as the statistics tell them. */
export const readStatistics = async (page: Page) => [
  await readAmount(page.getByTestId('stat-card-sales-amount')),
  await readAmount(page.getByTestId('stat-card-expenses-amount')),
];
