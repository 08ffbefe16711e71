import {FontTypes} from '../typography/tables';
import {webFaces} from './webFaces';

/** The face that a bold text in a regular one is drawn with. */
const BOLD_FACES: Partial<Record<FontTypes, FontTypes>> = {
  [FontTypes.Regular]: FontTypes.Bold,
  [FontTypes.Roboto]: FontTypes.Roboto700,
};

/** Every screen has texts in these; the others are fetched when a text first needs them. */
const NEEDED_AT_ONCE = [FontTypes.Regular, FontTypes.Bold];

/** Sans-serif faces of which each system has one. */
const SYSTEM_FACES = ['Roboto', 'Helvetica Neue', 'Arial', 'Liberation Sans', 'DejaVu Sans'];
const LIGHT_FACES = [FontTypes.Regular, FontTypes.Roboto, FontTypes.NunitoLight];

/** Texts are drawn with a face of the system until their own has been fetched, and stay so without a connection. */
function register(family: FontTypes, face: FontTypes, weight: string) {
  const style = LIGHT_FACES.includes(face) ? '' : ' Bold';
  const substitute = new FontFace(family, SYSTEM_FACES.map((name) => `local("${name}${style}")`).join(), {weight});
  const {latin, extra, extraRange, installed} = webFaces[face];
  const getSource = (file: string) => `${installed ? `local("${installed}"), ` : ''}url(${file})`;
  const fetched = new FontFace(family, getSource(latin), {weight});
  document.fonts.add(substitute);
  document.fonts.add(new FontFace(family, getSource(extra), {weight, unicodeRange: extraRange, display: 'swap'}));

  const replace = async () => {
    // A system without any of the faces is no reason to wait for it.
    if (!NEEDED_AT_ONCE.includes(face)) await substitute.loaded.catch(() => {});
    await fetched.load();
    document.fonts.delete(substitute);
    document.fonts.add(fetched);
    // The set itself only tells of faces that it loads; texts that fit their room measure themselves again.
    document.fonts.dispatchEvent(new Event('loadingdone'));
  };
  replace().catch(() => {});
}

for (const family of Object.values(FontTypes)) {
  const boldFace = BOLD_FACES[family];
  register(family, family, boldFace ? '1 599' : '1 1000');
  if (boldFace) register(family, boldFace, '600 1000');
}

export const useKitFonts = () => true;
