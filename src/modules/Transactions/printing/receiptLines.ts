import {EPrinterSize} from './printerConfigStore';

const GAP = '  ';
/** Narrower than this, a column of names is hard to read. */
const SHORTEST_DESCRIPTION = 8;

const getWidth = (paperSize: EPrinterSize) => (paperSize === EPrinterSize.EIGHTY ? 45 : 32);
const getColumns = (paperSize: EPrinterSize) => (paperSize === EPrinterSize.EIGHTY ? [5, 18, 18] : [4, 12, 12]);

/** Leaves out what printers take for a command, and emoji and scripts that they don't know. */
const toPrintable = (text: string) =>
  text
    .normalize('NFC')
    .replaceAll('…', '...')
    .replace(/[^ -~\u00a1-\u1fff\u2010-\u2027\u2030-\u205e\u2070-\u218f]+/g, ' ')
    .replace(/ {2,}/g, ' ')
    .trim();

/** Breaks a printable text between its words, and inside of those that are longer than a line. */
const wrap = (text: string, width: number) =>
  text.match(new RegExp(`\\S.{0,${width - 1}}(?= |$)|\\S.{${width - 1}}`, 'g')) ?? [''];

/** A text that goes on in the next line where it is too long. */
export const wrapText = (text: string, paperSize: EPrinterSize) =>
  wrap(toPrintable(text), getWidth(paperSize)).join('\n');

export const generateSeparatorLine = (paperSize: EPrinterSize) => `${'-'.repeat(getWidth(paperSize))}\n`;

/** One text at each edge of the paper; the right one goes into the next line where both don't fit. */
export function generateSpaceBetween(left: string, right: string, paperSize: EPrinterSize) {
  const width = getWidth(paperSize);
  const [start, end] = [toPrintable(left), toPrintable(right)];
  const room = width - start.length;
  if (end.length < room) return `${start}${end.padStart(room)}\n`;
  return [start.padEnd(width), ...wrap(end, width).map((line) => line.padStart(width)), ''].join('\n');
}

/** Numbers stand at the right of their column, texts at the left. */
const formatCell = (text: string, width: number, isNumber: boolean) =>
  isNumber ? text.padStart(width) : text.padEnd(width);

function center(text: string, width: number) {
  const shown = text.slice(0, width);
  return shown.padStart(shown.length + Math.floor((width - shown.length) / 2)).padEnd(width);
}

export type TableRow = readonly [quantity: string, description: string, value: string];

/**
 * Quantities, names and amounts in columns. An amount that needs more than its column takes the rest from the names;
 * one that would leave them too little stands in a line of its own.
 */
export function generateTable(headers: string[], rows: readonly TableRow[], paperSize: EPrinterSize) {
  const width = getWidth(paperSize);
  const columns = getColumns(paperSize);
  const [quantityColumn = 0, , valueColumn = 0] = columns;

  const layOutRow = (row: TableRow) => {
    const [quantity = '', description = '', value = ''] = row.map(toPrintable);
    const quantityWidth = Math.max(quantityColumn, quantity.length);
    const valueWidth = Math.max(valueColumn, value.length);
    const besideQuantity = width - quantityWidth - GAP.length;
    const betweenBoth = besideQuantity - valueWidth - GAP.length;
    const isBeside = betweenBoth >= SHORTEST_DESCRIPTION;
    const room = isBeside ? betweenBoth : besideQuantity;

    const lines = wrap(description, room).map((part, index) => {
      const cells = [formatCell(index ? '' : quantity, quantityWidth, true), formatCell(part, room, false)];
      if (isBeside) cells.push(formatCell(index ? '' : value, valueWidth, true));
      return cells.join(GAP);
    });
    return isBeside ? lines : [...lines, formatCell(value, width, true)];
  };

  return [
    '',
    columns.map((column, index) => center(toPrintable(headers[index] ?? ''), column)).join(GAP),
    columns.map((column) => '-'.repeat(column)).join(GAP),
    ...rows.flatMap(layOutRow),
    '',
  ].join('\n');
}
