import {Icon, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {getENV} from '@/modules/core/config/env';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {Modal} from '@/modules/core/design/legacy/Modal';
import {WebView} from '@/platform/webView';
import {useSelectTranslations} from '../hooks/useSelectTranslations';

interface VideoProps {
  title: string;
  /** The id of a video on YouTube. */
  video: string;
}

/** A cover that opens the video in a window. */
export function Video({title, video}: VideoProps) {
  const {T} = useSelectTranslations();
  const {isConnected} = useInternetConnection();
  const [isVisible, setIsVisible] = useState(false);
  const {style} = useThemedStyleAdapter(createStyles);

  const renderPlayer = () => (
    <WebView
      uri={`https://www.youtube-nocookie.com/embed/${encodeURIComponent(video)}?controls=0&playsinline=1`}
      title={title}
      // The player plays only for pages that say who they are.
      headers={{Referer: getENV().WEB_APP_URL}}
      style={style.player}
      testID="help-video"
    />
  );
  const renderOffline = () => (
    <View style={style.offline}>
      <AppIcon name="offline" size={resPx(40)} />
      <Typography textStyle={style.centred}>{T.offline}</Typography>
    </View>
  );

  return (
    <>
      <Pressable role="button" style={style.cover} onPress={() => setIsVisible(true)}>
        <Typography fontWeight="800" color={style.caption.color}>
          {T.video}
        </Typography>
        <View style={style.play}>
          <Icon name="PlayIcon" fill={style.cover.backgroundColor} width={resPx(24)} height={resPx(24)} />
        </View>
      </Pressable>
      <Modal
        isVisible={isVisible}
        setIsVisible={setIsVisible}
        width="95%"
        paddingV={0}
        paddingH={0}
        maxHeight="80%"
        accessibilityLabel={title || T.video}
      >
        <View style={style.window}>
          {title ? (
            <Typography fontWeight="800" textStyle={style.centred}>
              {title}
            </Typography>
          ) : null}
          {isConnected ? renderPlayer() : renderOffline()}
        </View>
      </Modal>
    </>
  );
}

const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    cover: {
      alignItems: 'center',
      gap: spacing.s,
      padding: spacing.m,
      borderRadius: corners.l,
      backgroundColor: colors.secondary.secondary_500,
    },
    caption: {color: colors.neutrals.white},
    play: {padding: spacing.s, borderRadius: resPx(28), backgroundColor: colors.primary.primary_500},
    window: {width: '100%', gap: spacing.m, padding: spacing.m, paddingVertical: spacing.xl},
    centred: {textAlign: 'center'},
    player: {flex: 0, width: '100%', aspectRatio: 16 / 9},
    offline: {alignItems: 'center', gap: spacing.s},
  });
