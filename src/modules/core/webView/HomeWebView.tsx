/*
 * Frames a web page with a row that closes it, and takes over the phone's back press. An address
 * has to pass `isWebPage` before it reaches the web view; one that doesn't shows an error, and no
 * address at all shows the children. The row stands outside this choice, so the user can leave in
 * each of the three cases. A ref joins the back press to the page that is drawn.
 */
import {useNavigation} from '@react-navigation/native';
import {Icon, Typography} from 'native-ui-kit';
import {useLayoutEffect, useRef, type ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {TallimoTheme} from '@/modules/core/design/legacy/appTheme';
import {GenericError} from '@/modules/core/design/states/GenericError';
import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';
import {useBackPress} from '@/modules/core/navigation/useBackPress';
import {isWebPage} from '@/platform/webView/isWebPage';
import type {WebViewHandle} from '@/platform/webView/types';
import {OnlineWebView} from './OnlineWebView';

interface HomeWebViewProps {
  /**
   * An empty text counts as no link, so the children show for it too.
   */
  externalLink?: string;
  title?: string;
  /** Shown while there is no link yet. */
  children?: ReactNode;
}

/** A web page over the whole screen, closed by the row above it instead of the stack's header. */
export function HomeWebView({externalLink, title, children}: HomeWebViewProps) {
  const navigation = useNavigation();
  const {home} = useLanguageContext();
  const {top} = useSafeAreaInsets();
  const {isConnected} = useInternetConnection();
  const page = useRef<WebViewHandle>(null);

  // A layout effect runs before the screen is painted, so the stack's header doesn't show for a
  // moment first.
  useLayoutEffect(() => navigation.setOptions({headerShown: false}), [navigation]);

  // Back moves within the page and, with `true`, counts as handled even on the first page; leaving
  // is up to the row above. While no page is drawn the ref is null and the press does nothing.
  useBackPress(() => {
    page.current?.goBack();
    return true;
  });

  // The error comes without a retry, because the same address would fail the same check again.
  const renderPage = (address: string) =>
    isWebPage(address) ? (
      <OnlineWebView ref={page} uri={address} title={title} testID="webview-income" />
    ) : (
      <GenericError />
    );

  return (
    // The offline banner covers the top of the phone itself.
    <View style={[styles.screen, {paddingTop: isConnected ? top : 0}]}>
      <Pressable role="button" testID="close-button" style={styles.closeButton} onPress={navigation.goBack}>
        <Icon name="CloseIcon" width={15} height={15} fill={TallimoTheme.PALETTE.black} />
        <Typography fontWeight="800" textStyle={styles.closeText}>
          {home.homeWebView.closeButton}
        </Typography>
      </Pressable>
      {externalLink ? renderPage(externalLink) : children}
    </View>
  );
}

const {WIDTH, HEIGHT, FONT_SIZE, PALETTE} = TallimoTheme;

/**
 * The row is at least 44 high, enough for a finger although its icon measures 15.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: PALETTE.white},
  closeButton: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    minHeight: 44,
    paddingHorizontal: WIDTH.sm,
    paddingVertical: HEIGHT.sm,
  },
  closeText: {marginLeft: HEIGHT.sm, fontSize: FONT_SIZE.m, color: PALETTE.black},
});
