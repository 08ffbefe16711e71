import {laterEs} from './es';
import {laterPt} from './pt';

/** Texts that no screen shows yet. Whoever shows one moves it into its section, to have it from the start. */
export const laterResources = {es: {translation: laterEs}, pt: {translation: laterPt}};
