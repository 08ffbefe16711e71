import {createCanvas, GlobalFonts, type SKRSContext2D} from '@napi-rs/canvas';

// Of the app's fonts only this one has every currency sign: "₡" and "₲" are missing in the other.
const fontFiles = {
  'document-regular': '400Regular/NunitoSans_400Regular.ttf',
  'document-bold': '700Bold/NunitoSans_700Bold.ttf',
};
for (const [name, file] of Object.entries(fontFiles)) {
  GlobalFonts.registerFromPath(require.resolve(`@expo-google-fonts/nunito-sans/${file}`), name);
}

export interface TextStyle {
  size: number;
  bold?: boolean;
  color?: string;
  align?: 'left' | 'center' | 'right';
}

const fontOf = ({size, bold}: TextStyle) => `${size}px ${bold ? 'document-bold' : 'document-regular'}`;

/** Writes one line; `y` is the line that the letters stand on. */
export function drawText(context: SKRSContext2D, text: string, x: number, y: number, style: TextStyle) {
  context.font = fontOf(style);
  context.fillStyle = style.color ?? '#000000';
  context.textAlign = style.align ?? 'left';
  context.fillText(text, x, y);
}

// Where no font has them, boxes would stand in their place.
const hasPictographs = GlobalFonts.families.some(({family}) => /emoji/i.test(family));
const pictographs = /[\p{Emoji_Presentation}\p{Emoji_Modifier}\u200d\ufe0f]/gu;

const clean = (text: string) =>
  (hasPictographs ? text : text.replace(pictographs, '')).replace(/[\s\p{Cc}]+/gu, ' ').trim();

const ruler = createCanvas(1, 1).getContext('2d');

export function measureText(text: string, style: TextStyle) {
  ruler.font = fontOf(style);
  return ruler.measureText(text).width;
}

/** Breaks a text into lines that fit. What the last allowed line can't hold is cut off with "…". */
export function wrapText(text: string, width: number, style: TextStyle, maxLines = 3) {
  const lines: string[] = [];
  let rest = clean(text);
  while (rest) {
    if (measureText(rest, style) <= width) return [...lines, rest];
    const isLast = lines.length === maxLines - 1;
    const fitting = findFittingStart(rest, width, style, isLast ? '…' : '');
    if (isLast) return [...lines, `${fitting.trimEnd()}…`];

    const blank = rest[fitting.length] === ' ' ? fitting.length : fitting.lastIndexOf(' ');
    const line = blank > 0 ? fitting.slice(0, blank) : fitting;
    lines.push(line);
    rest = rest.slice(line.length).trimStart();
  }
  return lines;
}

function findFittingStart(text: string, width: number, style: TextStyle, ending: string) {
  // Split by code points, so that no sign is torn apart.
  const signs = [...text];
  let [fits, tooLong] = [1, signs.length];
  while (tooLong - fits > 1) {
    const middle = Math.floor((fits + tooLong) / 2);
    if (measureText(signs.slice(0, middle).join('') + ending, style) <= width) fits = middle;
    else tooLong = middle;
  }
  return signs.slice(0, fits).join('');
}
