import {chromium, type Browser, type BrowserContextOptions} from '@playwright/test';
import {startBackend} from '../../journeys/backend';
import {owner, signIn} from '../../journeys/signIn';

const rounds = 7;
const phone: BrowserContextOptions = {viewport: {width: 390, height: 844}, locale: 'es-CO', isMobile: true};
const processorSlowdown = 4;

async function main() {
  const browser = await chromium.launch({executablePath: process.env.CHROMIUM_PATH});
  const [app, emptyApp] = await Promise.all([
    startBackend({SEED: 'large'}),
    startBackend({APP_DIR: process.env.EMPTY_APP_DIR}),
  ]);

  try {
    const context = await browser.newContext({...phone, baseURL: app.url});
    await signIn(await context.newPage(), app, owner.phone);
    const signedIn = {...phone, storageState: await context.storageState({indexedDB: true})};
    await context.close();

    const times = {empty: [] as number[], welcome: [] as number[], tabs: [] as number[]};
    for (let round = 0; round < rounds; round += 1) {
      times.empty.push(await timeUntil(browser, emptyApp.url, 'Hello', phone));
      times.welcome.push(await timeUntil(browser, app.url, 'Ya tengo una cuenta', phone));
      times.tabs.push(await timeUntil(browser, app.url, owner.store, signedIn));
    }

    const empty = median(times.empty);
    console.log(`Empty app                     ${format(empty)}`);
    for (const [name, values, limit] of [
      ['Welcome screen', times.welcome, 2],
      ['Signed-in tabs', times.tabs, 3],
    ] as const) {
      const time = median(values);
      console.log(`${name.padEnd(30)}${format(time)}   ${(time / empty).toFixed(1)} times (at most ${limit})`);
    }
    await measureScrolling(browser, app.url, signedIn);
  } finally {
    await Promise.all([browser.close(), app.stop(), emptyApp.stop()]);
  }
}

/** Milliseconds from opening the address, with nothing cached, until the text stands on the page. */
async function timeUntil(browser: Browser, url: string, text: string, options: BrowserContextOptions) {
  const context = await browser.newContext(options);
  const page = await context.newPage();
  await slowDown(page);
  await page.goto(url, {waitUntil: 'commit'});
  const time = await page.waitForFunction(
    (wanted) => document.getElementById('root')?.textContent?.includes(wanted) && performance.now(),
    text,
    {polling: 'raf', timeout: 60_000},
  );
  const milliseconds = (await time.jsonValue()) as number;
  await context.close();
  return milliseconds;
}

/** Scrolls this month's sales from end to end and tells how long frames took and what memory did. */
async function measureScrolling(browser: Browser, url: string, options: BrowserContextOptions) {
  const context = await browser.newContext(options);
  const page = await context.newPage();
  // The function that scrolls is compiled with calls to a helper that the page lacks.
  await page.addInitScript('globalThis.__name = (scroll) => scroll');
  await page.goto(`${url}/balance`);
  const list = page.getByRole('list').first();
  const hasList = await list.waitFor({timeout: 15_000}).then(
    () => true,
    () => false,
  );
  if (!hasList) {
    console.log('5,000 sales                   the Balance tab shows no list yet');
    return context.close();
  }
  await page.getByTestId('date-icon').click();
  await page.getByRole('button', {name: 'Mensual'}).click();
  await list.waitFor();

  const session = await slowDown(page);
  const memory: number[] = [];
  const longestFrames: number[] = [];
  for (let part = 0; part < 10; part += 1) {
    longestFrames.push(Math.max(...(await list.evaluate(scrollForAWhile))));
    await session.send('HeapProfiler.collectGarbage');
    memory.push((await session.send('Runtime.getHeapUsage')).usedSize / 1_000_000);
  }
  console.log(`5,000 sales, longest frame    ${format(median(longestFrames))}   (at most 50 ms, median of ten stretches)`);
  console.log(`5,000 sales, memory           ${memory.map((size) => size.toFixed(0)).join(' → ')} MB`);
  await context.close();
}

function scrollForAWhile(list: Element) {
  const stop = performance.now() + 3000;
  const frames: number[] = [];
  return new Promise<number[]>((resolve) => {
    let last = performance.now();
    requestAnimationFrame(function step(now) {
      frames.push(now - last);
      last = now;
      list.scrollTop += 400;
      if (now < stop) requestAnimationFrame(step);
      else resolve(frames);
    });
  });
}

async function slowDown(page: import('@playwright/test').Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', {rate: processorSlowdown});
  return session;
}

function median(values: number[]) {
  return [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? NaN;
}

function format(milliseconds: number) {
  return `${Math.round(milliseconds).toString().padStart(5)} ms`;
}

void main();
