import {spawn} from 'node:child_process';
import {once} from 'node:events';
import {copyFileSync, mkdtempSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {setImmediate as nextTurn} from 'node:timers/promises';
import {openDatabase} from './database';

const folder = mkdtempSync(join(tmpdir(), 'tallimo-database-'));
const file = join(folder, 'test.db');
const db = openDatabase(file);
afterAll(() => {
  db.close();
  rmSync(folder, {recursive: true, force: true});
});
beforeEach(db.clear);

const addCode = (id: string) => db.insert('codes', {id, phoneNumber: '+57', code: '1', sentAt: 1});
const listCodes = () => db.all<{id: string}>('SELECT id FROM codes ORDER BY id').map(({id}) => id);

it('shows a write that waits to nobody before its end, and lets no other in', async () => {
  const store = (first: string, second: string, isKept = true) =>
    db.write(
      async () => {
        const before = listCodes();
        addCode(first);
        await nextTurn();
        addCode(second);
        return {before, within: listCodes()};
      },
      () => isKept,
    );
  const writes = [store('a', 'b'), store('c', 'd', false), store('e', 'f')];
  await nextTurn();
  expect(listCodes()).toEqual([]);

  expect(await Promise.all(writes)).toEqual([
    {before: [], within: ['a', 'b']},
    {before: ['a', 'b'], within: ['a', 'b', 'c', 'd']},
    {before: ['a', 'b'], within: ['a', 'b', 'e', 'f']},
  ]);
  expect(listCodes()).toEqual(['a', 'b', 'e', 'f']);
});

it('stores half a letter as a letter that can be read again', () => {
  addCode('a\ud83d');
  expect(listCodes()).toEqual(['a\ufffd']);
  expect(db.all('SELECT value FROM json_each(:texts)', {texts: ['b\ud83d']})).toEqual([{value: 'b\ufffd'}]);
});

it('runs no statement that lacks a value', () => {
  expect(() => db.all('SELECT 1 WHERE :onlyUser IS NULL')).toThrow(':onlyUser');
  expect(() => db.run("UPDATE codes SET code = ':code' WHERE id = :id", {code: '2'})).toThrow(':id');
  expect(db.all("SELECT ':text' AS text WHERE :onlyUser IS NULL", {onlyUser: null})).toEqual([{text: ':text'}]);
});

it('undoes what fails, and a failed part without the rest', async () => {
  const fail = () => {
    throw new Error('broken');
  };
  const failingPart = () =>
    db.transaction(() => {
      addCode('part');
      fail();
    });
  await expect(db.write(async () => failingPart())).rejects.toThrow('broken');
  await db.write(async () => {
    addCode('whole');
    expect(failingPart).toThrow('broken');
  });
  expect(listCodes()).toEqual(['whole']);
});

it('waits for another process that writes into the same file', async () => {
  const script = `
    const db = new (require('libsql'))(process.argv[1]);
    db.exec("BEGIN IMMEDIATE; INSERT INTO codes (id, phoneNumber, code, sentAt) VALUES ('theirs', '+57', '1', 1)");
    console.log('writing');
    setTimeout(() => db.exec('COMMIT'), 300);`;
  const other = spawn(process.execPath, ['--eval', script, file], {stdio: ['ignore', 'pipe', 'inherit']});
  await once(other.stdout, 'data');
  await db.write(async () => addCode('ours'));
  expect(listCodes()).toEqual(['ours', 'theirs']);
});

it('leaves all records in the one file when it is closed', () => {
  const closed = openDatabase(join(folder, 'closed.db'));
  closed.insert('codes', {id: 'a', phoneNumber: '+57', code: '1', sentAt: 1});
  closed.close();
  copyFileSync(join(folder, 'closed.db'), join(folder, 'copy.db'));
  const copy = openDatabase(join(folder, 'copy.db'));
  expect(copy.all('SELECT id FROM codes')).toEqual([{id: 'a'}]);
  copy.close();
});
