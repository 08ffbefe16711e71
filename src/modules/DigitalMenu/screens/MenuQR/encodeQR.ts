import ErrorCorrectionLevel from '@zxing/library/cjs/core/qrcode/decoder/ErrorCorrectionLevel';
import Encoder from '@zxing/library/cjs/core/qrcode/encoder/Encoder';

/** The dark squares of the code as one drawing, in which a square is one unit wide, and how many are on a side. */
export function encodeQR(text: string) {
  const rows = Encoder.encode(text, ErrorCorrectionLevel.M).getMatrix().getArray();
  const squares = rows.flatMap((row, y) => Array.from(row, (isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : '')));
  return {path: squares.join(''), side: rows.length};
}
