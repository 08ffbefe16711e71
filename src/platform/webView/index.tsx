import {useImperativeHandle, useRef} from 'react';
import {WebView as NativeWebView} from 'react-native-webview';
import {buildConfiguration} from '../buildConfiguration';
import {isWebPage} from './isWebPage';
import type {WebViewProps} from './types';

const {WEB_APP_URL, WEB_APP_URL_BR} = buildConfiguration;

/** The companion web app is drawn in software; there videos would play without a picture. */
const isDrawnInSoftware = (uri: string) => [WEB_APP_URL, WEB_APP_URL_BR].some((app) => app && uri.startsWith(app));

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
  ...rest
}: WebViewProps) {
  if (!isWebPage(uri)) throw new Error(`Not the address of a web page: ${uri}`);
  const page = useRef<NativeWebView>(null);
  const {protocol} = new URL(uri);

  useImperativeHandle(ref, () => ({goBack: () => page.current?.goBack()}));

  return (
    <NativeWebView
      {...rest}
      ref={page}
      source={{uri, headers}}
      originWhitelist={allowedHosts?.map((host) => `${protocol}//${host}`)}
      // The list alone also lets hosts through whose names only begin like one of it.
      onShouldStartLoadWithRequest={({url}) =>
        !allowedHosts || url.startsWith('about:') || allowedHosts.includes(new URL(url).host)
      }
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
