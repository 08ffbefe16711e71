import BinaryBitmap from '@zxing/library/cjs/core/BinaryBitmap';
import GlobalHistogramBinarizer from '@zxing/library/cjs/core/common/GlobalHistogramBinarizer';
import DecodeHintType from '@zxing/library/cjs/core/DecodeHintType';
import EAN13Reader from '@zxing/library/cjs/core/oned/EAN13Reader';
import RGBLuminanceSource from '@zxing/library/cjs/core/RGBLuminanceSource';

const reader = new EAN13Reader();
// Looks at the whole picture, not at its middle only.
const hints = new Map([[DecodeHintType.TRY_HARDER, true]]);

function toGrey({data, width, height}: ImageData) {
  const grey = new Uint8ClampedArray(width * height);
  for (let pixel = 0, at = 0; pixel < grey.length; pixel++, at += 4) {
    grey[pixel] = (data[at]! + 2 * data[at + 1]! + data[at + 2]!) / 4;
  }
  return grey;
}

/** Finds an EAN-13 or UPC-A code in a picture. Its box is flat: the line along which it was read. */
export function readCode(picture: ImageData) {
  const source = new RGBLuminanceSource(toGrey(picture), picture.width, picture.height);
  try {
    const result = reader.decode(new BinaryBitmap(new GlobalHistogramBinarizer(source)), hints);
    const ends = result.getResultPoints().map((point) => point.getX());
    const x = Math.min(...ends);
    const boundingBox = {x, y: result.getResultPoints()[0]!.getY(), width: Math.max(...ends) - x, height: 0};
    return {rawValue: result.getText(), boundingBox};
  } catch {
    // That is how the reader says that there is none.
    return undefined;
  }
}
