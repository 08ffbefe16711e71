/** Gives the sides of a picture by its header alone, since to draw it takes room for every point. */
type ReadSides = (content: Buffer) => number[];

/** A frame may reach beyond the screen that the file names, which then grows with it. */
const readGif: ReadSides = (content) => {
  const flags = content[10]!;
  let position = 13 + (flags & 0x80 ? 3 * 2 ** ((flags & 7) + 1) : 0);
  // What stands before the frame is cut into blocks that begin with their length; an empty one is the last.
  while (content[position] === 0x21) {
    position += 2;
    while (content[position]) position += content[position]! + 1;
    position += 1;
  }
  const read = (place: number) => content.readUInt16LE(place);
  return [read(6), read(8), read(position + 1) + read(position + 5), read(position + 3) + read(position + 7)];
};

const JPEG_FRAMES = [0xffc0, 0xffc1, 0xffc2];

/** Tables and notes, which stand before the frame and begin with their length. */
const isJpegPart = (marker: number) => marker === 0xffc4 || (marker >= 0xffdb && marker < 0xffff);

const readJpeg: ReadSides = (content) => {
  let position = 2;
  while (isJpegPart(content.readUInt16BE(position))) position += 2 + content.readUInt16BE(position + 2);
  if (!JPEG_FRAMES.includes(content.readUInt16BE(position))) return [];
  return [content.readUInt16BE(position + 5), content.readUInt16BE(position + 7)];
};

const readWebp: ReadSides = (content) => {
  const kind = content.toString('latin1', 12, 16);
  if (kind === 'VP8X') return [content.readUIntLE(24, 3) + 1, content.readUIntLE(27, 3) + 1];
  if (kind === 'VP8 ') return [content.readUInt16LE(26) & 0x3fff, content.readUInt16LE(28) & 0x3fff];
  const sides = content.readUInt32LE(21);
  return [(sides & 0x3fff) + 1, ((sides >>> 14) & 0x3fff) + 1];
};

/** It may hold several pictures, whose sizes stand near its beginning. */
const readHeic: ReadSides = (content) => {
  const header = content.subarray(0, 65_536);
  const sides: number[] = [];
  for (let place = header.indexOf('ispe'); place >= 0; place = header.indexOf('ispe', place + 4)) {
    sides.push(header.readUInt32BE(place + 8), header.readUInt32BE(place + 12));
  }
  return sides;
};

/** Pictures are told by how they begin, since anybody can name a file as they like. */
export const pictureFormats = [
  {extension: 'jpg', type: 'image/jpeg', start: /^\xff\xd8\xff/, readSides: readJpeg},
  {
    extension: 'png',
    type: 'image/png',
    start: /^\x89PNG\r\n\x1a\n[^]{4}IHDR/,
    readSides: (content: Buffer) => [content.readUInt32BE(16), content.readUInt32BE(20)],
  },
  {extension: 'gif', type: 'image/gif', start: /^GIF8/, readSides: readGif},
  {extension: 'webp', type: 'image/webp', start: /^RIFF[^]{4}WEBPVP8[ LX]/, readSides: readWebp},
  {extension: 'heic', type: 'image/heic', start: /^[^]{4}ftyp(heic|heix|mif1)/, readSides: readHeic},
];

/** Far more than the app sends, and no more than a receipt can be drawn from while others wait. */
const LONGEST_SIDE = 4_000;

/** What kind of picture it is, or nothing if it is none. */
export function recognisePicture(content: Buffer) {
  const format = pictureFormats.find(({start}) => start.test(content.toString('latin1', 0, 16)));
  try {
    const sides = format?.readSides(content) ?? [];
    return format && sides.length > 0
      ? {extension: format.extension, isTooLarge: Math.max(...sides) > LONGEST_SIDE}
      : undefined;
  } catch {
    // The file ends within its header.
    return undefined;
  }
}
