/*
 * Checks that recognisePicture tells the format and the size limit from the first bytes, with
 * pictures made on the spot.
 */
import {createCanvas} from '@napi-rs/canvas';
import {recognisePicture} from './pictureFormats';

/**
 * The cast only satisfies the declared overload; the type asked for is still the one passed in.
 */
const draw = (type: 'jpeg' | 'png' | 'webp') => (width: number, height: number) =>
  createCanvas(width, height).toBuffer(`image/${type}` as 'image/png');

/** One frame on a screen of one point, as some programs write it. */
function drawGif(width: number, height: number) {
  const sides = Buffer.alloc(4);
  sides.writeUInt16LE(width);
  sides.writeUInt16LE(height, 2);
  const [screen, note, frame] = ['\x01\0\x01\0\x80\0\0' + '\0'.repeat(6), '!\xfe\x02hi\0', ',\0\0\0\0'];
  return Buffer.concat([Buffer.from(`GIF89a${screen}${note}${frame}`, 'latin1'), sides]);
}

it.each([
  {extension: 'jpg', drawPicture: draw('jpeg')},
  {extension: 'png', drawPicture: draw('png')},
  {extension: 'webp', drawPicture: draw('webp')},
  {extension: 'gif', drawPicture: drawGif},
])('reads from the header of a $extension whether it is too large', ({extension, drawPicture}) => {
  // The limit itself is allowed, and either side alone can exceed it.
  expect(recognisePicture(drawPicture(4_000, 9))).toEqual({extension, isTooLarge: false});
  expect(recognisePicture(drawPicture(4_001, 9))).toEqual({extension, isTooLarge: true});
  expect(recognisePicture(drawPicture(9, 4_001))).toEqual({extension, isTooLarge: true});
  // Eighteen bytes still show the format but end before the sides, so reading them throws and the
  // result is undefined.
  expect(recognisePicture(drawPicture(9, 9).subarray(0, 18))).toBeUndefined();
});
