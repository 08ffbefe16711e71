/*
 * Turns a table into blocks, each with a height and a way to draw itself at a given top. All cells
 * become text first, since the widths of the columns depend on the longest of them. Then the title
 * with its heading, the rows and the sums are laid out with those same widths. Both passes await
 * takeTurn after each row, so a long table can yield to other work.
 */
import {colors} from 'native-ui-kit/theme/colors';
import {CONTENT_WIDTH, MARGIN, type Block} from './Block';
import {drawText, measureText, wrapText, type TextStyle} from './drawText';
import type {Formats} from './formats';
import {describeCell, type Cell, type Column, type Table} from './Report';

const {gray_100, gray_300, gray_900} = colors.neutrals;

const CELL: TextStyle = {size: 8, color: gray_900};
const LINE = 11;
const PADDING = 4;

type PlacedColumn = Column & {x: number; width: number};

/** The title with the heading of a table, then each of its rows. */
export async function layOutTable(table: Table, formats: Formats, takeTurn: () => Promise<void>) {
  const describe = (row: Cell[]) => table.columns.map(({kind}, index) => describeCell(formats, kind, row[index]));
  const rows: string[][] = [];
  for (const row of table.rows) {
    rows.push(describe(row));
    await takeTurn();
  }
  const sums = table.sums && describe(table.sums);
  // The sums count for the widths too, as they are often longer than the amounts above them.
  const columns = placeColumns(table.columns, sums ? [...rows, sums] : rows);

  const titles = table.columns.map(({title}) => title);
  const heading = layOutRow(columns, titles, {bold: true, background: gray_100});
  const start: Block = {
    height: 30 + heading.height,
    keepsNext: true,
    draw(context, top) {
      drawText(context, table.title, MARGIN, top + 20, {size: 11, bold: true, color: gray_900});
      heading.draw(context, top + 30);
    },
  };
  const blocks = [start];
  for (const row of rows) {
    blocks.push({...layOutRow(columns, row), heading});
    await takeTurn();
  }
  if (rows.length === 0) {
    blocks.push({
      height: 24,
      draw: (context, top) => drawText(context, formats.texts.noRows, MARGIN + PADDING, top + 16, CELL),
    });
  }
  if (sums) blocks.push({...layOutRow(columns, sums, {bold: true}), heading});
  return blocks;
}

/** Numbers and dates are never cut, so their columns are as wide as they need; the texts share the rest. */
function placeColumns(columns: Column[], rows: string[][]): PlacedColumn[] {
  // Measured in bold because the heading and the sums are written so.
  const style = {...CELL, bold: true};
  const findWidth = ({title, share}: Column, index: number) => {
    if (share) return 0;
    // Only the text with the most letters is measured, which spares a measurement for each row.
    const longest = rows.reduce((found, {[index]: text = ''}) => (text.length > found.length ? text : found), '');
    // Letters differ in width, so another text of the same length may need a little more.
    return Math.max(measureText(longest, style) + 4, measureText(title, style)) + 2 * PADDING;
  };
  const sized = columns.map((column, index) => ({...column, width: findWidth(column, index)}));
  // With 300 left and shares of 2 and 1, the texts get 200 and 100. Columns without a share have
  // taken their width before.
  const free = CONTENT_WIDTH - sized.reduce((sum, {width}) => sum + width, 0);
  const shares = sized.reduce((sum, {share = 0}) => sum + share, 0);
  let end = MARGIN;
  return sized.map((column) => {
    const width = column.share ? (free * column.share) / shares : column.width;
    end += width;
    return {...column, width, x: end - width};
  });
}

interface RowLook {
  bold?: boolean;
  background?: string;
}

function layOutRow(columns: PlacedColumn[], texts: string[], {bold, background}: RowLook = {}): Block {
  const style = {...CELL, bold};
  const cells = columns.map(({kind, share, x, width}, index) => {
    const text = texts[index] ?? '';
    // Only columns with a share wrap, to at most three lines by wrapText's default; the others
    // were made wide enough.
    const lines = share ? wrapText(text, width - 2 * PADDING, style) : [text];
    const isNumber = kind === 'money' || kind === 'quantity';
    return isNumber
      ? {lines, x: x + width - PADDING, align: 'right' as const}
      : {lines, x: x + PADDING, align: 'left' as const};
  });
  // An empty text wraps to no lines at all, so a row counts at least one. One line gives a height
  // of 19, three give 41.
  const height = Math.max(1, ...cells.map(({lines}) => lines.length)) * LINE + 2 * PADDING;
  return {
    height,
    draw(context, top) {
      context.fillStyle = background ?? gray_300;
      // A background fills the whole row; without one, a thin rule at its foot parts it from the
      // next.
      if (background) context.fillRect(MARGIN, top, CONTENT_WIDTH, height);
      else context.fillRect(MARGIN, top + height - 0.5, CONTENT_WIDTH, 0.5);
      for (const {lines, x, align} of cells) {
        lines.forEach((line, index) => drawText(context, line, x, top + PADDING + 8 + index * LINE, {...style, align}));
      }
    },
  };
}
