import {Buffer} from 'node:buffer';
import {writeFileSync} from 'node:fs';
import {crc32, deflateSync} from 'node:zlib';
import {chromium} from '@playwright/test';
import {installChromium} from './chromium.mjs';

const PIXELS_PER_UNIT = 3;
const MAX_COLOURS = 64;

/** Draws pictures beside the file at an address, all of them or those named. */
export async function drawPictures(drawings, address, wanted) {
  const names = wanted.length > 0 ? wanted : Object.keys(drawings);
  const browser = await chromium.launch({executablePath: (await installChromium()) || undefined});
  const page = await browser.newPage();

  for (const name of names) {
    const [width, height, content] = Array.isArray(drawings[name]) ? drawings[name] : [120, 120, drawings[name]];
    const size = {width: width * PIXELS_PER_UNIT, height: height * PIXELS_PER_UNIT};
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${size.width}" height="${size.height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;
    const pixels = await page.evaluate(readPixels, {svg, ...size});
    writeFileSync(new URL(`${name}.png`, address), encodePng({pixels, ...size}));
  }
  await browser.close();
}

/** Runs in the browser; gives the colour of each pixel as RRGGBBAA. */
async function readPixels({svg, width, height}) {
  const image = new Image();
  image.src = `data:image/svg+xml,${encodeURIComponent(svg)}`;
  await image.decode();
  const canvas = new OffscreenCanvas(width, height).getContext('2d');
  canvas.drawImage(image, 0, 0);
  const {buffer} = canvas.getImageData(0, 0, width, height).data;
  return Array.from({length: width * height}, (_, index) => new DataView(buffer).getUint32(index * 4));
}

/** With a palette of the commonest colours a flat drawing takes a third of the space. */
function encodePng({pixels, width, height}) {
  const counts = new Map();
  for (const colour of pixels) counts.set(colour, (counts.get(colour) ?? 0) + 1);
  const colours = [...counts.keys()].sort((one, other) => counts.get(other) - counts.get(one));

  const palette = [];
  for (const colour of colours) {
    if (palette.length < MAX_COLOURS && palette.every((chosen) => distance(chosen, colour) > 150)) palette.push(colour);
  }
  const nearest = new Map(
    colours.map((colour) => {
      const distances = palette.map((chosen) => distance(chosen, colour));
      return [colour, distances.indexOf(Math.min(...distances))];
    }),
  );

  const rows = Buffer.alloc((width + 1) * height);
  pixels.forEach((colour, index) => {
    const row = Math.floor(index / width);
    rows[index + row + 1] = nearest.get(colour);
  });

  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, 3], 8);

  return Buffer.concat([
    Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]),
    chunk('IHDR', header),
    chunk('PLTE', Buffer.from(palette.flatMap((colour) => channels(colour).slice(0, 3)))),
    chunk('tRNS', Buffer.from(palette.map((colour) => channels(colour)[3]))),
    chunk('IDAT', deflateSync(rows, {level: 9, memLevel: 9})),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

function channels(colour) {
  return [colour >>> 24, (colour >>> 16) & 255, (colour >>> 8) & 255, colour & 255];
}

function distance(one, other) {
  const [first, second] = [channels(one), channels(other)];
  return first.reduce((sum, value, index) => sum + (value - second[index]) ** 2, 0);
}

function chunk(type, data) {
  const content = Buffer.concat([Buffer.from(type), data]);
  const [length, checksum] = [Buffer.alloc(4), Buffer.alloc(4)];
  length.writeUInt32BE(data.length);
  checksum.writeUInt32BE(crc32(content));
  return Buffer.concat([length, content, checksum]);
}
