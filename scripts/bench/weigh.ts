import {chromium} from '@playwright/test';
import {startBackend} from '../../journeys/backend';
import {firstScreens, phone, signOwnerIn, weigh} from './firstLoads';

/** Fails when too much loads before the first screens, and tells what. */
async function main() {
  const browser = await chromium.launch({executablePath: process.env.CHROMIUM_PATH});
  const app = await startBackend();

  try {
    const {welcome, tabs} = firstScreens;
    const signedIn = await signOwnerIn(browser, app);
    for (const [{name, text, mostKilobytes}, options] of [
      [welcome, phone],
      [tabs, signedIn],
    ] as const) {
      const {files, kilobytes} = await weigh(browser, app.url, text, options);
      console.log(`${name}: ${Math.round(kilobytes)} kB (at most ${mostKilobytes})`);
      if (kilobytes <= mostKilobytes) continue;

      process.exitCode = 1;
      for (const file of files.slice(0, 10)) console.log(`  ${Math.round(file.kilobytes)} kB  ${file.address}`);
      console.log('Heaviest modules in its scripts, by what they export:');
      for (const module of await listModules(files.map(({address}) => address))) console.log(`  ${module}`);
    }
  } finally {
    await Promise.all([browser.close(), app.stop()]);
  }
}

async function listModules(addresses: string[]) {
  const scripts = addresses.filter((address) => address.endsWith('.js'));
  const texts = await Promise.all(scripts.map(async (address) => (await fetch(address)).text()));
  return texts
    .flatMap((text) => text.split(/^(?=__d\()/m))
    .sort((a, b) => b.length - a.length)
    .flatMap((module) => {
      const exported = [...module.matchAll(/defineProperty\(\w+,"([A-Za-z]\w*)"/g)].map(([, name]) => name);
      return exported.length > 0 ? `${Math.round(module.length / 1000)} kB  ${exported.slice(0, 4).join(', ')}` : [];
    })
    .slice(0, 40);
}

void main();
