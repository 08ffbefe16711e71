import {createHash} from 'node:crypto';
import Libsql from 'libsql';
import type {Schema} from './schema';

interface Definition {
  type: string;
  name: string;
  sql: string;
}

interface Column {
  name: string;
  type: string;
  notnull: number;
  dflt_value: string | null;
}

const listDefinitions = (db: Libsql.Database) =>
  db
    .prepare("SELECT type, name, sql FROM sqlite_master WHERE sql IS NOT NULL AND name NOT LIKE 'sqlite_%'")
    .all() as Definition[];

const listColumns = (db: Libsql.Database, table: string) => db.prepare(`PRAGMA table_info(${table})`).all() as Column[];

/** Zero in a file that no version since the first to share one has written. */
export function readVersion(db: Libsql.Database) {
  const [row] = db.pragma('user_version') as {user_version: number}[];
  return row!.user_version;
}

function getVersion({tables, derived}: Schema) {
  const hash = createHash('sha256').update(tables + derived);
  // SQLite keeps it as a signed number.
  return hash.digest().readUInt32BE() >>> 1;
}

/**
 * Gives the records of any other version the tables of this one, all at once or not at all. What only the other
 * version uses stays beside the rest, and its names are returned.
 */
export function updateTables(db: Libsql.Database, schema: Schema) {
  const version = getVersion(schema);
  // What refers to a replaced table must neither follow its old rows nor end with them.
  db.exec('PRAGMA foreign_keys = OFF; PRAGMA legacy_alter_table = ON; BEGIN IMMEDIATE');
  try {
    const unused = readVersion(db) === version ? [] : replaceTables(db, schema);
    db.exec(`PRAGMA user_version = ${version}; COMMIT`);
    return unused;
  } catch (error) {
    if (db.inTransaction) db.exec('ROLLBACK');
    throw error;
  } finally {
    db.exec('PRAGMA legacy_alter_table = OFF; PRAGMA foreign_keys = ON');
  }
}

function replaceTables(db: Libsql.Database, {tables, derived}: Schema) {
  const model = new Libsql(':memory:');
  model.exec(tables);
  const wanted = new Map(listDefinitions(model).map(({name, sql}) => [name, sql]));
  model.close();

  const present = listDefinitions(db);
  const presentTables = present.filter(({type}) => type === 'table');
  const changed = presentTables.filter(({name, sql}) => wanted.has(name) && wanted.get(name) !== sql);
  for (const {type, name} of present) if (type !== 'table') db.exec(`DROP ${type} ${name}`);
  for (const {name} of changed) db.exec(`ALTER TABLE ${name} RENAME TO old_${name}`);
  db.exec(tables);

  const unusedColumns = changed.flatMap(({name}) => takeOverRows(db, name));
  db.exec(derived);

  const unusedTables = presentTables.filter(({name}) => !wanted.has(name)).map(({name}) => name);
  return [...unusedTables, ...unusedColumns];
}

/** Gives the names of the columns that only the old table had. */
function takeOverRows(db: Libsql.Database, table: string) {
  const old = listColumns(db, `old_${table}`);
  const known = new Map(listColumns(db, table).map((column) => [column.name, column]));
  const unused = old.filter(({name}) => !known.has(name));
  for (const {name, type} of unused) db.exec(`ALTER TABLE ${table} ADD COLUMN ${name} ${type}`);

  // A version that doesn't know a column leaves it empty.
  const values = old.map(({name}) => {
    const {notnull, dflt_value} = known.get(name) ?? {};
    return notnull && dflt_value !== null ? `coalesce(${name}, ${dflt_value})` : name;
  });
  const names = old.map(({name}) => name).join(', ');
  db.exec(`INSERT INTO ${table} (${names}) SELECT ${values.join(', ')} FROM old_${table}; DROP TABLE old_${table}`);
  return unused.map(({name}) => `${table}.${name}`);
}
