/*
 * Draws a card that slides in from the top edge and leaves after a press, a swipe, Escape, the
 * close button or a timeout. The parent calls show through the ref; PushPopup holds the one
 * current message and mounts a fresh Popup for it. Every way out goes through close, which slides
 * the card away first and only then reports back, so that the message is dropped from state once
 * it is out of view.
 */
import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {dropShadow} from 'native-ui-kit/theme/dropShadow';
import {joinSpoken} from 'native-ui-kit/typography/spokenState';
import {useAnnouncement} from 'native-ui-kit/typography/useAnnouncement';
import {useEffect, useEffectEvent, useImperativeHandle, useState, type Ref} from 'react';
import {Animated, Image, PanResponder, Platform, Pressable, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {CloseIcon} from '@/modules/core/design/CloseIcon';
import {useIconLabels} from '@/modules/core/design/useIconLabels';
import {useEscape} from './useEscape';

interface Message {
  title?: string;
  body: string;
  onPress: () => void;
}

export interface PushPopupHandle {
  show(message: Message): void;
}

/** Shows a push message over the app, a newer one in place of the last. */
export function PushPopup({ref}: {ref: Ref<PushPopupHandle>}) {
  const [shown, setShown] = useState<Message & {id: number}>();

  useImperativeHandle(ref, () => ({
    // The id is the key of Popup, so a message that replaces another goes from 1 to 2 and gets its
    // own animation, timer and swipe. After a close the count restarts at 1, which is fine because
    // no Popup is mounted then.
    show: (message) => setShown((last) => ({...message, id: (last?.id ?? 0) + 1})),
  }));

  if (!shown) return null;
  // Compares by identity: a card that reports its end late must not remove a newer message that
  // has taken its place.
  const handleClosed = () => setShown((current) => (current === shown ? undefined : current));
  return <Popup key={shown.id} {...shown} onClosed={handleClosed} />;
}

const SHOWN_MS = 100_010;
const SWIPE_DISTANCE = 30;
/** Far enough for the longest message to leave the screen. */
const HIDDEN = -resPx(300);

function Popup({title, body, onPress, onClosed}: Message & {onClosed: () => void}) {
  const {top} = useSafeAreaInsets();
  const {style} = useThemedStyleAdapter(createStyles, {top});
  const labels = useIconLabels();
  const spoken = useAnnouncement(joinSpoken(title, body), {isUrgent: true});
  // Starts out of view, and is kept in state so that re-renders don't reset the position.
  const [offset] = useState(() => new Animated.Value(HIDDEN));

  const slide = (toValue: number) =>
    Animated.timing(offset, {toValue, duration: 300, useNativeDriver: Platform.OS !== 'web'});
  const close = () => slide(HIDDEN).start(onClosed);

  // Created once, with the close of the first render. That one stays valid because the key ties a
  // Popup to a single message.
  const [swipe] = useState(() => createSwipe({offset, onAway: close, onBack: () => slide(0).start()}));
  useEscape(close);

  // Returns the timer, so that the effect below can clear it if the card is unmounted earlier, for
  // instance by a newer message.
  const open = useEffectEvent(() => {
    slide(0).start();
    return setTimeout(close, SHOWN_MS);
  });

  useEffect(() => {
    const closing = open();
    return () => clearTimeout(closing);
  }, []);

  // The card starts to leave before the action runs, so onPress needn't close anything.
  const handlePress = () => {
    if (swipe.wasDragged()) return;
    close();
    onPress();
  };

  return (
    <Animated.View {...swipe.panHandlers} {...spoken} style={[style.popup, {transform: [{translateY: offset}]}]}>
      <Pressable role="button" style={style.card} onPress={handlePress}>
        <View style={style.app}>
          <Image source={require('../../../../../assets/icon.png')} style={style.icon} alt="" />
          <Typography variant="s" textStyle={style.appName}>
            Tallimo
          </Typography>
        </View>
        {title && (
          <Typography fontWeight="800" numberOfLines={1}>
            {title}
          </Typography>
        )}
        <Typography numberOfLines={4}>{body}</Typography>
      </Pressable>
      <Pressable role="button" aria-label={labels.close} style={style.close} onPress={close}>
        <CloseIcon />
      </Pressable>
    </Animated.View>
  );
}

interface SwipeOptions {
  offset: Animated.Value;
  onAway: () => void;
  onBack: () => void;
}

function createSwipe({offset, onAway, onBack}: SwipeOptions) {
  // A mouse also clicks on what it has dragged.
  let isDragged = false;
  const {panHandlers} = PanResponder.create({
    // Clears the flag at the start of each touch, and the false it returns leaves taps to the
    // buttons inside. The flag outlives the release, so a press that follows a drag still finds it
    // set.
    onStartShouldSetPanResponderCapture: () => (isDragged = false),
    // A shaky tap isn't a drag: a move of 6 by 8 gives exactly 10 and stays a press, while 8 by 8
    // gives about 11.3 and becomes a swipe.
    onMoveShouldSetPanResponder: (_event, {dx, dy}) => Math.hypot(dx, dy) > 10,
    onPanResponderGrant: () => (isDragged = true),
    // The card follows the finger upwards only; for a dy of 40 the offset stays 0.
    onPanResponderMove: (_event, {dy}) => offset.setValue(Math.min(dy, 0)),
    // Distance counts in any direction, so 40 sideways closes the card although it hasn't moved.
    // At exactly 30 it slides back.
    onPanResponderRelease: (_event, {dx, dy}) => (Math.hypot(dx, dy) > SWIPE_DISTANCE ? onAway() : onBack()),
  });
  return {panHandlers, wasDragged: () => isDragged};
}

const createStyles = ({colors, corners, spacing, top}: TallimoTheme & {top: number}) =>
  StyleSheet.create({
    popup: {position: 'absolute', top: top + spacing.xs, left: spacing.s, right: spacing.s, zIndex: 1000},
    card: {
      gap: spacing.xxs,
      padding: spacing.m,
      borderRadius: corners.l,
      backgroundColor: colors.neutrals.white,
      ...dropShadow(24),
    },
    app: {flexDirection: 'row', alignItems: 'center', gap: spacing.xs},
    close: {
      position: 'absolute',
      top: 0,
      right: 0,
      alignItems: 'center',
      justifyContent: 'center',
      width: resPx(48),
      height: resPx(48),
    },
    icon: {width: resPx(20), height: resPx(20), borderRadius: corners.s},
    appName: {color: colors.neutrals.gray_700},
  });
