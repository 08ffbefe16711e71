/** Names for the "module" tag of a crash report. These reports are always sent. */
export const CRITICAL_MODULES = {
  WEBVIEW: 'WebView',
  FIREBASE_APP_CHECK: 'FirebaseAppCheck',
} as const;

/** Of these, about one in nine is sent. */
export const MEDIUM_CRITICAL_MODULES = {
  TRANSACTION_DETAIL: 'TransactionDetail',
  FREE_SALE: 'FreeSale',
  ATTRIBUTION: 'Attribution',
} as const;

const isOneOf = (modules: Record<string, string>, tag: unknown) => Object.values(modules).some((name) => name === tag);

export const isCriticalModule = (tag?: unknown) => isOneOf(CRITICAL_MODULES, tag);
export const isMediumCriticalModule = (tag?: unknown) => isOneOf(MEDIUM_CRITICAL_MODULES, tag);
