import {chromium, type Browser, type BrowserContextOptions, type Page} from '@playwright/test';
import {startBackend} from '../../journeys/backend';
import {openInventory} from '../../journeys/products';
import {firstScreens, openUntil, phone, processorSlowdown, signOwnerIn, weigh} from './firstLoads';
import {measureWeakLine} from './weakLine';

const rounds = 7;

async function main() {
  const browser = await chromium.launch({executablePath: process.env.CHROMIUM_PATH});
  const [app, emptyApp] = await Promise.all([
    startBackend({SEED: 'large'}),
    startBackend({APP_DIR: process.env.EMPTY_APP_DIR}),
  ]);

  try {
    const signedIn = await signOwnerIn(browser, app);
    const {welcome, tabs} = firstScreens;
    const times = {empty: [] as number[], brand: [] as number[], welcome: [] as number[], tabs: [] as number[]};
    for (let round = 0; round < rounds; round += 1) {
      times.empty.push((await timeOpening(browser, emptyApp.url, 'Hello', phone)).shown);
      const {shown, painted} = await timeOpening(browser, app.url, welcome.text, phone);
      times.welcome.push(shown);
      times.brand.push(painted);
      times.tabs.push((await timeOpening(browser, app.url, tabs.text, signedIn)).shown);
    }

    const empty = median(times.empty);
    print('Empty app', empty, 'ms');
    print('First sign of the brand', median(times.brand), 'ms');
    for (const [{name, text, mostKilobytes}, values, most, options] of [
      [welcome, times.welcome, 2, phone],
      [tabs, times.tabs, 3, signedIn],
    ] as const) {
      const time = median(values);
      print(name, time, 'ms', `${(time / empty).toFixed(1)} times (at most ${most})`, time / empty <= most);
      const {kilobytes} = await weigh(browser, app.url, text, options);
      print('  loads before it', kilobytes, 'kB', `at most ${mostKilobytes}`, kilobytes <= mostKilobytes);
    }
    await measureScrolling(browser, app.url, signedIn);
    await measureWeakLine(browser, app, signedIn);
  } finally {
    await Promise.all([browser.close(), app.stop(), emptyApp.stop()]);
  }
}

/** One line of the result; a broken limit fails the whole run. */
function print(name: string, value: number, unit: string, note = '', isWithinLimit = true) {
  if (!isWithinLimit) process.exitCode = 1;
  const figure = `${Math.round(value).toString().padStart(5)} ${unit}`;
  console.log(`${name.padEnd(30)}${figure}   ${isWithinLimit ? '' : '✗ '}${note}`.trimEnd());
}

/** Milliseconds until something is seen and until the text is, with nothing cached. */
async function timeOpening(browser: Browser, url: string, text: string, options: BrowserContextOptions) {
  const context = await browser.newContext(options);
  const page = await context.newPage();
  await slowDown(page);
  const shown = await openUntil(page, url, text);
  const painted = await page.evaluate(() => performance.getEntriesByName('first-contentful-paint')[0]?.startTime);
  await context.close();
  return {shown, painted: painted ?? shown};
}

/** Scrolls the long lists of the business and tells how long frames took and what memory did. */
async function measureScrolling(browser: Browser, url: string, options: BrowserContextOptions) {
  const context = await browser.newContext(options);
  const page = await context.newPage();
  // The function that scrolls is compiled with calls to a helper that the page lacks.
  await page.addInitScript('globalThis.__name = (scroll) => scroll');
  const session = await context.newCDPSession(page);
  const list = page.getByRole('list').first();

  // The browser forgets compiled code with the garbage, so this may only be done before and after.
  const readMemory = async () => {
    await session.send('HeapProfiler.collectGarbage');
    return Math.round((await session.send('Runtime.getHeapUsage')).usedSize / 1_000_000);
  };

  const scroll = async (name: string) => {
    await list.waitFor();
    await session.send('Emulation.setCPUThrottlingRate', {rate: processorSlowdown});
    const before = await readMemory();
    const longestFrames: number[] = [];
    for (let part = 0; part < 10; part += 1) {
      longestFrames.push(Math.max(...(await list.evaluate(scrollForAWhile))));
    }
    await session.send('Emulation.setCPUThrottlingRate', {rate: 1});
    const longest = Math.round(median(longestFrames));
    print(`${name}, longest frame`, longest, 'ms', 'at most 50, median of ten stretches', longest <= 50);
    console.log(`${name}, memory`.padEnd(30) + `${before} → ${await readMemory()} MB`);
  };

  await page.goto(`${url}/balance`);
  await page.getByTestId('date-icon').click();
  await page.getByRole('button', {name: 'Mensual'}).click();
  await scroll('5,000 sales');

  await openInventory(page);
  await scroll('2,000 products');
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

async function slowDown(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', {rate: processorSlowdown});
  return session;
}

function median(values: number[]) {
  return [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? NaN;
}

void main();
