/*
 * Draws a receipt as a one-page PDF or as a JPEG, both through the same drawReceipt. The height
 * depends on how the texts wrap, so the receipt is first drawn on a tiny canvas just to learn it,
 * and then again on a surface of that size. All positions are in a layout 420 wide; scaling the
 * context fits it to the output. Within drawReceipt a running y moves down with each piece, so the
 * order of the calls is the order on paper.
 */
import {createCanvas, PDFDocument, type Image, type SKRSContext2D} from '@napi-rs/canvas';
import {colors} from 'native-ui-kit/theme/colors';
import type {Receipt} from './describeReceipt';
import {drawPage} from './drawPage';
import {drawText, measureText, wrapText, type TextStyle} from './drawText';

const {white, gray_100, gray_400, gray_700, gray_900} = colors.neutrals;
const {success, warning, danger} = colors.semantic;

const moods = {
  good: {background: success.success_100, color: success.success_700},
  open: {background: warning.warning_100, color: warning.warning_700},
  bad: {background: danger.danger_100, color: danger.danger_700},
};

const WIDTH = 420;
const MARGIN = 32;
const RIGHT = WIDTH - MARGIN;
const CENTER = WIDTH / 2;

/** Pixels for each point of the picture: sharp on a phone, and small enough to send. */
const PICTURE_SCALE = 3;
const HIGHEST_PICTURE = 16_000;
const HIGHEST_PAGE = 14_400;

/**
 * A receipt higher than the limit is shrunk in both directions, keeping its shape: a height of
 * 20,000 gives a scale of 0.72 and a page of 302.4 by 14,400.
 */
export function drawReceiptPdf(receipt: Receipt, logo?: Image) {
  const height = measureReceipt(receipt, logo);
  const scale = Math.min(1, HIGHEST_PAGE / height);
  const document = new PDFDocument({
    title: `${receipt.title} · ${receipt.storeName}`,
    author: receipt.storeName,
    creator: 'Tallimo',
  });
  drawPage(document, {width: WIDTH * scale, height: height * scale}, (context) => {
    context.scale(scale, scale);
    drawReceipt(context, receipt, logo);
  });
  return document.close();
}

export function drawReceiptPicture(receipt: Receipt, logo?: Image) {
  const height = measureReceipt(receipt, logo);
  // Up to a height of about 5,333 the full scale of 3 holds. At 8,000 it falls to 2, which makes a
  // canvas of 840 by 16,000.
  const scale = Math.min(PICTURE_SCALE, HIGHEST_PICTURE / height);
  const canvas = createCanvas(WIDTH * scale, height * scale);
  const context = canvas.getContext('2d');
  context.scale(scale, scale);
  // JPEG has no transparency, so the ground must be painted before the receipt. The context is
  // already scaled, hence the sides in layout units.
  context.fillStyle = white;
  context.fillRect(0, 0, WIDTH, height);
  drawReceipt(context, receipt, logo);
  return canvas.encode('jpeg', 90);
}

/**
 * What is drawn outside the single point is lost, but y still advances as in the real drawing.
 * Since both runs share their code, a change to the layout changes the measured height with it.
 */
const measureReceipt = (receipt: Receipt, logo?: Image) =>
  Math.ceil(drawReceipt(createCanvas(1, 1).getContext('2d'), receipt, logo));

/** Gives the height that the receipt takes. */
function drawReceipt(context: SKRSContext2D, receipt: Receipt, logo?: Image) {
  let y = 0;

  // y moves before each line is drawn, because drawText takes the line that the letters stand on,
  // not their top.
  const writeCentered = (text: string, style: TextStyle, lineHeight: number, maxLines = 3) => {
    for (const line of wrapText(text, WIDTH - 2 * MARGIN, style, maxLines)) {
      y += lineHeight;
      drawText(context, line, CENTER, y, {...style, align: 'center'});
    }
  };

  const writeRow = ([label, value]: readonly [string, string], left: TextStyle, right: TextStyle, lineHeight = 18) => {
    // The label gets what the value leaves of 340, but at least 170. A value 100 wide leaves 240;
    // one 300 wide would leave 40, so the label keeps 170 and the value wraps in the rest.
    const room = Math.max(170, RIGHT - MARGIN - 16 - measureText(value, right));
    const labelLines = wrapText(label, room, left);
    const labelWidth = Math.max(0, ...labelLines.map((line) => measureText(line, left)));
    const valueLines = wrapText(value, RIGHT - MARGIN - labelWidth - 16, right);
    labelLines.forEach((line, index) => drawText(context, line, MARGIN, y + (index + 1) * lineHeight, left));
    valueLines.forEach((line, index) =>
      drawText(context, line, RIGHT, y + (index + 1) * lineHeight, {...right, align: 'right'}),
    );
    // The side with more lines decides, so the next row starts below both.
    y += Math.max(labelLines.length, valueLines.length) * lineHeight;
  };

  const drawRule = () => {
    y += 14;
    context.fillStyle = gray_400;
    context.fillRect(MARGIN, y, WIDTH - 2 * MARGIN, 1);
    y += 8;
  };

  const quiet = {size: 12, color: gray_700};
  const strong = {size: 12, bold: true, color: gray_900};

  context.fillStyle = colors.primary.primary_500;
  context.fillRect(0, 0, WIDTH, 8);
  y = 28;
  drawEmblem(context, receipt.storeName, y, logo);
  y += EMBLEM;
  writeCentered(receipt.storeName, {size: 22, bold: true, color: gray_900}, 28, 2);
  y += 2;
  for (const line of receipt.storeLines) writeCentered(line, quiet, 17, 2);

  y += 20;
  drawTotal(context, receipt, y);
  y += TOTAL_HEIGHT + 10;

  for (const row of receipt.details) writeRow(row, quiet, strong, 19);

  if (receipt.products.length > 0) drawRule();
  for (const {name, quantity, total} of receipt.products) {
    writeRow([name, total], strong, strong, 19);
    // The quantity moves y itself, so this line must stay between the row of the name and the gap
    // after it.
    drawText(context, quantity, MARGIN, (y += 16), {size: 11, color: gray_700});
    y += 4;
  }

  drawRule();
  for (const row of receipt.sums) writeRow(row, quiet, {size: 12, color: gray_900}, 19);
  writeRow(receipt.result, {...strong, size: 16}, {...strong, size: 16}, 26);

  if (receipt.closing) {
    y += 18;
    writeCentered(receipt.closing, {size: 14, bold: true, color: gray_900}, 18);
  }
  // This is the height that the measuring run uses, so whatever is drawn further down would be cut
  // off.
  return y + MARGIN;
}

const EMBLEM = 60;

/** The store's picture, or the first letter of its name. */
function drawEmblem(context: SKRSContext2D, storeName: string, top: number, logo?: Image) {
  const middle = top + EMBLEM / 2;
  // The clip below would otherwise hold for the rest of the receipt and hide all that lies outside
  // the circle.
  context.save();
  context.beginPath();
  context.arc(CENTER, middle, EMBLEM / 2, 0, 2 * Math.PI);
  context.fillStyle = colors.primary.primary_100;
  context.fill();
  if (logo) {
    // Takes the largest square from the middle, so the picture isn't distorted: of 300 by 200 it
    // uses 200 by 200, starting 50 from the left.
    const side = Math.min(logo.width, logo.height);
    // The circle just filled is still the current path, and it becomes the edge of the picture.
    context.clip();
    context.drawImage(
      logo,
      (logo.width - side) / 2,
      (logo.height - side) / 2,
      side,
      side,
      CENTER - EMBLEM / 2,
      top,
      EMBLEM,
      EMBLEM,
    );
  } else {
    // Destructuring takes a whole code point, not half of a pair, and a blank name gives an empty
    // text.
    const [initial = ''] = storeName.trim().toUpperCase();
    drawText(context, initial, CENTER, middle + 10, {size: 28, bold: true, color: gray_900, align: 'center'});
  }
  context.restore();
}

const TOTAL_HEIGHT = 138;

function drawTotal(context: SKRSContext2D, {title, total, date, state}: Receipt, top: number) {
  const drawBox = (x: number, y: number, width: number, height: number, radius: number, color: string) => {
    context.fillStyle = color;
    context.beginPath();
    context.roundRect(x, y, width, height, radius);
    context.fill();
  };
  const room = RIGHT - MARGIN - 32;
  // Shrinks a long total to one line instead of wrapping it. There is room for 324, so a text 648
  // wide at size 34 is written at 17.
  const size = Math.min(34, (34 * room) / measureText(total, {size: 34, bold: true}));
  const label = {size: 11, bold: true};
  const labelWidth = measureText(state.label, label) + 24;
  const {background, color} = moods[state.mood];

  // The boxes must come before their texts, which they would cover otherwise.
  drawBox(MARGIN, top, RIGHT - MARGIN, TOTAL_HEIGHT, 12, gray_100);
  drawText(context, title, CENTER, top + 27, {size: 12, color: gray_700, align: 'center'});
  drawText(context, total, CENTER, top + 63, {size, bold: true, color: gray_900, align: 'center'});
  drawText(context, date, CENTER, top + 85, {size: 12, color: gray_700, align: 'center'});
  drawBox(CENTER - labelWidth / 2, top + 99, labelWidth, 24, 12, background);
  drawText(context, state.label, CENTER, top + 115, {...label, color, align: 'center'});
}
