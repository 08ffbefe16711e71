/*
 * Writes a report as an xlsx file and gives back its bytes. The summary comes first, then the
 * sheets of the tables one after another, each row being converted, added and committed at once. A
 * committed row has left for the stream and can not be changed, so widths, formats and fonts have
 * to be set before. Committing the workbook comes last, as it ends the stream on which the
 * returned content waits.
 */
import {PassThrough} from 'node:stream';
import {buffer} from 'node:stream/consumers';
import {getTimezoneOffset} from 'date-fns-tz';
import {stream} from 'exceljs';
import {colors} from 'native-ui-kit/theme/colors';
import {getCurrencySymbol} from '@/modules/core/format/getCurrencySymbol';
import type {Formats} from './formats';
import type {Cell, Column, Report, Table} from './Report';
import {takeTurns} from './takeTurns';

const LONGEST_TEXT = 32_767;
const WIDEST_COLUMN = 50;
const A4 = 9;

const bold = {name: 'Calibri', size: 11, bold: true};

/**
 * A colour here starts with its opacity, so '#1A2732' becomes 'FF1A2732'. Only colours of six
 * digits fit.
 */
const fill = (color: string) => ({
  type: 'pattern' as const,
  pattern: 'solid' as const,
  fgColor: {argb: color.replace('#', 'FF')},
});

/** A summary first, then a sheet for every table. */
export async function writeSpreadsheet(report: Report) {
  const output = new PassThrough();
  // Reading starts before anything is written, so the stream is emptied while the sheets are
  // produced.
  const content = buffer(output);
  const workbook = new stream.xlsx.WorkbookWriter({stream: output, useStyles: true, useSharedStrings: true});
  workbook.creator = toXmlText(report.formats.store.name);
  workbook.created = new Date();
  // Sheets with a fixed heading refer to this window.
  workbook.views = [{x: 0, y: 0, width: 20_000, height: 12_000, firstSheet: 0, activeTab: 0, visibility: 'visible'}];
  addSummary(workbook, report);
  for (const table of report.tables) await addTable(workbook, report.formats, table);
  await workbook.commit();
  return content;
}

type Workbook = stream.xlsx.WorkbookWriter;

function addSummary(workbook: Workbook, {title, period, figures, formats}: Report) {
  const sheet = workbook.addWorksheet(formats.texts.summary);
  sheet.columns = [{width: 34}, {width: 20}];
  const addLine = (text = '') => sheet.addRow([toXmlText(text)]);
  addLine(formats.store.name).font = {...bold, size: 16};
  for (const line of [formats.taxNumber, ...formats.storeLines]) if (line) addLine(line);
  sheet.addRow([]);
  addLine(title);
  addLine(period);
  sheet.addRow([]);
  for (const {label, value, kind} of figures) {
    const cell = sheet.addRow([label, value]).getCell(2);
    cell.numFmt = getNumberFormat(formats, kind, [value]);
    cell.font = bold;
  }
  sheet.commit();
}

async function addTable(workbook: Workbook, formats: Formats, {title, columns, rows, sums}: Table) {
  const takeTurn = takeTurns();
  // The heading stays in view and is repeated on printed pages. A fitToHeight of 0 leaves the
  // number of pages open, so only the width is fitted.
  const sheet = workbook.addWorksheet(title, {
    views: [{state: 'frozen', ySplit: 1}],
    pageSetup: {paperSize: A4, orientation: 'landscape', fitToPage: true, fitToHeight: 0, printTitlesRow: '1:1'},
  });
  // Widths and formats come from all the rows, before the first one is written.
  sheet.columns = columns.map((column, index) => {
    const values = rows.map((row) => row[index]);
    return {width: findWidth(column, values), style: {numFmt: getNumberFormat(formats, column.kind, values)}};
  });

  const heading = sheet.addRow(columns.map((column) => column.title));
  heading.font = bold;
  heading.eachCell((cell) => {
    cell.fill = fill(colors.primary.primary_500);
  });
  heading.commit();

  const convert = (row: Cell[]) => columns.map(({kind}, index) => toCellValue(formats, kind, row[index]));
  for (const row of rows) {
    sheet.addRow(convert(row)).commit();
    await takeTurn();
  }
  sheet.autoFilter = {from: {row: 1, column: 1}, to: {row: rows.length + 1, column: columns.length}};
  if (sums) {
    const row = sheet.addRow(convert(sums));
    row.font = bold;
    row.commit();
  }
  sheet.commit();
}

/** These, and half a letter at the end, make the whole file unreadable. The package itself drops control signs only. */
const toXmlText = (text: string) => text.slice(0, LONGEST_TEXT).replace(/[\uFFFE\uFFFF\p{Surrogate}]/gu, '');

function toCellValue({timeZone}: Formats, kind: Column['kind'], value: Cell) {
  if (typeof value === 'string') return toXmlText(value);
  // A spreadsheet knows no time zones; it shows the hours that UTC has.
  if (kind === 'date' && typeof value === 'number')
    return new Date(value + getTimezoneOffset(timeZone, new Date(value)));
  return value;
}

function getNumberFormat({country}: Formats, kind: Column['kind'], values: Cell[]) {
  // Marked as text, so that "=1+1" stays what it is even when somebody edits it.
  if (kind === 'text') return '@';
  if (kind === 'date') return 'dd/mm/yyyy hh:mm';
  if (kind === 'quantity') return 'General';
  // One fraction is enough to show the whole column with two decimals, so 10 and 7.25 read as
  // 10.00 and 7.25.
  const hasDecimals = values.some((value) => typeof value === 'number' && !Number.isInteger(value));
  return `"${getCurrencySymbol(country)}"#,##0${hasDecimals ? '.00' : ''}`;
}

/**
 * A text of 12 letters under a title of 8 gets max(12 + 2, 8 + 4, 10) = 14. Numbers get 6 more
 * instead of 2, which leaves room for the currency and separators that their plain digits lack.
 */
function findWidth({title, kind}: Column, values: Cell[]) {
  if (kind === 'date') return 17;
  const longest = values.reduce<number>((length, value) => Math.max(length, String(value ?? '').length), 0);
  return Math.min(Math.max(longest + (kind === 'text' ? 2 : 6), title.length + 4, 10), WIDEST_COLUMN);
}
