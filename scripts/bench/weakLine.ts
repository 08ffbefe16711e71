import type {Browser, BrowserContext, BrowserContextOptions, Page} from '@playwright/test';
import type {Backend} from '../../journeys/backend';
import {openFreeSale, typeAmount} from '../../journeys/recording';
import {askForCode, owner, readCode} from '../../journeys/signIn';
import {firstScreens, phone, processorSlowdown} from './firstLoads';

/** What a shop's phone often has. */
const weakLine = {offline: false, latency: 400, downloadThroughput: 400_000 / 8, uploadThroughput: 200_000 / 8};

/** Tells how long people with a cheap phone on a weak line wait, and what crosses the line meanwhile. */
export async function measureWeakLine(browser: Browser, app: Backend, signedIn: BrowserContextOptions) {
  const inContext = async (options: BrowserContextOptions, job: (context: BrowserContext) => Promise<void>) => {
    const context = await browser.newContext({...options, baseURL: app.url});
    await job(context);
    await context.close();
  };

  console.log('\nOn a weak line');
  await inContext(phone, async (context) => {
    const {page, measure} = await openPage(context);
    await measure('First visit', async () => {
      await page.goto('/', {waitUntil: 'commit'});
      await page.getByText(firstScreens.welcome.text).waitFor();
    });
  });

  await inContext(phone, async (context) => {
    const {page, measure} = await openPage(context);
    await askForCode(page, owner.phone);
    const field = page.getByRole('textbox', {name: /código/i});
    await field.waitFor();
    // The message has to arrive and be read.
    await page.waitForTimeout(5000);
    const code = await readCode(app, owner.phone);
    await measure('Code typed to Home', async () => {
      await field.fill(code);
      await page.getByText(owner.store).first().waitFor();
    });
  });

  await inContext(signedIn, async (context) => {
    const firstVisit = await context.newPage();
    await openBalance(firstVisit);
    await firstVisit.waitForLoadState('networkidle');
    await firstVisit.close();

    const {page, measure} = await openPage(context);
    await measure('Balance, second visit', () => openBalance(page));
  });

  await inContext(signedIn, async (context) => {
    await context.addInitScript("Object.defineProperty(navigator.connection, 'type', {value: 'cellular'})");
    const {page, measure} = await openPage(context);
    await openBalance(page);
    // The shop is open, and the first customer is on the way.
    await page.waitForTimeout(20_000);
    await measure('First sale on mobile data', async () => {
      await openFreeSale(page);
      await typeAmount(page, '20000');
      await page.getByRole('button', {name: /^Crear venta/}).click();
      await page.getByText('¡Creaste una venta!').waitFor();
    });
  });
}

async function openBalance(page: Page) {
  await page.goto('/balance', {waitUntil: 'commit'});
  await page.getByRole('list').getByRole('button').first().waitFor();
}

async function openPage(context: BrowserContext) {
  const page = await context.newPage();
  page.setDefaultTimeout(60_000);
  const session = await context.newCDPSession(page);
  await session.send('Network.enable');
  await session.send('Network.emulateNetworkConditions', weakLine);
  await session.send('Emulation.setCPUThrottlingRate', {rate: processorSlowdown});

  const measure = async (name: string, job: () => Promise<void>) => {
    const sizes: number[] = [];
    session.on('Network.loadingFinished', ({encodedDataLength}) => sizes.push(encodedDataLength));
    const start = performance.now();
    await job();
    const seconds = (performance.now() - start) / 1000;
    // What comes out of the browser's cache has no size.
    const requests = sizes.filter((size) => size > 0);
    const kilobytes = Math.round(requests.reduce((sum, size) => sum + size, 0) / 1000);
    console.log(
      `${name.padEnd(30)}${seconds.toFixed(1).padStart(5)} s    ${requests.length} requests, ${kilobytes} kB`,
    );
  };
  return {page, measure};
}
