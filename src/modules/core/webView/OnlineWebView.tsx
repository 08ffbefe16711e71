import {useState} from 'react';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {Offline} from '@/modules/core/design/states/Offline';
import {WebView} from '@/platform/webView';
import type {WebViewProps} from '@/platform/webView/types';

/** A web page that waits for a connection before it opens, and then stays. */
export function OnlineWebView(props: WebViewProps) {
  const {isConnected} = useInternetConnection();
  const [isOpen, setIsOpen] = useState(isConnected);
  if (isConnected && !isOpen) setIsOpen(true);

  return isOpen ? <WebView {...props} /> : <Offline />;
}
