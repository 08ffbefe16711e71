// Draws the pictures of a folder anew from its `drawings.mjs`, all of them or those named:
//   node scripts/draw.mjs assets/home [NAME…]
import {resolve} from 'node:path';
import {pathToFileURL} from 'node:url';
import {drawPictures} from './lib/drawPictures.mjs';

const [folder, ...names] = process.argv.slice(2);
const address = pathToFileURL(resolve(folder, 'drawings.mjs'));
const {drawings} = await import(address);
await drawPictures(drawings, address, names);
