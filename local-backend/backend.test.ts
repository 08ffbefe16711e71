import {spawnSync} from 'node:child_process';
import {existsSync, readdirSync, renameSync, rmSync, truncateSync, writeFileSync} from 'node:fs';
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
  const unitsSold = 'SELECT id, unitsSold FROM products ORDER BY id';
  const records = new Libsql(older);
  const sold = records.prepare(unitsSold).all();
  records.exec(`
    PRAGMA user_version = 0; PRAGMA foreign_keys = OFF;
    UPDATE stores SET name = 'Tienda Mar' WHERE name = 'Tienda Sol';
    DROP TRIGGER countAddedLine; DROP TRIGGER countRemovedLine; DROP TRIGGER countDeletedSale;
    ALTER TABLE products DROP COLUMN unitsSold; DROP TABLE surveys;`);
  records.close();

  const start = async () => {
    const server = startTestBackend('demo', folder);
    const {stores} = await server.signIn(ANA);
    const found = {stores: stores.map(({name}) => name).sort(), sold: server.backend.db.all(unitsSold)};
    server.backend.db.close();
    return found;
  };
  const kept = {stores: ['Café Luna', 'Tienda Mar'], sold};
  expect(await start()).toEqual(kept);
  writeFileSync(join(folder, 'tallimo-4e5f6a7b.db'), '');
  expect(await start()).toEqual(kept);
  rmSync(folder, {recursive: true});
});

it('keeps what it has recorded while another program looks into its records', () => {
  const {folder, file} = leaveRecords();
  const server = startTestBackend('demo', folder);
  const look = `const db = new (require('libsql'))(process.argv[1]); db.prepare('SELECT * FROM users').all(); db.close()`;
  expect(spawnSync(process.execPath, ['-e', look, file], {cwd: __dirname}).status).toBe(0);
  // The last program to close the file removes this one, with all that stands only there.
  expect(existsSync(`${file}-wal`)).toBe(true);
  server.stop();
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
