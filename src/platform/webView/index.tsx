import {useImperativeHandle, useRef} from 'react';
import {WebView as NativeWebView} from 'react-native-webview';
import {isWebPage} from './isWebPage';
import type {WebViewProps} from './types';

export function WebView({
  ref,
  uri,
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
      androidLayerType="software"
      domStorageEnabled
      sharedCookiesEnabled
      thirdPartyCookiesEnabled
      onMessage={({nativeEvent}) => onMessage?.({text: nativeEvent.data, pageAddress: nativeEvent.url})}
      onNavigationStateChange={({canGoBack, loading, url}) => onStateChange?.({canGoBack, loading, url})}
      onError={({nativeEvent: {description, code, domain}}) => onFailure?.({description, code, domain})}
    />
  );
}
