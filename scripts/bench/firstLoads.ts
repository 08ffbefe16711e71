import type {Browser, BrowserContextOptions, Page} from '@playwright/test';
import type {Backend} from '../../journeys/backend';
import {owner, signIn} from '../../journeys/signIn';
import {waitUntilKept} from '../../journeys/waitUntilKept';

export const phone: BrowserContextOptions = {
  viewport: {width: 390, height: 844},
  locale: 'es-CO',
  isMobile: true,
};

/** A cheap phone beside the machine that measures. */
export const processorSlowdown = 4;

/** What opens first, by a text that tells it is there, and how many kilobytes may cross the line before. */
export const firstScreens = {
  welcome: {name: 'Welcome screen', text: 'Ya tengo una cuenta', mostKilobytes: 370},
  tabs: {name: 'Signed-in tabs', text: owner.store, mostKilobytes: 520},
};

/** The state of a browser in which the owner of the demo business is signed in. */
export async function signOwnerIn(browser: Browser, app: Backend): Promise<BrowserContextOptions> {
  const context = await browser.newContext({...phone, baseURL: app.url});
  const page = await context.newPage();
  await signIn(page, app, owner.phone);
  await waitUntilKept(page, 'session-user', 'get-stores', 'get-permissions');
  const storageState = await context.storageState({indexedDB: true});
  await context.close();
  return {...phone, storageState};
}

/** Milliseconds from opening the address until the text stands on the page. */
export async function openUntil(page: Page, url: string, text: string) {
  await page.goto(url, {waitUntil: 'commit'});
  const time = await page.waitForFunction(
    (wanted) => document.getElementById('root')?.textContent?.includes(wanted) && performance.now(),
    text,
    {polling: 'raf', timeout: 60_000},
  );
  return (await time.jsonValue()) as number;
}

/**
 * What crosses the line until the text stands on the page, the heaviest first. Pictures hold up no text: whether they
 * arrive before it is chance.
 */
export async function weigh(browser: Browser, url: string, text: string, options: BrowserContextOptions) {
  const context = await browser.newContext(options);
  const page = await context.newPage();
  // On a slow machine the app would begin to load in advance before the text is there.
  await page.addInitScript('window.requestIdleCallback = () => 0');
  const shownAt = await openUntil(page, url, text);
  const files = await page.evaluate(
    (end) =>
      (
        [
          ...performance.getEntriesByType('navigation'),
          ...performance.getEntriesByType('resource'),
        ] as PerformanceResourceTiming[]
      )
        .filter(({name, responseEnd}) => responseEnd <= end && !/\.(ico|png)$/.test(name))
        .map(({name, encodedBodySize}) => ({address: name, kilobytes: encodedBodySize / 1000})),
    shownAt,
  );
  await context.close();

  files.sort((a, b) => b.kilobytes - a.kilobytes);
  return {files, kilobytes: files.reduce((sum, file) => sum + file.kilobytes, 0)};
}
