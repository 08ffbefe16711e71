/*
 * Chooses what a banner opens by the parameters of its route. A link that contains the address of
 * the terminal offer gives way to one built for the user, any other link goes to the web view as
 * it is, and without a link the picture and text are drawn here. The screen itself counts the
 * attempts, so that a retry can replace the whole terminal page.
 */
import {Typography} from 'native-ui-kit';
import {useState} from 'react';
import {Image, ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {TallimoTheme} from '@/modules/core/design/legacy/appTheme';
import {GenericError} from '@/modules/core/design/states/GenericError';
import {LoadingSpinner} from '@/modules/core/design/states/LoadingSpinner';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {HomeWebView} from './HomeWebView';
import {posLink} from './posLink';
import {useGetPOSUrl} from './useGetPOSUrl';

/** What a banner of the home screen leads to: a web page, or its own picture and text. */
export function DetailBanner({route, testID}: ScreenProps<'DetailBanner'> & {testID?: string}) {
  const {height} = useWindowDimensions();
  const {bottom} = useSafeAreaInsets();
  const [attempt, setAttempt] = useState(0);
  // The screen may be opened without parameters: all four are then undefined, and the picture and
  // text are what is left to draw.
  const {externalLink, imageUrl, title, description} = route.params ?? {};

  // Only a part of the link has to match, so one with `?from=home` after it is recognized too. A
  // retry changes the key from 0 to 1, and React mounts the page anew instead of keeping the state
  // of the failed attempt.
  if (externalLink?.includes(posLink)) {
    return <TerminalPage key={attempt} onRetry={() => setAttempt(attempt + 1)} />;
  }
  if (externalLink) return <HomeWebView externalLink={externalLink} title={title} />;

  // In a window 800 high the picture takes 120. The text scrolls below it and ends clear of the
  // phone's navigation bar, or `HEIGHT.m` from the edge where that is more.
  return (
    <View testID={testID} style={styles.banner}>
      <Image source={{uri: imageUrl}} resizeMode="stretch" style={{height: height * 0.15}} alt="" />
      <View style={styles.text}>
        <Typography role="heading" fontWeight="800" textStyle={styles.title}>
          {title}
        </Typography>
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{paddingBottom: Math.max(bottom, HEIGHT.m)}}
        >
          <Typography textStyle={styles.description}>{description}</Typography>
        </ScrollView>
      </View>
    </View>
  );
}

/** Where the store buys a card terminal. Its address is made for the signed-in user. */
function TerminalPage({onRetry}: {onRetry: () => void}) {
  const {posURL, isError} = useGetPOSUrl();

  // A missing `posURL` is passed on as it is, which makes the children show. The parameter is
  // joined with `&` because the address already has its `?token=`.
  return (
    <HomeWebView externalLink={posURL && `${posURL}&showModalCrossell=true`}>
      {isError ? <GenericError onPress={onRetry} /> : <LoadingSpinner />}
    </HomeWebView>
  );
}

/**
 * The components above use these as well, which works because they run only after the whole module
 * has loaded.
 */
const {WIDTH, HEIGHT, FONT_SIZE, PALETTE} = TallimoTheme;

const styles = StyleSheet.create({
  banner: {flex: 1},
  text: {flex: 1, paddingHorizontal: WIDTH.m, paddingTop: HEIGHT.m},
  title: {marginBottom: HEIGHT.xs, fontSize: FONT_SIZE.m, color: PALETTE.secondary},
  description: {fontSize: FONT_SIZE.m, textAlign: 'justify', color: PALETTE.neutrals.neutralsGray500},
});
