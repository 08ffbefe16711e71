import {createHash} from 'node:crypto';
import {existsSync, readFileSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {projectRoot, runOrExit} from './run.mjs';

/** Installs the packages when there are none, or when the lock file has changed since. */
export async function installPackages() {
  const lock = createHash('sha256')
    .update(readFileSync(join(projectRoot, 'package-lock.json')))
    .digest('hex');
  const stamp = join(projectRoot, 'node_modules', '.installed');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === lock) return;

  console.error('Installing packages …');
  // One package's install step would fetch a program that only uploads of source maps need.
  await runOrExit('npm', ['ci'], {env: {SENTRYCLI_SKIP_DOWNLOAD: '1'}});
  writeFileSync(stamp, lock);
}
