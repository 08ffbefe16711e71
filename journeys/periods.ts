import type {Page} from '@playwright/test';
import {press} from './press';

/** Chooses whether days, weeks, months or years stand above the balance or the statistics. */
export async function chooseKind(page: Page, kind: string) {
  await press(page, /^Elige el periodo/);
  await press(page, kind);
}

/** Chooses the last but one of the periods of a kind. */
export async function choosePrevious(page: Page, kind: string) {
  await chooseKind(page, kind);
  await page.getByTestId('calendar-tab-card').filter({visible: true}).nth(1).click();
}
