import {spawnSync} from 'node:child_process';
import {readdirSync, renameSync, rmSync, truncateSync, writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import Libsql from 'libsql';
import {ANA, startTestBackend} from './testClient';

/** What a back end that was stopped has left. */
function leaveRecords() {
  const {settings, db} = startTestBackend().backend;
  db.close();
  const folder = settings.DATA_DIR;
  const name = readdirSync(folder).find((file) => file.endsWith('.db'))!;
  return {folder, file: join(folder, name)};
}

it.each([
  {damage: 'lacks its end', harm: (file: string) => truncateSync(file, 100_000)},
  {damage: 'holds something else', harm: (file: string) => writeFileSync(file, 'x'.repeat(5_000))},
])('starts with no file that $damage, and names it', ({harm}) => {
  const {folder, file} = leaveRecords();
  harm(file);
  expect(() => startTestBackend('demo', folder)).toThrow(`The records in ${file} are damaged`);
  rmSync(folder, {recursive: true});
});

it('goes on with the records of an older version, whatever is written into other files later', async () => {
  const {folder, file} = leaveRecords();
  const older = join(folder, 'tallimo-0a1b2c3d.db');
  renameSync(file, older);
  const records = new Libsql(older);
  records.exec(`
    PRAGMA user_version = 0; PRAGMA foreign_keys = OFF;
    UPDATE stores SET name = 'Tienda Mar' WHERE name = 'Tienda Sol';
    DROP TABLE surveys; DROP INDEX codesByPhone; ALTER TABLE codes DROP COLUMN askedFrom;`);
  records.close();

  const listStores = async () => {
    const server = startTestBackend('demo', folder);
    const {stores} = await server.signIn(ANA);
    server.backend.db.close();
    return stores.map(({name}) => name).sort();
  };
  expect(await listStores()).toEqual(['Café Luna', 'Tienda Mar']);
  writeFileSync(join(folder, 'tallimo-4e5f6a7b.db'), '');
  expect(await listStores()).toEqual(['Café Luna', 'Tienda Mar']);
  rmSync(folder, {recursive: true});
});

it('lets people sign in after the signing key was lost', async () => {
  const {folder} = leaveRecords();
  writeFileSync(join(folder, 'signing.key'), '');
  const server = startTestBackend('demo', folder);
  expect((await server.signIn(ANA)).stores).toHaveLength(2);
  server.stop();
});

it('says in one line which settings and folders it cannot use', () => {
  const start = (settings: object) => {
    const env = {...process.env, PORT: '0', DATA_DIR: join(tmpdir(), 'never-used'), ...settings};
    const args = ['--import', 'tsx', join(__dirname, 'server.ts')];
    const {status, stderr} = spawnSync(process.execPath, args, {env, encoding: 'utf8', timeout: 60_000});
    return {status, lines: stderr.trim().split('\n')};
  };
  const refusal = (text: string) => ({status: 1, lines: [expect.stringContaining(text)]});
  expect(start({PORT: 'web', SEED: 'small'})).toEqual(refusal('PORT=web'));
  expect(start({DATA_DIR: __filename})).toEqual(refusal(__filename));
});
