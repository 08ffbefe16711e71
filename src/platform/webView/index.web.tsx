import {useEffect, useImperativeHandle, useRef, type CSSProperties} from 'react';
import {StyleSheet} from 'react-native';
import {webCookies} from '../webCookies';
import {isWebPage} from './isWebPage';
import type {WebViewProps} from './types';

/** What a framed page sends to be handed its values, and the type of the answer. */
const READY = 'tallimo:ready';
const VALUES = 'tallimo:values';

export function WebView({
  ref,
  uri,
  title,
  allowedHosts,
  handedOver,
  onMessage,
  onStateChange,
  onLoad,
  style,
  testID,
}: WebViewProps) {
  if (!isWebPage(uri)) throw new Error(`Not the address of a web page: ${uri}`);
  const frame = useRef<HTMLIFrameElement>(null);

  // A page of another host keeps its history to itself.
  useImperativeHandle(ref, () => ({goBack: () => {}}));

  useEffect(() => {
    const hosts = allowedHosts ?? [new URL(uri).host];

    const handOver = async (page: Window, origin: string) => {
      const values = {...(await webCookies.get(origin)), ...handedOver};
      page.postMessage(JSON.stringify({type: VALUES, values}), origin);
    };

    const handleMessage = ({source, origin, data}: MessageEvent) => {
      const page = frame.current?.contentWindow;
      if (!page || source !== page || typeof data !== 'string' || !hosts.includes(new URL(origin).host)) return;
      if (data === READY) handOver(page, origin);
      else onMessage?.({text: data, pageAddress: origin});
    };
    window.addEventListener('message', handleMessage);
    return () => window.removeEventListener('message', handleMessage);
  }, [uri, allowedHosts, handedOver, onMessage]);

  const handleLoad = () => {
    onStateChange?.({canGoBack: false, loading: false, url: uri});
    onLoad?.();
  };
  const fill = {flex: 1, width: '100%', border: 'none', ...StyleSheet.flatten(style)} as CSSProperties;

  return (
    <iframe
      ref={frame}
      src={uri}
      title={title ?? new URL(uri).host}
      data-testid={testID}
      allow="camera; clipboard-write; geolocation"
      style={fill}
      onLoad={handleLoad}
    />
  );
}
