/*
 * Draws a banner as a WebP picture: a coloured ground, the title and description on the left, and
 * a pictogram in a white circle on the right. All positions are in the app's units, and one scale
 * at the start turns them into pixels. The later shifts add up, so the text has to be drawn before
 * them.
 */
import {createCanvas, Path2D} from '@napi-rs/canvas';
import {drawText, wrapText, type TextStyle} from '../documents/drawText';

// The app shows a banner 656 wide and 218 high; phones have two or three dots for each of these.
const SCALE = 2;
const WIDTH = 656;
const HEIGHT = 218;
const MARGIN = 36;
const DARK = '#1A2732';

/** Pictograms on a grid of 24. */
const looks = {
  sales: {
    color: '#D7F4E8',
    path: 'M16 7h6v6M22 7l-8.5 8.5-5-5L2 17',
  },
  debts: {
    color: '#FED74D',
    path: 'M3 6h18v12H3zM12 9.5a2.5 2.5 0 1 0 0 5 2.5 2.5 0 0 0 0-5M6 9.5v5M18 9.5v5',
  },
  stock: {
    color: '#CDE5FE',
    path: 'M3 7.5l9-4.5 9 4.5v9L12 21l-9-4.5zM3 7.5l9 4.5 9-4.5M12 12v9M7.5 5.2l9 4.6',
  },
  products: {
    color: '#FEE7CD',
    path: 'M16 16h6M19 13v6M21 10V8a2 2 0 0 0-1-1.73l-7-4a2 2 0 0 0-2 0l-7 4A2 2 0 0 0 3 8v8a2 2 0 0 0 1 1.73l7 4a2 2 0 0 0 2 0l2-1.14M3.3 7l8.7 5 8.7-5M12 22V12',
  },
  team: {
    color: '#EAD7F4',
    path: 'M9 4a3.5 3.5 0 1 0 0 7 3.5 3.5 0 0 0 0-7M2.5 20v-1a5 5 0 0 1 5-5h3a5 5 0 0 1 5 5v1M19 8v6M16 11h6',
  },
};

/**
 * Follows from the looks, so a new entry there extends both this type and the list below.
 */
export type BannerKind = keyof typeof looks;

export const bannerKinds = Object.keys(looks) as BannerKind[];

/** At most two lines beside the pictogram. */
const layOut = (text: string, style: TextStyle, height: number) =>
  wrapText(text, 430, style, 2).map((line) => ({text: line, style, height}));

export function drawBanner(kind: BannerKind, title: string, description: string) {
  const {color, path} = looks[kind];
  const canvas = createCanvas(WIDTH * SCALE, HEIGHT * SCALE);
  const context = canvas.getContext('2d');
  context.scale(SCALE, SCALE);
  context.fillStyle = color;
  context.fillRect(0, 0, WIDTH, HEIGHT);

  const lines = [
    ...layOut(title, {size: 36, bold: true, color: DARK}, 42),
    ...layOut(description, {size: 24, color: DARK}, 32),
  ];
  const height = lines.reduce((sum, line) => sum + line.height, 0);
  // Centres the lines as one group. A title of one line and a description of two are 42 + 64 = 106
  // high and start at 56; the first baseline is at 56 + 42 - 10.5 = 87.5.
  let bottom = (HEIGHT - height) / 2;
  for (const line of lines) {
    bottom += line.height;
    drawText(context, line.text, MARGIN, bottom - line.height / 4, line.style);
  }

  // The circle starts at 656 - 36 - 124 = 496, while text ends at 466 at the latest.
  context.translate(WIDTH - MARGIN - 124, (HEIGHT - 124) / 2);
  context.fillStyle = '#FFFFFF';
  context.beginPath();
  context.arc(62, 62, 62, 0, 2 * Math.PI);
  context.fill();
  context.translate(28, 28);
  // Enlarges the grid of 24 to 68, which with 28 on either side fills the circle's 124. The line
  // grows as well, from 1.6 to about 4.5.
  context.scale(68 / 24, 68 / 24);
  Object.assign(context, {strokeStyle: DARK, lineWidth: 1.6, lineCap: 'round', lineJoin: 'round'});
  context.stroke(new Path2D(path));
  return canvas.encode('webp', 60);
}
