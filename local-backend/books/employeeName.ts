/**
 * What the store calls whoever recorded a row of `table`, also once they have left. Many employees give no name
 * themselves.
 */
export const employeeName = (table: string) =>
  `(SELECT name FROM employees WHERE storeId = ${table}.storeId AND userId = ${table}.userId
    ORDER BY createdAt DESC LIMIT 1)`;
