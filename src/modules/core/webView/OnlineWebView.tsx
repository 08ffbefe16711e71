import {BottomTabBarHeightContext} from '@react-navigation/bottom-tabs';
import {useContext, useState} from 'react';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {Offline} from '@/modules/core/design/states/Offline';
import {WebView} from '@/platform/webView';
import type {WebViewProps} from '@/platform/webView/types';

/** A web page that waits for a connection before it opens, and then stays. It ends above a phone's navigation bar. */
export function OnlineWebView(props: WebViewProps) {
  const {isConnected} = useInternetConnection();
  const {bottom} = useSafeAreaInsets();
  const isInTab = useContext(BottomTabBarHeightContext) !== undefined;
  const [isOpen, setIsOpen] = useState(isConnected);
  if (isConnected && !isOpen) setIsOpen(true);

  return isOpen ? <WebView style={{marginBottom: isInTab ? 0 : bottom}} {...props} /> : <Offline />;
}
