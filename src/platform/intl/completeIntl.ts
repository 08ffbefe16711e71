/* eslint-disable @typescript-eslint/no-require-imports -- an import would load the classes at the start */
type Missing = 'Locale' | 'PluralRules';

/** Loads a class once it is asked for: that takes its time, and nothing needs it at the start. */
function provide(name: Missing, load: () => void) {
  if (name in Intl) return;
  Object.defineProperty(Intl, name, {
    configurable: true,
    get() {
      Reflect.deleteProperty(Intl, name);
      load();
      return Intl[name];
    },
  });
}

/** The engine of iPhones has no `Intl.Locale` and no `Intl.PluralRules`. */
export function completeIntl() {
  provide('Locale', () => require('@formatjs/intl-locale/polyfill.js'));
  provide('PluralRules', () => {
    // These find the other class only when it is there already.
    void Intl.Locale;
    require('@formatjs/intl-pluralrules/polyfill.js');
    require('@formatjs/intl-pluralrules/locale-data/en.js');
    require('@formatjs/intl-pluralrules/locale-data/es.js');
    require('@formatjs/intl-pluralrules/locale-data/pt.js');
  });
}
