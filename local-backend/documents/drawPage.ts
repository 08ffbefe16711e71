import type {PDFDocument, SKRSContext2D} from '@napi-rs/canvas';

interface Size {
  width: number;
  height: number;
}

/** Adds a page to a PDF file. */
export function drawPage(document: PDFDocument, {width, height}: Size, draw: (context: SKRSContext2D) => void) {
  // The package declares the browser's kind of context here, but it gives its own.
  draw(document.beginPage(width, height) as unknown as SKRSContext2D);
  document.endPage();
}
