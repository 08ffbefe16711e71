import {useRef} from 'react';
import {getENV} from '@/modules/core/config/env';
import {useBackPress} from '@/modules/core/navigation/useBackPress';
import type {WebViewHandle} from '@/platform/webView/types';
import {Content} from '../components/foundations/Content';
import {WebPage} from '../components/page/WebPage';

/** The form of the partner that lends to stores. */
export function CreditWebViewLoad() {
  const page = useRef<WebViewHandle>(null);

  // Only the arrow in the top bar leaves the form.
  useBackPress(() => {
    page.current?.goBack();
    return true;
  });

  return (
    <Content>
      <WebPage ref={page} uri={getENV().CREDIT_LANDING_FORM} testID="wallet-credit-page" />
    </Content>
  );
}
