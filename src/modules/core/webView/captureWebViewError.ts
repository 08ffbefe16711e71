/*
 * Turns a failure told by a page or by the phone into an error for the crash reporter, with the
 * store, the country and the state of the page beside it.
 */
import type {RefObject} from 'react';
import {CRITICAL_MODULES} from '@/modules/core/reporting/modules';
import type {Store} from '@/modules/core/stores/Store';
import type {Country} from '@/modules/core/tables/countries';
import {crashReporter} from '@/platform/crashReporter';
import {device} from '@/platform/device';
import type {WebViewState} from '@/platform/webView/types';

export interface PageError {
  message?: string;
  name?: string;
  stack?: string;
  /**
   * Further details, such as the phone's `code`, reach the report through `rawError`.
   */
  [detail: string]: unknown;
}

interface FailedPage {
  error: PageError | null | undefined;
  webAppURL: string;
  path: string;
  store: Store;
  country: Partial<Country>;
  /**
   * Passed as a ref and read when the failure is reported, so the state is the latest; null before
   * the first one arrives.
   */
  webState: RefObject<WebViewState | null>;
  /** What the page or the phone reported, word for word. */
  originalMessage: string;
}

export function captureWebViewError({error, webAppURL, path, store, country, webState, originalMessage}: FailedPage) {
  const webviewState = webState.current;

  // The tagged address ends with the path and leaves out the query.
  crashReporter.captureException(toError(error), {
    level: 'error',
    tags: {
      component: 'TallimoWebView',
      webviewUrl: webAppURL + path,
      storeId: store.id,
      countryCode: country.name,
      module: CRITICAL_MODULES.WEBVIEW,
      platform: device.platformName,
    },
    extra: {message: originalMessage, webviewState, rawError: error, timestamp: new Date().toISOString()},
    contexts: {webview: {...webviewState}, store: {id: store.id, name: store.name}},
  });
}

/**
 * The page's name and stack replace those of the new error, whose own stack would point here. With
 * no error at all it reads `A page failed`.
 */
function toError(error: PageError | null | undefined) {
  const {message = 'A page failed', name = 'Error', stack} = error ?? {};
  return Object.assign(new Error(message), {name, stack});
}
