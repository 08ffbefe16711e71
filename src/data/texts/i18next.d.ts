import 'i18next';
import type {resources} from './resources';

// Every key of `t` is checked against the Spanish texts; the Portuguese ones have the same keys.
declare module 'i18next' {
  interface CustomTypeOptions {
    defaultNS: 'translation';
    nsSeparator: false;
    resources: (typeof resources)['es'];
  }
}
