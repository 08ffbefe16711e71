// Builds the gallery of controls into a folder: node native-ui-kit/gallery/build.mjs FOLDER
import {execFileSync} from 'node:child_process';
import {copyFileSync, mkdirSync} from 'node:fs';
import {dirname, join, resolve} from 'node:path';
import {fileURLToPath} from 'node:url';

const here = dirname(fileURLToPath(import.meta.url));
const folder = resolve(process.argv[2] ?? 'dist/gallery');

mkdirSync(folder, {recursive: true});
copyFileSync(join(here, 'index.html'), join(folder, 'index.html'));
execFileSync(
  'npx',
  [
    ...['expo', 'export:embed', '--platform', 'web', '--dev', 'false'],
    ...['--entry-file', join(here, 'index.tsx')],
    ...['--bundle-output', join(folder, 'index.js'), '--assets-dest', folder],
  ],
  {
    cwd: resolve(here, '../..'),
    stdio: 'inherit',
    env: {...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1'},
  },
);
