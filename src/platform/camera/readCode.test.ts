import {readCode} from './readCode';

const EAN = '4006381333931';
const UPC = '036000291452';

// How wide the four stripes of each digit are. Left digits marked "G" have them the other way round.
const STRIPES = ['3211', '2221', '2122', '1411', '1132', '1231', '1114', '1312', '1213', '3112'];
// The first digit has no stripes; the left half tells it by its marks.
const MARKS = 'LLLLLL LLGLGG LLGGLG LLGGGL LGLLGG LGGLLG LGGGLL LGLGLG LGLGGL LGGLGL'.split(' ');

/** The bars of a code from left to right, true for black. */
function listBars(code: string) {
  const [first, ...digits] = code.padStart(13, '0').split('').map(Number);
  const stripes = digits.map((digit) => STRIPES[digit]!.split(''));
  const left = stripes.slice(0, 6).map((widths, at) => (MARKS[first!]![at] === 'G' ? widths.reverse() : widths));
  const widths = ['111', ...left.flat(), '11111', ...stripes.slice(6).flat(), '111'].join('');
  return [...widths].flatMap((width, at) => Array<boolean>(Number(width)).fill(at % 2 === 0));
}

interface Look {
  /** Of the thinnest bar, in pixels. */
  barWidth?: number;
  /** How far each row lies to the right of the one above. */
  slope?: number;
  black?: number;
  white?: number;
  noise?: number;
  isUpsideDown?: boolean;
}

/** A photo of a packet whose code begins at (100, 80) and is 120 pixels high. */
function drawPacket(code: string, look: Look = {}): ImageData {
  const {barWidth = 3, slope = 0, black = 20, white = 235, noise = 0, isUpsideDown = false} = look;
  const [width, height] = [600, 300];
  const bars = listBars(code);
  const data = new Uint8ClampedArray(width * height * 4);
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      const isBlack = y >= 80 && y < 200 && bars[Math.floor((x - 100 - (y - 80) * slope) / barWidth)];
      const shade = (isBlack ? black : white) + noise * Math.sin(x * 12.9 + y * 78.2);
      const pixel = y * width + x;
      data.set([shade, shade, shade, 255], 4 * (isUpsideDown ? width * height - 1 - pixel : pixel));
    }
  }
  return {data, width, height, colorSpace: 'srgb'} as ImageData;
}

it.each<{name: string; code: string; look?: Look}>([
  {name: 'an EAN-13', code: EAN},
  {name: 'a UPC-A', code: UPC},
  {name: 'a small one', code: EAN, look: {barWidth: 1.7}},
  {name: 'one held aslant', code: EAN, look: {slope: 0.3}},
  {name: 'one upside down', code: UPC, look: {isUpsideDown: true}},
  {name: 'one in poor light', code: EAN, look: {black: 50, white: 110, noise: 12}},
])('reads $name', ({code, look}) => {
  expect(readCode(drawPacket(code, look))?.rawValue).toBe(code.padStart(13, '0'));
});

it('tells where the code stands', () => {
  const {x, y, width} = readCode(drawPacket(EAN))!.boundingBox;
  expect(Math.abs(x - 100)).toBeLessThan(10);
  expect(Math.abs(width - 95 * 3)).toBeLessThan(20);
  expect(y).toBeGreaterThanOrEqual(80);
  expect(y).toBeLessThan(200);
});

it.each([
  {name: 'a wrong check digit', picture: drawPacket('4006381333932')},
  {name: 'bars too thin to tell apart', picture: drawPacket(EAN, {barWidth: 0.6})},
])('reads nothing from $name', ({picture}) => {
  expect(readCode(picture)).toBeUndefined();
});
