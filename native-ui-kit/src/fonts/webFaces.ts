import nunitoLight from '@fontsource/nunito-sans/files/nunito-sans-latin-300-normal.woff2';
import nunitoRegular from '@fontsource/nunito-sans/files/nunito-sans-latin-400-normal.woff2';
import nunitoSemiBold from '@fontsource/nunito-sans/files/nunito-sans-latin-600-normal.woff2';
import nunitoBold from '@fontsource/nunito-sans/files/nunito-sans-latin-700-normal.woff2';
import nunitoLightExtra from '@fontsource/nunito-sans/files/nunito-sans-latin-ext-300-normal.woff2';
import nunitoRegularExtra from '@fontsource/nunito-sans/files/nunito-sans-latin-ext-400-normal.woff2';
import nunitoSemiBoldExtra from '@fontsource/nunito-sans/files/nunito-sans-latin-ext-600-normal.woff2';
import nunitoBoldExtra from '@fontsource/nunito-sans/files/nunito-sans-latin-ext-700-normal.woff2';
import robotoRegular from '@fontsource/roboto/files/roboto-latin-400-normal.woff2';
import robotoBold from '@fontsource/roboto/files/roboto-latin-700-normal.woff2';
import robotoBlack from '@fontsource/roboto/files/roboto-latin-900-normal.woff2';
import robotoRegularExtra from '@fontsource/roboto/files/roboto-latin-ext-400-normal.woff2';
import robotoBoldExtra from '@fontsource/roboto/files/roboto-latin-ext-700-normal.woff2';
import robotoBlackExtra from '@fontsource/roboto/files/roboto-latin-ext-900-normal.woff2';
import {FontTypes} from '../typography/tables';

interface WebFace {
  /** The file with the letters of Spanish and Portuguese. */
  latin: string;
  /** The file with rarer ones, which the browser fetches when a text has any of them. */
  extra: string;
  extraRange: string;
  /** The name of the face where the system may have it. */
  installed?: string;
}

const EXTRA_LETTERS = 'U+100-24F, U+1E00-1EFF';

const nunito = (latin: string, extra: string): WebFace => ({
  latin,
  extra,
  // The signs of money but the euro, which comes with the common letters. Roboto has no ₡ and no ₲.
  extraRange: `${EXTRA_LETTERS}, U+20A0-20AB, U+20AD-20C0`,
});

const roboto = (installed: string, latin: string, extra: string): WebFace => ({
  latin,
  extra,
  extraRange: EXTRA_LETTERS,
  installed,
});

export const webFaces: Record<FontTypes, WebFace> = {
  [FontTypes.Regular]: nunito(nunitoRegular, nunitoRegularExtra),
  [FontTypes.Bold]: nunito(nunitoBold, nunitoBoldExtra),
  [FontTypes.NunitoLight]: nunito(nunitoLight, nunitoLightExtra),
  [FontTypes.NunitoSemiBold]: nunito(nunitoSemiBold, nunitoSemiBoldExtra),
  [FontTypes.Roboto]: roboto('Roboto-Regular', robotoRegular, robotoRegularExtra),
  [FontTypes.Roboto700]: roboto('Roboto-Bold', robotoBold, robotoBoldExtra),
  [FontTypes.Roboto900]: roboto('Roboto-Black', robotoBlack, robotoBlackExtra),
};
