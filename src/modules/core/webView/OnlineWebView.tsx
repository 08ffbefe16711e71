import {BottomTabBarHeightContext} from '@react-navigation/bottom-tabs';
import {useTheme} from 'native-ui-kit';
import {useContext, useState} from 'react';
import {View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {GenericError} from '@/modules/core/design/states/GenericError';
import {Offline} from '@/modules/core/design/states/Offline';
import {WebView} from '@/platform/webView';
import type {WebViewProps} from '@/platform/webView/types';

/** A web page that waits for a connection before it opens, and then stays. It ends above a phone's navigation bar. */
export function OnlineWebView(props: WebViewProps) {
  const {isConnected} = useInternetConnection();
  const {white} = useTheme().theme.colors.neutrals;
  const {bottom} = useSafeAreaInsets();
  const isInTab = useContext(BottomTabBarHeightContext) !== undefined;
  const [isOpen, setIsOpen] = useState(isConnected);
  if (isConnected && !isOpen) setIsOpen(true);
  const [isGone, setIsGone] = useState(false);

  if (!isOpen) return <Offline />;
  if (isGone) return <GenericError onPress={() => setIsGone(false)} />;
  return (
    // Most web pages are white, and so is what goes on below them.
    <View style={{flex: 1, paddingBottom: isInTab ? 0 : bottom, backgroundColor: white}}>
      <WebView {...props} onGone={() => setIsGone(true)} />
    </View>
  );
}
