// Draws the pictures of this folder anew, all of them or those named:
//   node src/modules/Onboarding/pictures/draw.mjs [NAME…]
import {drawPictures} from '../../../../scripts/lib/drawPictures.mjs';
import {drawings} from './drawings.mjs';

await drawPictures(drawings, import.meta.url);
