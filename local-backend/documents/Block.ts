import type {SKRSContext2D} from '@napi-rs/canvas';

/** A4 in points. */
export const PAGE = {width: 595, height: 842};
export const MARGIN = 36;
export const CONTENT_WIDTH = PAGE.width - 2 * MARGIN;

/** A piece of a PDF file that no page break divides. */
export interface Block {
  height: number;
  draw: (context: SKRSContext2D, top: number) => void;
  /** Stands again on top of every page that its table goes on to. */
  heading?: Block;
  /** Doesn't stay behind alone at the end of a page. */
  keepsNext?: boolean;
}
