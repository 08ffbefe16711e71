/** The rows of all pages, each once: a record made in the meantime pushes others from one page to the next. */
export function joinPages<Row>(pages: {result?: Row[]}[] = [], getId: (row: Row) => string) {
  const rows = pages.flatMap(({result = []}) => result);
  return [...new Map(rows.map((row) => [getId(row), row])).values()];
}
