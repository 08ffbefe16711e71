import {AsyncLocalStorage} from 'node:async_hooks';
import Libsql from 'libsql';
import {StartError} from '../StartError';
import {schema as presentSchema, type Schema} from './schema';
import {checkTexts} from './textLimits';
import {updateTables} from './updateTables';

type Row = Record<string, unknown>;

/** Half a letter outside of the basic plane, which only a program sends, would end the process when it is read. */
const mendText = (value: unknown) => (typeof value === 'string' ? value.toWellFormed() : value);

/** Texts, numbers, bytes and nothing can be stored; booleans become 0 or 1, lists and records JSON text. */
function storable(value: unknown) {
  if (value === undefined) return null;
  if (typeof value === 'boolean') return Number(value);
  if (value instanceof Uint8Array) return value;
  if (value !== null && typeof value === 'object') return JSON.stringify(value, (_, member) => mendText(member));
  return mendText(value);
}

function storableRecord(record: Row) {
  return Object.fromEntries(Object.entries(record).map(([name, value]) => [name, storable(value)]));
}

/** SQLite would take a missing value for NULL, which means "everybody" where a query keeps sellers to their own. */
function bind(sql: string, values: Row) {
  const withoutTexts = sql.replace(/'[^']*'/g, '');
  for (const [, name] of withoutTexts.matchAll(/:([A-Za-z]\w*)/g)) {
    if (!(name! in values)) throw new Error(`The statement has no value for ":${name}"`);
  }
  return storableRecord(values);
}

const DAMAGE = ['SQLITE_CORRUPT', 'SQLITE_NOTADB'];

function connect(file: string) {
  const connection = new Libsql(file);
  // Another back end may be writing into the same file.
  connection.exec('PRAGMA busy_timeout = 5000');
  connection.exec('PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL; PRAGMA foreign_keys = ON;');
  return connection;
}

/** Damage that is met later would end single requests, and lose what is stored until then. */
function connectToSound(file: string) {
  try {
    const connection = connect(file);
    const [finding] = connection.prepare('PRAGMA quick_check(1)').all() as {quick_check: string}[];
    if (finding?.quick_check === 'ok') return connection;
  } catch (error) {
    if (!DAMAGE.includes((error as {code: string}).code)) throw error;
  }
  throw new StartError(
    `The records in ${file} are damaged. Put a good copy in its place, or delete it to start afresh; ` +
      'in both cases delete the files of the same name that end in "-wal" and "-shm", too.',
  );
}

/** A full disk ends a transaction by itself. */
function rollBack(connection: Libsql.Database) {
  if (connection.inTransaction) connection.exec('ROLLBACK');
}

function updateRecords(connection: Libsql.Database, file: string, schema: Schema) {
  try {
    return updateTables(connection, schema);
  } catch (error) {
    const {code, message} = error as Error & {code?: string};
    if (!code?.startsWith('SQLITE_CONSTRAINT')) throw error;
    throw new StartError(
      `The records in ${file} don't fit this version: ${message}. They are as they were, so the version before can ` +
        'still use them. To start afresh, set DATA_DIR to another folder.',
    );
  }
}

/** Columns carry the names that travel on the wire, so that rows can be answered as they are. */
export function openDatabase(file: string, schema: Schema = presentSchema) {
  const reader = connectToSound(file);
  const unused = updateRecords(reader, file, schema);
  const writer = connect(file);

  const writes = new AsyncLocalStorage<{isOpen: boolean}>();
  const isWriting = () => writes.getStore()?.isOpen ?? false;
  const connection = () => (isWriting() ? writer : reader);
  let lastWrite: Promise<unknown> = Promise.resolve();

  const run = (sql: string, values: Row = {}) => connection().prepare(sql).run(bind(sql, values)).changes;
  const all = <T = Row>(sql: string, values: Row = {}) => connection().prepare(sql).all(bind(sql, values)) as T[];

  /** All or nothing. The work itself must not wait for anything. */
  function transaction<T>(work: () => T): T {
    const current = connection();
    const [begin, commit, undo] = current.inTransaction
      ? ['SAVEPOINT part', 'RELEASE part', 'ROLLBACK TO part; RELEASE part']
      : ['BEGIN IMMEDIATE', 'COMMIT', 'ROLLBACK'];
    current.exec(begin);
    try {
      const result = work();
      current.exec(commit);
      return result;
    } catch (error) {
      if (current.inTransaction) current.exec(undo);
      throw error;
    }
  }

  return {
    /** Tables and columns that only the version before had a use for. */
    unused,
    run,
    all,
    get: <T = Row>(sql: string, values: Row = {}): T | undefined => all<T>(sql, values)[0],
    /** Members that are undefined take the column's default. */
    insert(table: string, record: Row) {
      checkTexts(record);
      const names = Object.keys(record).filter((name) => record[name] !== undefined);
      run(`INSERT INTO ${table} (${names.join(', ')}) VALUES (${names.map((name) => `:${name}`).join(', ')})`, record);
    },
    /** Stores many records in less time. All have the members of the first. */
    insertAll(table: string, records: Row[]) {
      const names = Object.keys(records[0] ?? {});
      if (names.length === 0) return;
      const places = names.map(() => '?').join(', ');
      const insertion = connection().prepare(`INSERT INTO ${table} (${names.join(', ')}) VALUES (${places})`);
      for (const record of records) insertion.run(names.map((name) => storable(record[name])));
    },
    /** Members that are undefined stay as they are stored. */
    update(table: string, id: string, changes: Row) {
      const names = Object.keys(changes).filter((name) => changes[name] !== undefined);
      if (names.length === 0) return;
      checkTexts(changes, () => all(`SELECT * FROM ${table} WHERE id = :id`, {id})[0]);
      const assignments = names.map((name) => `${name} = :${name}`).join(', ');
      run(`UPDATE ${table} SET ${assignments} WHERE id = :rowId`, {...changes, rowId: id});
    },
    transaction,
    /**
     * All or nothing for work that waits. One such write goes after the other, and until it ends everybody else
     * reads what stood before it. What is stored outside of it fails while one runs.
     */
    write<T>(work: () => Promise<T>, isKept: (result: T) => boolean = () => true): Promise<T> {
      if (isWriting()) return work();
      const write = lastWrite.then(async () => {
        const turn = {isOpen: true};
        writer.exec('BEGIN IMMEDIATE');
        try {
          const result = await writes.run(turn, work);
          if (isKept(result)) writer.exec('COMMIT');
          else rollBack(writer);
          return result;
        } catch (error) {
          rollBack(writer);
          throw error;
        } finally {
          turn.isOpen = false;
        }
      });
      lastWrite = write.catch(() => {});
      return write;
    },
    clear() {
      const tables = all<{name: string}>("SELECT name FROM sqlite_master WHERE type = 'table' ORDER BY rowid DESC");
      transaction(() => {
        // The last tables refer to the first ones, but an update may have changed their order.
        run('PRAGMA defer_foreign_keys = ON');
        for (const {name} of tables) run(`DELETE FROM ${name}`);
      });
    },
    close() {
      rollBack(writer);
      // Whoever copies the file alone gets all records.
      writer.exec('PRAGMA wal_checkpoint(TRUNCATE)');
      writer.close();
      reader.close();
    },
  };
}

export type Database = ReturnType<typeof openDatabase>;
