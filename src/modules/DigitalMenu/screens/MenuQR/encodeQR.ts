import ErrorCorrectionLevel from '@zxing/library/cjs/core/qrcode/decoder/ErrorCorrectionLevel';
import Encoder from '@zxing/library/cjs/core/qrcode/encoder/Encoder';

// A little more than its place, or light lines would show between the squares.
const SQUARE = 'h1.05v1.05h-1.05z';

/** The dark squares of the code as one drawing, and how many there are on a side. */
export function encodeQR(text: string) {
  const rows = Encoder.encode(text, ErrorCorrectionLevel.M).getMatrix().getArray();
  const squares = rows.flatMap((row, y) => Array.from(row, (isDark, x) => (isDark ? `M${x} ${y}${SQUARE}` : '')));
  return {path: squares.join(''), side: rows.length};
}
