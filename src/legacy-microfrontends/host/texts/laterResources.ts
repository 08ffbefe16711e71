import {laterEs} from './es';
import {laterPt} from './pt';

/** Texts that no screen of the app shows; `addLaterTexts` brings them. Whoever shows one there moves it to its section. */
export const laterResources = {es: {translation: laterEs}, pt: {translation: laterPt}};
