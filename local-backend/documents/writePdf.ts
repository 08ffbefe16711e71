/*
 * Turns a report into a PDF in three steps. Title, figures and tables are first laid out as blocks
 * that know their height, then the blocks are spread over pages, and only then is anything drawn.
 * The footer names the number of pages, so all of them must be known before the first is drawn.
 * Laying out tables and drawing pages share one takeTurn, which lets other requests in between.
 */
import {PDFDocument} from '@napi-rs/canvas';
import {colors} from 'native-ui-kit/theme/colors';
import {CONTENT_WIDTH, MARGIN, PAGE, type Block} from './Block';
import {drawPage} from './drawPage';
import {drawText, measureText, wrapText} from './drawText';
import {layOutTable} from './layOutTable';
import {describeCell, type Report} from './Report';
import {takeTurns} from './takeTurns';

const {gray_100, gray_700, gray_900} = colors.neutrals;

/**
 * The footer stands at PAGE.height - MARGIN; blocks have to end 16 above that line.
 */
const BOTTOM = PAGE.height - MARGIN - 16;

export async function writePdf(report: Report) {
  const {title, tables, formats} = report;
  const {name} = formats.store;
  const takeTurn = takeTurns();
  const blocks = [layOutTitle(report), ...layOutFigures(report)];
  for (const table of tables) {
    for (const block of await layOutTable(table, formats, takeTurn)) blocks.push(block);
  }

  const pages = spreadOverPages(blocks);
  const document = new PDFDocument({title: `${title} · ${name}`, author: name, creator: 'Tallimo'});
  for (const [index, page] of pages.entries()) {
    drawPage(document, PAGE, (context) => {
      for (const {block, top} of page) block.draw(context, top);
      const footer = {size: 8, color: gray_700};
      const y = PAGE.height - MARGIN;
      drawText(context, `${name} · ${title}`, MARGIN, y, footer);
      drawText(context, `Página ${index + 1} de ${pages.length}`, PAGE.width - MARGIN, y, {...footer, align: 'right'});
    });
    await takeTurn();
  }
  return document.close();
}

/**
 * Fills pages from the top. A block with keepsNext moves on together with its follower: if 40 are
 * left, a block of 20 before one of 30 needs 50 and starts a new page. There the heading of the
 * block, if it has one, is placed again first.
 */
function spreadOverPages(blocks: Block[]) {
  let top = MARGIN;
  let page: {block: Block; top: number}[] = [];
  const pages = [page];
  const place = (block: Block) => {
    page.push({block, top});
    top += block.height;
  };

  blocks.forEach((block, index) => {
    const needed = block.height + (block.keepsNext ? (blocks[index + 1]?.height ?? 0) : 0);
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

const layOutTitle = ({title, period, formats: {store, taxNumber, storeLines}}: Report): Block => ({
  height: 86,
  draw(context, top) {
    context.fillStyle = colors.primary.primary_500;
    context.fillRect(MARGIN, top, 32, 4);
    const [name = ''] = wrapText(store.name, CONTENT_WIDTH, {size: 18, bold: true}, 1);
    drawText(context, name, MARGIN, top + 28, {size: 18, bold: true, color: gray_900});
    const details = {size: 8, color: gray_700};
    const [address = ''] = wrapText([taxNumber, ...storeLines].filter(Boolean).join(' · '), CONTENT_WIDTH, details, 1);
    drawText(context, address, MARGIN, top + 42, details);
    drawText(context, [title, period].filter(Boolean).join(' · '), MARGIN, top + 64, {size: 11, color: gray_900});
  },
});

const FIGURES_IN_A_ROW = 4;
const GAP = 8;

/** Rows of about the same length, each as wide as the page. */
function layOutFigures({figures, formats}: Report): Block[] {
  // Five figures give 2 rows of at most 3, so 3 and 2 rather than 4 and 1. Without figures the
  // count is 0 and no block is made.
  const count = Math.ceil(figures.length / FIGURES_IN_A_ROW);
  const length = Math.ceil(figures.length / count);
  const rows = Array.from({length: count}, (_, index) => figures.slice(index * length, (index + 1) * length));
  return rows.map((row) => ({
    height: 54,
    draw(context, top) {
      // The width includes the gap after each card. Adding one GAP to the page's width lets the
      // last gap fall outside, so the last card ends exactly at the margin.
      const width = (CONTENT_WIDTH + GAP) / row.length;
      const room = width - GAP - 20;
      row.forEach(({label, value, kind}, index) => {
        const x = MARGIN + index * width;
        const [shownLabel = ''] = wrapText(label, room, {size: 8}, 1);
        const text = describeCell(formats, kind, value);
        // Shrinks a long amount instead of cutting it: a text twice as wide as the room at size 14
        // is drawn at 7.
        const size = Math.min(14, (14 * room) / measureText(text, {size: 14, bold: true}));
        context.fillStyle = gray_100;
        context.beginPath();
        context.roundRect(x, top, width - GAP, 46, 6);
        context.fill();
        drawText(context, shownLabel, x + 10, top + 17, {size: 8, color: gray_700});
        drawText(context, text, x + 10, top + 35, {size, bold: true, color: gray_900});
      });
    },
  }));
}
