import {mkdtempSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {spawnSync} from 'node:child_process';
import {installChromium} from './lib/chromium.mjs';
import {installPackages} from './lib/install.mjs';
import {expo, projectRoot, tool} from './lib/run.mjs';
import {buildWebApp} from './lib/webBuild.mjs';

await installPackages();
const chromium = await installChromium();
const emptyApp = mkdtempSync(join(tmpdir(), 'tallimo-bench-'));

const builds = [
  await buildWebApp(),
  await expo(['export', '--platform', 'web', '--output-dir', emptyApp], {
    cwd: join(projectRoot, 'scripts/bench/emptyApp'),
  }),
];
for (const {ok, output} of builds) if (!ok) throw new Error(output);

const {status} = spawnSync(tool('tsx'), ['scripts/bench/measure.ts'], {
  cwd: projectRoot,
  stdio: 'inherit',
  env: {...process.env, EMPTY_APP_DIR: emptyApp, ...(chromium && {CHROMIUM_PATH: chromium})},
});
rmSync(emptyApp, {recursive: true, force: true});
process.exit(status ?? 1);
