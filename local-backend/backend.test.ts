import {readdirSync, rmSync, truncateSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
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

it('lets people sign in after the signing key was lost', async () => {
  const {folder} = leaveRecords();
  writeFileSync(join(folder, 'signing.key'), '');
  const server = startTestBackend('demo', folder);
  expect((await server.signIn(ANA)).stores).toHaveLength(2);
  server.stop();
});
