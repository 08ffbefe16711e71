// How the translation engine reads these texts. The app adds its language detector, which gives "es" or "pt":
// i18next.use(detector).use(initReactI18next).use(pluralForms).init(engineOptions)
import type {I18nFormatModule, InitOptions} from 'i18next';
import {firstResources} from './firstResources';

// The engine's own plural rules count 0 and 1.5 as singular in Portuguese. Here only 1 is.
export const pluralForms: I18nFormatModule = {
  type: 'i18nFormat',
  handleAsObject: true,
  addLookupKeys(keys, key, _language, _namespace, {count}) {
    if (typeof count === 'number' && count !== 1) keys.push(`${key}_plural`);
  },
};

export const engineOptions: InitOptions = {
  resources: firstResources,
  supportedLngs: ['es', 'pt'],
  fallbackLng: 'es',
  returnEmptyString: true,
  // A finished sentence may come in as a key and holds colons of its own.
  nsSeparator: false,
  // Screens draw plain text, so "Pan & Café" must not turn into "Pan &amp; Café".
  interpolation: {escapeValue: false},
};
