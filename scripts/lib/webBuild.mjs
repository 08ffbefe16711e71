import {createHash} from 'node:crypto';
import {existsSync, readdirSync, readFileSync, statSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {parseEnv} from 'node:util';
import {openSooner} from './openSooner.mjs';
import {packScripts} from './packScripts.mjs';
import {expo, projectRoot} from './run.mjs';

const sources = [
  '.env',
  '.env.local',
  'App.tsx',
  'app.config.ts',
  'assets',
  'babel.config.js',
  'index.ts',
  'metro.config.js',
  'native-ui-kit/src',
  'package-lock.json',
  'package.json',
  'public',
  'scripts/build',
  'scripts/lib',
  'src',
  'tsconfig.json',
];

/** Builds the browser app into `dist`, unless it already holds a build of the same sources and settings. */
export async function buildWebApp() {
  const stamp = join(projectRoot, 'dist', '.built-from');
  const state = describeSources();
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === state) return {ok: true, output: ''};

  console.error('Building the browser app …');
  const result = await expo(['export', '--platform', 'web', '--output-dir', 'dist']);
  if (!result.ok) return result;

  try {
    openSooner(join(projectRoot, 'dist'));
    await packScripts(join(projectRoot, 'dist'));
  } catch (error) {
    return {ok: false, output: error.message};
  }
  writeFileSync(stamp, state);
  return result;
}

function describeSources() {
  const hash = createHash('sha256');
  const settings = parseEnv(readFileSync(join(projectRoot, '.env'), 'utf8'));
  for (const name of Object.keys(settings)) hash.update(`${name}=${process.env[name] ?? ''}\n`);
  for (const source of sources) addToHash(source);
  return hash.digest('hex');

  function addToHash(path) {
    const file = statSync(join(projectRoot, path), {throwIfNoEntry: false});
    if (!file) return;
    if (!file.isDirectory()) return hash.update(`${path} ${file.size} ${file.mtimeMs}\n`);
    for (const entry of readdirSync(join(projectRoot, path)).sort()) addToHash(join(path, entry));
  }
}
