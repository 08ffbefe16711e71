/*
 * Builds the address of a companion page, hands the page what it needs and listens to it. Until
 * the sign-in lets it load, an empty view holds its place; then the web view gets the address,
 * headers, scripts and the store's data. What the page posts comes back through one handler, which
 * sorts it into monitoring, failures and requests to the app. The latest state of the page is kept
 * in a ref, so the back press and the reports can read it without a new render for each change.
 */
import {useNavigation} from '@react-navigation/native';
import {useRef, useState} from 'react';
import {View} from 'react-native';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {useBackPress} from '@/modules/core/navigation/useBackPress';
import {useSession} from '@/modules/core/session/SessionContext';
import {pageMonitoring} from '@/platform/pageMonitoring';
import type {WebViewHandle, WebViewProps, WebViewState} from '@/platform/webView/types';
import {captureWebViewError, type PageError} from './captureWebViewError';
import {OnlineWebView} from './OnlineWebView';
import {allowedHosts, getWebUrlByLocale, isAllowedPage} from './pageAddress';
import {getPageOperations, runPageOperation} from './pageOperations';
import {setupHeadersForWebview} from './setupHeadersForWebview';
import {getPageStorage, setupWebLocalStorage} from './setupWebLocalStorage';
import {setupWebViewErrorHandling, WEBVIEW_ERROR} from './setupWebViewErrorHandling';
import {usePageSignIn} from './usePageSignIn';

/**
 * Whatever else a caller passes is spread last onto the web view, and so replaces a prop of the
 * same name that is set here.
 */
interface TallimoWebViewProps extends Partial<WebViewProps> {
  path?: string;
  queryParams?: Record<string, string>;
}

/** A page of the companion web app, signed in as the user and told which store is open. */
export function TallimoWebView({path = '', queryParams, ...webViewProps}: TallimoWebViewProps) {
  const {store, deviceId} = useSession();
  const {country} = useGlobalContext();
  const operations = getPageOperations(useNavigation());
  const page = useRef<WebViewHandle>(null);
  const webState = useRef<WebViewState>(null);
  // The id can arrive after the page, which must not load anew for it.
  const [amplitudeDeviceId] = useState(deviceId ?? '');

  const webAppURL = getWebUrlByLocale(country.locale);
  const canLoad = usePageSignIn(webAppURL);

  // Goes back within the page while it has a history. Otherwise `false` leaves the press to the
  // app's own navigation, also before the page has told its first state.
  useBackPress(() => {
    if (!webState.current?.canGoBack) return false;
    page.current?.goBack();
    return true;
  });

  const report = (error: PageError | null | undefined, originalMessage: string) =>
    captureWebViewError({error, originalMessage, webAppURL, path, store, country, webState});

  // The order counts: monitoring takes its own messages first, then failures are reported from any
  // address, and only what is left has to come from an allowed host to be run.
  const handleMessage: WebViewProps['onMessage'] = ({text, pageAddress}) => {
    if (pageMonitoring.takeMessage(text, allowedHosts)) return;
    const message = readMessage(text);
    if (message?.type === WEBVIEW_ERROR) report(message.error, text);
    else if (message && isAllowedPage(pageAddress)) runPageOperation(operations, message);
  };

  if (!canLoad) return <View testID="loading-view" />;

  // A caller's parameter of the same name replaces the device id. Sorting makes the address
  // independent of the order given: `zone` and `about` come out as `about`, `amplitudeDeviceId`,
  // `zone`.
  const query = new URLSearchParams({amplitudeDeviceId, ...queryParams});
  query.sort();

  return (
    <OnlineWebView
      ref={page}
      uri={`${webAppURL}${path}?${query}`}
      headers={setupHeadersForWebview()}
      allowedHosts={allowedHosts}
      scriptBeforeContent={setupWebLocalStorage(store)}
      scriptAfterLoad={setupWebViewErrorHandling()}
      handedOver={getPageStorage(store)}
      onMessage={handleMessage}
      onStateChange={(state) => {
        webState.current = state;
      }}
      onFailure={(failure) =>
        report({message: failure.description, name: 'WebViewNativeError', ...failure}, JSON.stringify(failure))
      }
      {...webViewProps}
    />
  );
}

/**
 * Valid JSON needn't be an object: `null` stops at the handler's checks, and `5` has no `type`, so
 * no operation is found for it.
 */
function readMessage(text: string) {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
