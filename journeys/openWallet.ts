import type {Page} from '@playwright/test';
import {press} from './press';

/** From the home, past all that is explained at the first visit. */
export async function openWallet(page: Page) {
  for (const step of ['Ver mi dinero', 'Ir a Mi Dinero', /^1 de 2/, /^2 de 2/]) await press(page, step);
}
