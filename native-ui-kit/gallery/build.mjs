// Builds a gallery of controls into a folder, the kit's unless told otherwise:
// node native-ui-kit/gallery/build.mjs FOLDER [src/legacy-microfrontends/Wallet/gallery/index.tsx]
import {copyFileSync, mkdirSync} from 'node:fs';
import {dirname, join, resolve} from 'node:path';
import {fileURLToPath} from 'node:url';
import {expo} from '../../scripts/lib/run.mjs';

/**
 * The page and the default entry are found from the script's own folder, while paths given as
 * arguments resolve against the working directory.
 */
const here = dirname(fileURLToPath(import.meta.url));
const [folder, entry] = [process.argv[2] ?? 'dist/gallery', process.argv[3] ?? join(here, 'index.tsx')].map((path) =>
  resolve(path),
);

// Must come before the copy, which fails without the folder; `recursive` also accepts one that
// already exists.
mkdirSync(folder, {recursive: true});
copyFileSync(join(here, 'index.html'), join(folder, 'index.html'));
const {ok, output} = await expo([
  ...['export:embed', '--platform', 'web', '--dev', 'false'],
  ...['--entry-file', entry],
  ...['--bundle-output', join(folder, 'index.js'), '--assets-dest', folder],
]);
console.log(ok ? `The gallery is in ${folder}, for any web server to show.` : output);
// Setting `exitCode` instead of calling `exit()` lets the output above be written before the
// process ends.
process.exitCode = ok ? 0 : 1;
