import type {Database} from '../data/database';

/** Gives a row the number after the table's last one. */
export function insertNumbered(
  db: Database,
  table: 'quickPayouts' | 'walletEntries',
  firstNumber: number,
  row: Record<string, unknown>,
) {
  const {last} = db.get<{last: number | null}>(`SELECT max(id) AS last FROM ${table}`)!;
  const id = last === null ? firstNumber : last + 1;
  db.insert(table, {id, ...row});
  return id;
}
