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

describe('an update of the tables', () => {
  const sales = 'CREATE TABLE IF NOT EXISTS sales (id TEXT, shopId TEXT REFERENCES shops (id) ON DELETE CASCADE);';
  const before = `CREATE TABLE IF NOT EXISTS shops (id TEXT PRIMARY KEY, name TEXT, slogan TEXT); ${sales}`;
  const after = `
    CREATE TABLE IF NOT EXISTS shops (id TEXT PRIMARY KEY, name TEXT NOT NULL, countryId INTEGER NOT NULL DEFAULT 1);
    CREATE TABLE IF NOT EXISTS debts (id TEXT, value REAL);
    CREATE UNIQUE INDEX IF NOT EXISTS shopsByName ON shops (name); ${sales}`;
  let updated: string;
  beforeEach(() => {
    updated = join(mkdtempSync(join(folder, 'update-')), 'updated.db');
  });

  function open<T>(tables: string, work: (opened: ReturnType<typeof openDatabase>) => T) {
    const opened = openDatabase(updated, {tables, derived: ''});
    try {
      return work(opened);
    } finally {
      opened.close();
    }
  }
  const listShops = () => open(after, ({all}) => all('SELECT * FROM shops ORDER BY id'));

  it('keeps all records, also those that only the other version uses', () => {
    open(before, ({insert}) => {
      insert('shops', {id: 'a', name: 'Sol', slogan: 'Todo fresco'});
      insert('sales', {id: 's', shopId: 'a'});
    });
    open(after, ({unused, insert, all}) => {
      expect(unused).toEqual(['shops.slogan']);
      insert('debts', {id: 'd', value: 5});
      insert('shops', {id: 'b', name: 'Luna', countryId: 18});
      expect(() => insert('shops', {id: 'c', name: 'Luna'})).toThrow('UNIQUE');
      expect(() => insert('sales', {id: 't', shopId: 'none'})).toThrow('FOREIGN KEY');
      expect(all('SELECT * FROM sales')).toEqual([{id: 's', shopId: 'a'}]);
    });
    open(before, ({unused, insert}) => {
      expect(unused).toEqual(['debts', 'shops.countryId']);
      insert('shops', {id: 'c', name: 'Mar'});
    });
    expect(listShops()).toEqual([
      {id: 'a', name: 'Sol', countryId: 1, slogan: 'Todo fresco'},
      {id: 'b', name: 'Luna', countryId: 18, slogan: null},
      {id: 'c', name: 'Mar', countryId: 1, slogan: null},
    ]);
    open(after, ({unused, all}) => {
      expect(unused).toEqual([]);
      expect(all('SELECT * FROM debts')).toEqual([{id: 'd', value: 5}]);
    });
  });

  it('changes nothing when records break a new rule', () => {
    const shops = ['a', 'b'].map((id) => ({id, name: 'Sol', slogan: null}));
    open(before, ({insertAll}) => insertAll('shops', shops));
    expect(listShops).toThrow(`The records in ${updated} don't fit this version: UNIQUE constraint failed: shops.name`);
    expect(open(before, ({all}) => all('SELECT * FROM shops'))).toEqual(shops);
  });
});
