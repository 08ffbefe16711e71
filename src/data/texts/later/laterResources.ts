import {laterEs} from './es';
import {laterPt} from './pt';

/** Texts that no screen shows yet; `addLaterTexts` brings them. Whoever shows one moves it into its section. */
export const laterResources = {es: {translation: laterEs}, pt: {translation: laterPt}};
