import {readdirSync, statSync} from 'node:fs';
import {join} from 'node:path';
import Libsql from 'libsql';
import {readVersion} from './updateTables';

const getTimeOfWriting = (file: string) =>
  Math.max(...[file, `${file}-wal`].map((part) => statSync(part, {throwIfNoEntry: false})?.mtimeMs ?? 0));

function isShared(file: string) {
  try {
    const db = new Libsql(file);
    try {
      return readVersion(db) !== 0;
    } finally {
      db.close();
    }
  } catch {
    return false;
  }
}

/**
 * Once every version had a file of its own. The first that shared one went on with what was written last, and whatever
 * an old version has written elsewhere since is not taken for it.
 */
export function findRecords(folder: string) {
  const files = readdirSync(folder)
    .filter((name) => /^tallimo(-[0-9a-f]{8})?\.db$/.test(name))
    .map((name) => join(folder, name))
    .sort((first, second) => getTimeOfWriting(second) - getTimeOfWriting(first));
  return files.find(isShared) ?? files[0] ?? join(folder, 'tallimo.db');
}
