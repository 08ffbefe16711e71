import {drawBars, type Bar, type Length} from '@/modules/core/design/states/maskedLoaders';

// Masks, which a loader fills with a shimmer.

export const MaskedLoaderDefault = drawBars(600, 'black', [
  ['5%', 0, '90%', 50, 9],
  ['5%', 60, '90%', 80, 9],
  ['5%', 160, '60%', 40, 4],
  ['5%', 210, '90%', 40, 4],
  ['5%', 255, '90%', 50, 4],
  ['5%', 310, '90%', 50, 4],
]);

export const MaskedLoaderHome = drawBars(600, 'black', [
  ['5%', 0, '90%', 88, 16],
  ['5%', 112, '40%', 18, 4],
  ['5%', 148, '20%', 74, 12],
  ['28%', 148, '20%', 74, 12],
  ['51%', 148, '20%', 74, 12],
  ['75%', 148, '20%', 74, 12],
  ['5%', 256, '90%', 88, 12],
  ['5%', 356, '90%', 88, 12],
  ['5%', 456, '90%', 88, 12],
]);

const PRODUCT_ROWS = [0, 166, 332, 498, 664, 830];
const PRODUCT_COLUMNS: Length[] = [0, '33.8%', '68%'];

export const MaskedLoaderProductList = drawBars(
  '100%',
  'black',
  PRODUCT_ROWS.flatMap((top) =>
    PRODUCT_COLUMNS.flatMap((left): Bar[] => [
      [left, top, '32%', 90, 8],
      [left, top + 104, '21%', 14, 4],
      [left, top + 120, '32%', 14, 4],
      [left, top + 136, '21%', 14, 4],
    ]),
  ),
);
