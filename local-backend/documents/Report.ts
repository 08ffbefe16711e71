import type {Formats} from './formats';

type Kind = 'text' | 'money' | 'quantity' | 'date';

export interface Column {
  title: string;
  kind: Kind;
  /** How much of the page's free width the column takes. Without it the column is as wide as its longest text. */
  share?: number;
}

/** Dates are milliseconds since 1970. */
export type Cell = string | number | null | undefined;

export interface Table {
  title: string;
  columns: Column[];
  rows: Cell[][];
  sums?: Cell[];
}

export interface Figure {
  label: string;
  value: number;
  kind: 'money' | 'quantity';
}

/** What a report says; the writers make a PDF or a spreadsheet of it. */
export interface Report {
  title: string;
  period?: string;
  figures: Figure[];
  tables: Table[];
  formats: Formats;
}

export function describeCell({money, quantity, date}: Formats, kind: Kind, value: Cell) {
  if (value === null || value === undefined) return '';
  if (typeof value === 'string') return value;
  return {text: String, money, quantity, date}[kind](value);
}
