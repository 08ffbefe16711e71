import type {StackScreenProps} from '@react-navigation/stack';
import {useRef} from 'react';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import type {AuthParamList} from '@/modules/Auth/types';
import {getENV} from '@/modules/core/config/env';
import {WebView} from '@/platform/webView';
import type {WebViewState} from '@/platform/webView/types';

// The documents are made for wide windows and leave broad margins around their text.
const NARROW_MARGINS = `
  const text = document.querySelector('.doc')?.lastElementChild;
  if (text) text.style.padding = '0 10%';
  true;
`;

/** Shows a legal document. Following a link inside it closes the page again. */
export function WebViewDocs({navigation, route}: StackScreenProps<AuthParamList, 'WebViewDocs'>) {
  const {source} = route.params;
  const {bottom} = useSafeAreaInsets();
  const isLoaded = useRef(false);

  const handleStateChange = ({canGoBack}: WebViewState) => {
    if (!canGoBack || !isLoaded.current) return;
    isLoaded.current = false;
    navigation.goBack();
  };

  return (
    <WebView
      // An address without a host is a page of our back end.
      uri={new URL(source, getENV().CORE_API_URL).href}
      scriptAfterLoad={NARROW_MARGINS}
      style={{marginBottom: bottom}}
      onLoad={() => {
        isLoaded.current = true;
      }}
      onStateChange={handleStateChange}
    />
  );
}
