/*
 * Shows a web page under a dimmed loader, or an error with a retry. The state runs from loading to
 * loaded and, after a short wait, to shown; a failure moves it to failed from any of these.
 */
import {Loader} from 'native-ui-kit';
import {useEffect, useState, type Ref} from 'react';
import {StyleSheet, View} from 'react-native';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {GenericError} from '@/modules/core/design/states/GenericError';
import {WebView} from '@/platform/webView';
import {isWebPage} from '@/platform/webView/isWebPage';
import type {WebViewHandle, WebViewProps} from '@/platform/webView/types';
import {colors} from '../foundations/tokens';

const UNCOVER_MS = 250;

interface WebPageProps extends Pick<WebViewProps, 'uri' | 'onMessage' | 'testID'> {
  ref: Ref<WebViewHandle>;
}

/** A web page, covered until it has loaded. */
export function WebPage(props: WebPageProps) {
  const {isConnected} = useInternetConnection();
  const [state, setState] = useState<'loading' | 'loaded' | 'shown' | 'failed'>('loading');

  // The cleanup stops the timer when the state changes, so a failure during the wait isn't
  // overwritten by shown.
  useEffect(() => {
    if (state !== 'loaded') return;
    const timer = setTimeout(() => setState('shown'), UNCOVER_MS);
    return () => clearTimeout(timer);
  }, [state]);

  // A browser doesn't tell that a page in a page couldn't be had.
  const isOutOfReach = state === 'loading' && !isConnected;
  // After a failure, a retry mounts a fresh web view. Offline the state is still loading, so the
  // page comes by itself once the connection is back.
  if (state === 'failed' || isOutOfReach || !isWebPage(props.uri)) {
    return <GenericError onPress={() => setState('loading')} />;
  }

  // The web view is mounted beneath the cover because it has to load there. Its load event counts
  // while loading alone, so later loads inside the page don't bring the cover back.
  return (
    <View style={styles.page}>
      <WebView
        {...props}
        onLoad={() => setState((current) => (current === 'loading' ? 'loaded' : current))}
        onFailure={() => setState('failed')}
        onGone={() => setState('failed')}
      />
      {state !== 'shown' && <PageCover />}
    </View>
  );
}

export const PageCover = () => (
  <View style={styles.cover}>
    <Loader size="l" color={colors.primary[500]} />
  </View>
);

const styles = StyleSheet.create({
  page: {flex: 1, overflow: 'hidden'},
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, .5)',
  },
});
