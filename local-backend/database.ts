import Libsql from 'libsql';
import {schema} from './schema';

type Row = Record<string, unknown>;

/** Texts, numbers and nothing can be stored; booleans become 0 or 1, lists and records JSON text. */
function storable(value: unknown) {
  if (value === undefined) return null;
  if (typeof value === 'boolean') return Number(value);
  return value !== null && typeof value === 'object' ? JSON.stringify(value) : value;
}

function storableRecord(record: Row) {
  return Object.fromEntries(Object.entries(record).map(([name, value]) => [name, storable(value)]));
}

/** Columns carry the names that travel on the wire, so that rows can be answered as they are. */
export function openDatabase(file: string) {
  const connection = new Libsql(file);
  connection.exec('PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL; PRAGMA foreign_keys = ON;');
  connection.exec(schema);

  const run = (sql: string, values: Row = {}) => connection.prepare(sql).run(storableRecord(values)).changes;
  const all = <T = Row>(sql: string, values: Row = {}) => connection.prepare(sql).all(storableRecord(values)) as T[];

  return {
    run,
    all,
    get: <T = Row>(sql: string, values: Row = {}): T | undefined => all<T>(sql, values)[0],
    /** Members that are undefined take the column's default. */
    insert(table: string, record: Row) {
      const names = Object.keys(record).filter((name) => record[name] !== undefined);
      run(`INSERT INTO ${table} (${names.join(', ')}) VALUES (${names.map((name) => `:${name}`).join(', ')})`, record);
    },
    /** Members that are undefined stay as they are stored. */
    update(table: string, id: string, changes: Row) {
      const names = Object.keys(changes).filter((name) => changes[name] !== undefined);
      if (names.length === 0) return;
      const assignments = names.map((name) => `${name} = :${name}`).join(', ');
      run(`UPDATE ${table} SET ${assignments} WHERE id = :rowId`, {...changes, rowId: id});
    },
    /** All or nothing. The work itself must not wait for anything. */
    transaction<T>(work: () => T): T {
      if (connection.inTransaction) return work();
      return connection.transaction(work)() as T;
    },
    clear() {
      // The last tables refer to the first ones.
      const tables = all<{name: string}>("SELECT name FROM sqlite_master WHERE type = 'table' ORDER BY rowid DESC");
      for (const {name} of tables) run(`DELETE FROM ${name}`);
    },
    close: () => connection.close(),
  };
}

export type Database = ReturnType<typeof openDatabase>;
