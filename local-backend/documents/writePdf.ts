import {PDFDocument, type SKRSContext2D} from '@napi-rs/canvas';
import {colors} from 'native-ui-kit/theme/colors';
import {drawPage} from './drawPage';
import {drawText, measureText, wrapText, type TextStyle} from './drawText';
import {describeCell, type Column, type Report, type Table} from './Report';
import {takeTurns} from './takeTurns';

const {gray_100, gray_300, gray_700, gray_900} = colors.neutrals;

/** A4 in points. */
const PAGE = {width: 595, height: 842};
const MARGIN = 36;
const CONTENT_WIDTH = PAGE.width - 2 * MARGIN;
const BOTTOM = PAGE.height - MARGIN - 16;
const GAP = 8;

/** A piece that stays whole; `heading` stands again on every page that its table goes on to. */
interface Block {
  height: number;
  heading?: Block;
  draw: (context: SKRSContext2D, top: number) => void;
}

export async function writePdf(report: Report) {
  const {store} = report.formats;
  const takeTurn = takeTurns();
  const blocks = [describeTitle(report), ...describeFigures(report)];
  for (const table of report.tables) blocks.push(...(await describeTable(report, table, takeTurn)));

  const pages = spreadOverPages(blocks);
  const document = new PDFDocument({title: `${report.title} · ${store.name}`, author: store.name, creator: 'Tallimo'});
  for (const [index, page] of pages.entries()) {
    drawPage(document, PAGE, (context) => {
      for (const {block, top} of page) block.draw(context, top);
      const footer = {size: 8, color: gray_700};
      const y = PAGE.height - MARGIN;
      drawText(context, `${store.name} · ${report.title}`, MARGIN, y, footer);
      drawText(context, `Página ${index + 1} de ${pages.length}`, PAGE.width - MARGIN, y, {...footer, align: 'right'});
    });
    await takeTurn();
  }
  return document.close();
}

function spreadOverPages(blocks: Block[]) {
  let top = MARGIN;
  let page: {block: Block; top: number}[] = [];
  const pages = [page];
  const place = (block: Block) => {
    page.push({block, top});
    top += block.height;
  };

  blocks.forEach((block, index) => {
    // The heading of a table doesn't stay behind alone.
    const next = blocks[index + 1];
    const needed = block.height + (next?.heading === block ? next.height : 0);
    if (top + needed > BOTTOM) {
      page = [];
      pages.push(page);
      top = MARGIN;
      if (block.heading) place(block.heading);
    }
    place(block);
  });
  return pages;
}

const describeTitle = ({title, period, formats: {store}}: Report): Block => ({
  height: 70,
  draw(context, top) {
    context.fillStyle = colors.primary.primary_500;
    context.fillRect(MARGIN, top, 32, 4);
    const [name] = wrapText(store.name, CONTENT_WIDTH, {size: 18, bold: true}, 1);
    drawText(context, name, MARGIN, top + 28, {size: 18, bold: true, color: gray_900});
    drawText(context, [title, period].filter(Boolean).join(' · '), MARGIN, top + 46, {size: 11, color: gray_700});
  },
});

const FIGURES_IN_A_ROW = 4;

function describeFigures({figures, formats}: Report): Block[] {
  const width = (CONTENT_WIDTH + GAP) / FIGURES_IN_A_ROW;
  const rows = Array.from({length: Math.ceil(figures.length / FIGURES_IN_A_ROW)}, (_, index) =>
    figures.slice(index * FIGURES_IN_A_ROW, (index + 1) * FIGURES_IN_A_ROW),
  );
  return rows.map((row) => ({
    height: 54,
    draw(context, top) {
      row.forEach(({label, value, kind}, index) => {
        const x = MARGIN + index * width;
        const text = describeCell(formats, kind, value);
        const room = width - GAP - 20;
        const size = Math.min(14, (14 * room) / measureText(text, {size: 14, bold: true}));
        context.fillStyle = gray_100;
        context.beginPath();
        context.roundRect(x, top, width - GAP, 46, 6);
        context.fill();
        drawText(context, wrapText(label, room, {size: 8}, 1)[0], x + 10, top + 17, {size: 8, color: gray_700});
        drawText(context, text, x + 10, top + 35, {size, bold: true, color: gray_900});
      });
    },
  }));
}

const CELL: TextStyle = {size: 8, color: gray_900};
const LINE = 11;
const PADDING = 4;

type PlacedColumn = Column & {x: number; width: number};

async function describeTable(report: Report, table: Table, takeTurn: () => Promise<void>): Promise<Block[]> {
  const describe = (row: Table['rows'][number]) =>
    table.columns.map(({kind}, index) => describeCell(report.formats, kind, row[index]));
  const rows: string[][] = [];
  for (const row of table.rows) {
    rows.push(describe(row));
    await takeTurn();
  }
  const sums = table.sums && describe(table.sums);
  const columns = placeColumns(table.columns, sums ? [...rows, sums] : rows);

  const title: Block = {
    height: 30,
    draw: (context, top) => drawText(context, table.title, MARGIN, top + 20, {size: 11, bold: true, color: gray_900}),
  };
  const heading = describeRow(
    columns,
    table.columns.map((column) => column.title),
    {bold: true, background: gray_100},
  );
  // The title stays with the heading.
  const top: Block = {
    height: title.height + heading.height,
    draw(context, y) {
      title.draw(context, y);
      heading.draw(context, y + title.height);
    },
  };
  const blocks = [top];
  for (const row of rows) {
    blocks.push({...describeRow(columns, row), heading});
    await takeTurn();
  }
  if (rows.length === 0) {
    const draw: Block['draw'] = (context, y) =>
      drawText(context, report.formats.texts.noRows, MARGIN + PADDING, y + 16, CELL);
    blocks.push({height: 24, draw, heading});
  }
  if (sums) blocks.push({...describeRow(columns, sums, {bold: true}), heading});
  return blocks;
}

/** Numbers and dates are never cut, so their columns are as wide as they need; the texts share the rest. */
function placeColumns(columns: Column[], rows: string[][]): PlacedColumn[] {
  const findWidth = ({title, share}: Column, index: number) => {
    if (share) return 0;
    const longest = rows.reduce((found, row) => (row[index].length > found.length ? row[index] : found), '');
    // Letters differ in width, so another text of the same length may need a little more.
    return (
      Math.max(measureText(longest, {...CELL, bold: true}) + 4, measureText(title, {...CELL, bold: true})) + 2 * PADDING
    );
  };
  const widths = columns.map(findWidth);
  const free = CONTENT_WIDTH - widths.reduce((sum, width) => sum + width, 0);
  const shares = columns.reduce((sum, {share = 0}) => sum + share, 0);
  let x = MARGIN;
  return columns.map((column, index) => {
    const width = column.share ? (free * column.share) / shares : widths[index];
    x += width;
    return {...column, width, x: x - width};
  });
}

interface RowLook {
  bold?: boolean;
  background?: string;
}

function describeRow(columns: PlacedColumn[], texts: string[], {bold, background}: RowLook = {}): Block {
  const style = {...CELL, bold};
  const cells = columns.map(({share, width}, index) =>
    share ? wrapText(texts[index], width - 2 * PADDING, style) : [texts[index]],
  );
  const height = Math.max(1, ...cells.map((lines) => lines.length)) * LINE + 2 * PADDING;
  return {
    height,
    draw(context, top) {
      context.fillStyle = background ?? gray_300;
      if (background) context.fillRect(MARGIN, top, CONTENT_WIDTH, height);
      else context.fillRect(MARGIN, top + height - 0.5, CONTENT_WIDTH, 0.5);
      columns.forEach(({kind, x, width}, index) => {
        const isNumber = kind === 'money' || kind === 'quantity';
        const textX = isNumber ? x + width - PADDING : x + PADDING;
        cells[index].forEach((line, row) =>
          drawText(context, line, textX, top + PADDING + 8 + row * LINE, {
            ...style,
            align: isNumber ? 'right' : 'left',
          }),
        );
      });
    },
  };
}
