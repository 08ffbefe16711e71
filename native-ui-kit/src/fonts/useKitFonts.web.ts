import {faces} from './faces';

// A browser fetches a face when a text first needs it and shows a system font meanwhile.
// The weight range keeps it from thickening a bold face once more.
for (const [family, address] of Object.entries(faces)) {
  document.fonts.add(new FontFace(family, `url(${address})`, {weight: '1 1000', display: 'swap'}));
}

export const useKitFonts = () => true;
