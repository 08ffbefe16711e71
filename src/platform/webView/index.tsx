import {useImperativeHandle, useRef, useState} from 'react';
import {WebView as NativeWebView} from 'react-native-webview';
import {buildConfiguration} from '../buildConfiguration';
import {links} from '../links';
import {isWebPage} from './isWebPage';
import type {WebViewProps} from './types';

const {WEB_APP_URL, WEB_APP_URL_BR} = buildConfiguration;

/** The companion web app is drawn in software; there videos would play without a picture. */
const isDrawnInSoftware = (uri: string) => [WEB_APP_URL, WEB_APP_URL_BR].some((app) => app && uri.startsWith(app));

/** A page that ends again so soon after it was drawn anew would do so for ever. */
const SHORTEST_LIFE = 10_000;

export function WebView({
  ref,
  uri,
  title: _onlyForFrames,
  headers,
  allowedHosts,
  scriptBeforeContent,
  scriptAfterLoad,
  handedOver: _onlyForBrowsers,
  textZoom = 100,
  onMessage,
  onStateChange,
  onFailure,
  onGone,
  ...rest
}: WebViewProps) {
  if (!isWebPage(uri)) throw new Error(`Not the address of a web page: ${uri}`);
  const page = useRef<NativeWebView>(null);
  const [drawnAnewAt, setDrawnAnewAt] = useState(0);

  useImperativeHandle(ref, () => ({goBack: () => page.current?.goBack()}));

  const isShownHere = (address: string) =>
    isWebPage(address) && (!allowedHosts || allowedHosts.includes(new URL(address).host));

  const openOutside = (address: string) => void links.open(address).catch(() => {});

  const handleEnd = () => {
    const now = Date.now();
    if (now - drawnAnewAt > SHORTEST_LIFE) setDrawnAnewAt(now);
    else onGone?.();
  };

  return (
    <NativeWebView
      {...rest}
      key={drawnAnewAt}
      ref={page}
      source={{uri, headers}}
      // What this list leaves out would go to the system unseen.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({url, isTopFrame}) => {
        // What the frames in a page show is the page's affair. Only an iPhone asks about them.
        if (isTopFrame === false || url.startsWith('about:') || isShownHere(url)) return true;
        openOutside(url);
        return false;
      }}
      // Android would open it unseen, and an iPhone in place of the page, whatever its host.
      onOpenWindow={({nativeEvent: {targetUrl: url}}) => {
        if (isShownHere(url)) page.current?.injectJavaScript(`location.href = ${JSON.stringify(url)}; true;`);
        else openOutside(url);
      }}
      onRenderProcessGone={handleEnd}
      onContentProcessDidTerminate={handleEnd}
      injectedJavaScriptBeforeContentLoaded={scriptBeforeContent}
      injectedJavaScript={scriptAfterLoad}
      textZoom={textZoom}
      allowsBackForwardNavigationGestures
      androidLayerType={isDrawnInSoftware(uri) ? 'software' : 'none'}
      domStorageEnabled
      sharedCookiesEnabled
      thirdPartyCookiesEnabled
      onMessage={({nativeEvent}) => onMessage?.({text: nativeEvent.data, pageAddress: nativeEvent.url})}
      onNavigationStateChange={({canGoBack, loading, url}) => onStateChange?.({canGoBack, loading, url})}
      onError={({nativeEvent: {description, code, domain}}) => onFailure?.({description, code, domain})}
    />
  );
}
