import type {Page} from '@playwright/test';
import {STORAGE_KEYS} from '../src/modules/core/storage/storageKeys';

/** The next visit opens with what the app keeps of these query families, which it writes a little after the answers. */
export const waitUntilKept = (page: Page, ...families: string[]) =>
  page.waitForFunction(({cache, names}) => names.every((name) => localStorage.getItem(cache)?.includes(`"${name}"`)), {
    cache: STORAGE_KEYS.queryCache,
    names: families,
  });
