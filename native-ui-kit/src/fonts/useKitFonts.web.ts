import {FontTypes} from '../typography/tables';
import {faces} from './faces';

/** The face that a bold text in a regular one is drawn with. */
const BOLD_FACES: Partial<Record<FontTypes, FontTypes>> = {
  [FontTypes.Regular]: FontTypes.Bold,
  [FontTypes.Roboto]: FontTypes.Roboto700,
};

// Drawn when a face can't be fetched, which happens once the connection has gone.
const SYSTEM_FACES = 'local("Roboto"), local("Helvetica Neue"), local("Arial")';

// A browser fetches a face when a text first needs it and shows a system font meanwhile.
function register(family: FontTypes, face: FontTypes, weight: string) {
  document.fonts.add(new FontFace(family, `url(${faces[face]}), ${SYSTEM_FACES}`, {weight, display: 'swap'}));
}

for (const family of Object.values(FontTypes)) {
  const boldFace = BOLD_FACES[family];
  register(family, family, boldFace ? '1 599' : '1 1000');
  if (boldFace) register(family, boldFace, '600 1000');
}

export const useKitFonts = () => true;
