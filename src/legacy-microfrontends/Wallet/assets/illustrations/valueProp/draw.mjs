// Draws the pictures of `drawings.mjs` anew, all of them or those named:
//   node src/legacy-microfrontends/Wallet/assets/illustrations/valueProp/draw.mjs [NAME…]
import {drawPictures} from '../../../../../../scripts/lib/drawPictures.mjs';
import {drawings} from './drawings.mjs';

await drawPictures(drawings, import.meta.url);
