import {readFileSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';

/**
 * Lets the built browser app open sooner. It also runs as Expo has written it, only slower.
 */
export function openSooner(folder) {
  const pageFile = join(folder, 'index.html');
  const page = readFileSync(pageFile, 'utf8');
  const scripts = [...page.matchAll(/<script src="([^"]+)" defer><\/script>/g)];

  for (const [, address] of scripts) compileAhead(join(folder, address));

  const shared = scripts.find(([, address]) => address.includes('/__common-'));
  if (shared) writeFileSync(pageFile, page.replace(shared[0], loadOnDemand(shared[1])));
}

/** Asks the browser to compile the whole script while it arrives, not function by function as they run. */
function compileAhead(file) {
  writeFileSync(file, `//# allFunctionsCalledOnLoad\n${readFileSync(file, 'utf8')}`);
}

/**
 * What several screens share lies in one script. The first screen needs nothing of it, so it comes
 * with the first script that is loaded later on.
 */
function loadOnDemand(address) {
  return `<link rel="prefetch" as="script" href="${address}">
    <script>
      {
        let load;
        Object.defineProperty(globalThis, '__loadBundleAsync', {
          get: () => load && ((path) => load('${address}').then(() => load(path))),
          set: (loader) => { load = loader; },
        });
      }
    </script>`;
}
