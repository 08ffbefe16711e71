/*
 * Shows content over a dimming backdrop, either in a `SystemModal` covering the screen or in an
 * absolute view over its parent. Both ways render `ModalContent`, which stacks the backdrop
 * beneath the content, hands the back handler to `useSheetFocus` and lets the content rise on
 * mount. Visibility belongs to the caller: presses only call the handlers, and the modal stays
 * until `isVisible` changes.
 */
import {useEffect, useEffectEvent, useState, type ReactNode} from 'react';
import {Animated, Easing, Platform, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {AboveKeyboard} from '../keyboard/AboveKeyboard';
import {colors} from '../theme/colors';
import {noFocusRing} from '../theme/noFocusRing';
import {MAX_COLUMN_WIDTH} from '../theme/sizes';
import {PressLayer} from './PressLayer';
import {isMotionReduced} from './reducedMotion';
import {SystemModal} from './SystemModal';
import {useSheetFocus} from './useSheetFocus';

export interface BackdropModalProps {
  isVisible?: boolean;
  children?: ReactNode;
  /** Places the content; centred with a margin unless it says otherwise. */
  style?: StyleProp<ViewStyle>;
  hasBackdrop?: boolean;
  backdropColor?: string;
  /**
   * Applies to the backdrop layer alone; the content is its sibling and stays opaque.
   */
  backdropOpacity?: number;
  onBackdropPress?: () => void;
  /** The phone's back button or gesture, the browser's escape key. They do the same as a press beside the content. */
  onBackButtonPress?: () => void;
  onDismiss?: () => void;
  /** False takes the modal away at once. */
  fadesOut?: boolean;
  /** Lifts the content above the keyboard. */
  avoidsKeyboard?: boolean;
  /** False shows the content over its parent only. */
  coverScreen?: boolean;
  testID?: string;
  accessibilityLabel?: string;
}

export function BackdropModal({
  isVisible = false,
  coverScreen = true,
  onBackdropPress,
  onBackButtonPress = onBackdropPress,
  onDismiss,
  fadesOut = true,
  testID,
  accessibilityLabel,
  ...otherProps
}: BackdropModalProps) {
  useAndroidDismissal(isVisible, onDismiss);
  // Both handlers were taken out of the props so that one can default to the other and
  // `SystemModal` can use the result; here they are put back for the content.
  const contentProps = {...otherProps, onBackdropPress, onBackButtonPress};

  // Here hiding unmounts the content at once, without a fade, and `fadesOut` has no influence.
  if (!coverScreen) {
    return isVisible ? (
      <View role="dialog" aria-modal aria-label={accessibilityLabel} style={styles.overParent} testID={testID}>
        <ModalContent {...contentProps} fillsParent />
      </View>
    ) : null;
  }

  // Opening fades whatever `fadesOut` says. Only when `isVisible` is false and `fadesOut` is false
  // does the type become 'none'.
  return (
    <SystemModal
      visible={isVisible}
      animationType={isVisible || fadesOut ? 'fade' : 'none'}
      onRequestClose={onBackButtonPress}
      onDismiss={onDismiss}
      testID={testID}
      accessibilityLabel={accessibilityLabel}
    >
      <ModalContent {...contentProps} />
    </SystemModal>
  );
}

/** Android closes a modal without telling. */
function useAndroidDismissal(isVisible: boolean, onDismiss?: () => void) {
  const reportDismissal = useEffectEvent(() => onDismiss?.());

  useEffect(() => {
    if (Platform.OS !== 'android' || !isVisible) return;
    // As a cleanup this runs when `isVisible` turns false, and also when the component is
    // unmounted while visible.
    return () => reportDismissal();
  }, [isVisible]);
}

type ModalContentProps = Pick<
  BackdropModalProps,
  | 'children'
  | 'style'
  | 'hasBackdrop'
  | 'backdropColor'
  | 'backdropOpacity'
  | 'onBackdropPress'
  | 'onBackButtonPress'
  | 'avoidsKeyboard'
>;

/**
 * The column and the content fill the screen above the backdrop. Their `box-none` lets presses on
 * empty space through to the `PressLayer`; without it they would swallow them and
 * `onBackdropPress` would not fire. The children still receive their own presses.
 */
function ModalContent({
  children,
  style,
  hasBackdrop = true,
  backdropColor = colors.neutrals.black,
  backdropOpacity = 0.5,
  onBackdropPress,
  onBackButtonPress,
  avoidsKeyboard = true,
  fillsParent = false,
}: ModalContentProps & {fillsParent?: boolean}) {
  const translateY = useRise();
  const contentRef = useSheetFocus(onBackButtonPress);

  return (
    <AboveKeyboard enabled={avoidsKeyboard} style={styles.screen}>
      {hasBackdrop && (
        <PressLayer onPress={onBackdropPress} style={{backgroundColor: backdropColor, opacity: backdropOpacity}} />
      )}
      <View
        ref={contentRef}
        tabIndex={-1}
        pointerEvents="box-none"
        style={[styles.column, fillsParent && styles.whole]}
      >
        <Animated.View pointerEvents="box-none" style={[styles.content, {transform: [{translateY}]}, style]}>
          {children}
        </Animated.View>
      </View>
    </AboveKeyboard>
  );
}

const RISE = 40;

/** Lets the content come up a little while the modal fades in. */
function useRise() {
  // The lazy initialiser keeps one animated value for the life of the content. With reduced motion
  // it starts at its target of 0, so the animation moves nothing.
  const [translateY] = useState(() => new Animated.Value(isMotionReduced() ? 0 : RISE));

  useEffect(() => {
    const rising = Animated.timing(translateY, {
      toValue: 0,
      duration: 220,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    });
    rising.start();
    return () => rising.stop();
  }, [translateY]);

  return translateY;
}

/**
 * The caller's `style` is merged after `content`, so a sheet can replace the centring and the
 * margin of 20. `whole` lifts the column's width limit when the modal fills its parent.
 */
const styles = StyleSheet.create({
  screen: {flex: 1},
  overParent: {...StyleSheet.absoluteFill, zIndex: 10},
  column: {flex: 1, width: '100%', maxWidth: MAX_COLUMN_WIDTH, alignSelf: 'center', ...noFocusRing},
  whole: {maxWidth: '100%'},
  content: {flex: 1, justifyContent: 'center', margin: 20},
});
