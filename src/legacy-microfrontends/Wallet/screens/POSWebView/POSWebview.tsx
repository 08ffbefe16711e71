import {useNavigation} from '@react-navigation/native';
import type {StackNavigationProp} from '@react-navigation/stack';
import {useRef} from 'react';
import {useBackPress} from '@/modules/core/navigation/useBackPress';
import type {WebViewHandle, WebViewProps} from '@/platform/webView/types';
import {WebPage} from '../../components/page/WebPage';
import {ROUTES, type WalletParamList} from '../../routes';

/** The page tells where it is and when the order is done, as "navigate|/cart". */
export function POSWebview({posURL}: {posURL: string}) {
  const {popTo} = useNavigation<StackNavigationProp<WalletParamList>>();
  const page = useRef<WebViewHandle>(null);
  const currentPath = useRef<string>(undefined);

  const openHome = () => popTo(ROUTES.WALLET_HOME);

  useBackPress(() => {
    if (currentPath.current && !currentPath.current.includes('/purchase-order')) page.current?.goBack();
    else openHome();
    return true;
  });

  const handleMessage: WebViewProps['onMessage'] = ({text, pageAddress}) => {
    // Paying can lead over the pages of others, which may post what they like.
    if (!isSameSite(pageAddress, posURL)) return;
    const [kind, path] = text.split('|');
    if (kind === 'navigate') currentPath.current = path;
    if (kind === 'buy_finished_login') {
      page.current?.goBack();
      openHome();
    }
  };

  return <WebPage ref={page} uri={posURL} testID="wallet-purchase-page" onMessage={handleMessage} />;
}

function isSameSite(address: string, other: string) {
  try {
    return new URL(address).origin === new URL(other).origin;
  } catch {
    return false;
  }
}
