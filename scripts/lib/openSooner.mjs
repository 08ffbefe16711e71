import {readdirSync, readFileSync, writeFileSync} from 'node:fs';
import {dirname, join} from 'node:path';
import {projectRoot} from './run.mjs';
import {splitShared} from './splitShared.mjs';

/**
 * Lets the built browser app open sooner. It also runs as Expo has written it, only slower.
 */
export function openSooner(folder) {
  const pageFile = join(folder, 'index.html');
  let page = readFileSync(pageFile, 'utf8');

  const scripts = [...page.matchAll(/<script src="([^"]+)" defer><\/script>/g)];
  const isShared = (address) => address.includes('/__common-');
  if (!scripts.some(([, address]) => isShared(address))) {
    throw new Error(`No script "__common-…" in ${pageFile}: Expo used to put there what several screens share.`);
  }

  for (const [tag, address] of scripts) {
    if (isShared(address)) page = page.replace(tag, loadPieces(folder, address));
    else page = page.replace(tag, tag + takeStart(join(folder, address)));
  }
  page = page.replace('</head>', `${showLogo()}${fetchFonts(folder)}</head>`);
  writeFileSync(pageFile, page);
}

/**
 * The calls that start the app, from the end of its script. A browser that logs requests, as for the bench, parses the
 * script around them once more to tell who asked. As a module in the page they still run after the scripts.
 */
function takeStart(file) {
  const script = readFileSync(file, 'utf8');
  const [start] = /(\n__r\(\d+\);)*\s*$/.exec(script);
  writeFileSync(file, script.slice(0, script.length - start.length));
  compileAhead(file);
  return start.trim() && `<script type="module">${start.trim()}</script>`;
}

/** Asks the browser to compile the whole script while it arrives, not function by function as they run. */
function compileAhead(file) {
  writeFileSync(file, `//# allFunctionsCalledOnLoad\n${readFileSync(file, 'utf8')}`);
}

/** A first visit sees the logo as soon as the page itself is there. */
function showLogo() {
  const logo = readFileSync(join(projectRoot, 'assets/bootsplash/logo.png'), 'base64');
  return `<style>#launch-screen { background-image: url(data:image/png;base64,${logo}) }</style>`;
}

/** The two faces that every screen has texts in come along with the scripts, so no text changes its face. */
function fetchFonts(folder) {
  return readdirSync(folder, {recursive: true})
    .filter((file) => /nunito-sans-latin-(400|700)-normal\.\w+\.woff2$/.test(file))
    .map((file) => `<link rel="preload" as="font" crossorigin href="/${file}">`)
    .join('');
}

/**
 * What screens share comes with the screen that needs it. Somebody who is signed in gets the scripts behind
 * the first one right away, while that one is still on its way.
 */
function loadPieces(folder, address) {
  const {pieces, startFiles} = splitShared(folder, address);
  const names = [...new Set([...pieces.values()].flat())];
  const numbers = Object.fromEntries(
    [...pieces].map(([file, needed]) => [getKey(file), needed.map((name) => names.indexOf(name))]),
  );
  const first = [...new Set(startFiles.flatMap((file) => [...(pieces.get(file) ?? []), file]))];
  for (const name of first) compileAhead(join(folder, dirname(address), name));

  return `<script>
      {
        const folder = '${dirname(address)}/';
        const names = ${JSON.stringify(names)};
        const pieces = ${JSON.stringify(numbers)};
        let load;
        const fetched = new Set();
        const fetchSoon = (file) => {
          if (fetched.has(file)) return;
          fetched.add(file);
          document.head.append(Object.assign(document.createElement('link'), {rel: 'preload', as: 'script', href: file}));
        };
        // What couldn't be fetched ahead fails once more without being asked for.
        const loadSurely = (file) => load(file).catch(() => load(file));
        Object.defineProperty(globalThis, '__loadBundleAsync', {
          get: () => load && ((path) => {
            const needed = pieces[path.split('-').pop().slice(0, ${keyLength})] ?? [];
            if (needed.length > 0) fetchSoon(path);
            // The page's own script runs last: once it is there, the page counts as loaded.
            return Promise.all(needed.map((piece) => loadSurely(folder + names[piece]))).then(() => loadSurely(path));
          }),
          set: (loader) => { load = loader; },
        });
        if (localStorage.getItem('platform:session')) {
          for (const name of ${JSON.stringify(first)}) fetchSoon(folder + name);
        }
      }
    </script>`;
}

const keyLength = 8;
const getKey = (file) => file.split('-').pop().slice(0, keyLength);
