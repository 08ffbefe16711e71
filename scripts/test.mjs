import {existsSync, mkdtempSync, readFileSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {checkNativeProjects} from './lib/checkNativeProjects.mjs';
import {checkNativeSettings} from './lib/checkNativeSettings.mjs';
import {installChromium} from './lib/chromium.mjs';
import {installPackages} from './lib/install.mjs';
import {expo, run, tool} from './lib/run.mjs';
import {buildWebApp} from './lib/webBuild.mjs';

const startedAt = Date.now();
const total = {passed: 0, failed: 0};

await installPackages();
const chromium = await installChromium();
const results = mkdtempSync(join(tmpdir(), 'tallimo-tests-'));

// What uses one core runs side by side. Lint takes longest and goes on beside the unit tests, which leave some cores free.
const lint = check('lint', () => run(tool('eslint'), ['.', '--max-warnings', '0']));
await Promise.all([
  check('types for phones', () => run(tool('tsc'), ['--noEmit', '-p', 'tsconfig.json'])),
  check('types for the browser', () => run(tool('tsc'), ['--noEmit', '-p', 'tsconfig.web.json'])),
  check('types of the back end and the journeys', () => run(tool('tsc'), ['--noEmit', '-p', 'tsconfig.node.json'])),
  check('layout of the code', () => run(tool('prettier'), ['--check', '.'])),
  check('native projects', () => checkNativeProjects(join(results, 'native'))),
  check('permissions, plugins and texts of the phone apps', checkNativeSettings),
]);
await runTests('unit tests', tool('jest'), ['--json', `--outputFile=${join(results, 'unit.json')}`], readUnitTests);
await lint;
await check('bundle for iOS', () => exportApp('ios'));
// Node.js can't run bytecode. That the language suits phones shows in the bundle for iOS.
if (await check('bundle for Android', () => exportApp('android', '--no-bytecode', '--source-maps'))) {
  await check('the phone app starts', () => run(tool('tsx'), ['scripts/phone/journey.mjs', join(results, 'android')]));
}
if (await check('bundle for the browser', buildWebApp)) {
  const browser = chromium ? {CHROMIUM_PATH: chromium} : {};
  await check('weight of the first screens', () => run(tool('tsx'), ['scripts/bench/weigh.ts'], {env: browser}));
  const env = {...browser, PLAYWRIGHT_JSON_OUTPUT_FILE: join(results, 'journeys.json')};
  await runTests('journeys', tool('playwright'), ['test', '-c', 'journeys', '--reporter=list,json'], readJourneys, env);
}

rmSync(results, {recursive: true, force: true});
console.log(`\nTook ${Math.round((Date.now() - startedAt) / 1000)} s`);
console.log(`${total.passed} passed, ${total.failed} failed`);
process.exit(total.failed > 0 ? 1 : 0);

/** One check that either holds or not; it counts as one test. */
async function check(name, job) {
  const start = Date.now();
  const {ok, output} = await job();
  report(name, ok, output, start);
  total[ok ? 'passed' : 'failed'] += 1;
  return ok;
}

async function runTests(name, command, args, readCounts, env) {
  const start = Date.now();
  const {ok, output} = await run(command, args, {env});
  const {passed, failed} = readCounts();
  total.passed += passed;
  // A runner that broke off counts as a failure, whatever it had counted by then.
  total.failed += ok ? failed : Math.max(failed, 1);
  report(`${name}: ${passed} passed, ${failed} failed`, ok, output, start);
}

function exportApp(platform, ...options) {
  return expo(['export', '--platform', platform, '--output-dir', join(results, platform), ...options]);
}

function report(name, ok, output, start) {
  console.log(`${ok ? '✓' : '✗'} ${name} (${Math.round((Date.now() - start) / 1000)} s)`);
  if (!ok) console.log(output);
}

function readUnitTests() {
  const file = join(results, 'unit.json');
  if (!existsSync(file)) return {passed: 0, failed: 0};
  const {numPassedTests, numFailedTests} = JSON.parse(readFileSync(file, 'utf8'));
  return {passed: numPassedTests, failed: numFailedTests};
}

function readJourneys() {
  const file = join(results, 'journeys.json');
  if (!existsSync(file)) return {passed: 0, failed: 0};
  const {stats} = JSON.parse(readFileSync(file, 'utf8'));
  return {passed: stats.expected + stats.flaky, failed: stats.unexpected};
}
