import {existsSync} from 'node:fs';
import {delimiter, join} from 'node:path';
import {run, runOrExit, tool} from './run.mjs';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function findChromium() {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH;
  return (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => names.map((name) => join(folder, name)))
    .find((path) => existsSync(path));
}

/** Finds a browser for the journeys, or installs one: Debian's package where we may, else Playwright's own. */
export async function installChromium() {
  const found = findChromium();
  if (found) return found;

  console.error('Installing a browser for the journeys …');
  if (process.getuid?.() === 0 && (await run('apt-get', ['--version'])).ok) {
    await runOrExit('apt-get', ['update']);
    await runOrExit('apt-get', ['install', '-y', '--no-install-recommends', 'chromium', 'fonts-liberation']);
    return findChromium();
  }
  await runOrExit(tool('playwright'), ['install', 'chromium']);
  return undefined;
}
