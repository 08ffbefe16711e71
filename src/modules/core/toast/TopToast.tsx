/*
 * Draws the one toast of useToastStore as a bar that slides down from the top edge and back up.
 * Toast keeps a copy of the last open toast, because the store empties the title and resets the
 * type at the moment of closing, while SlidingToast still has to draw them on the way out. When
 * that slide has finished, onClosed drops the copy and the bar unmounts.
 */
import {FontTypes, resPx, TopAlert, useTheme} from 'native-ui-kit';
import {IN_WINDOW} from 'native-ui-kit/layout/inWindow';
import {useEffect, useState} from 'react';
import {Animated, Platform, StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useStatusBarColor} from '@/modules/core/design/useStatusBarColor';
import {useToastStore, type ToastState} from './useToast';

/** Draws the app's toast above every screen. */
export function Toast() {
  const toast = useToastStore((store) => store.toast);
  // The copy is updated during render, and only for a toast object not yet copied, which keeps the
  // render from repeating endlessly. The turn survives when the copy is dropped, so a later toast
  // still gets a new number.
  const [last, setLast] = useState<{toast?: ToastState; turn: number}>({turn: 0});

  // The toast that closes is still drawn while it slides out.
  if (toast.isOpen && toast !== last.toast) setLast({toast, turn: last.turn + 1});

  return last.toast ? (
    <SlidingToast
      toast={last.toast}
      turn={last.turn}
      isOpen={toast.isOpen}
      onClosed={() => setLast({turn: last.turn})}
    />
  ) : null;
}

interface SlidingToastProps {
  toast: ToastState;
  turn: number;
  isOpen: boolean;
  onClosed: () => void;
}

function SlidingToast({toast, turn, isOpen, onClosed}: SlidingToastProps) {
  const {info, success, danger, warning} = useTheme().theme.colors.semantic;
  const {top} = useSafeAreaInsets();
  const [position] = useState(() => new Animated.Value(0));
  // A first estimate until onLayout reports the real height, which is larger when the text needs
  // more room.
  const [height, setHeight] = useState(resPx(56) + top);
  const background = {
    info: info.info_300,
    success: success.success_300,
    danger: danger.danger_300,
    warn: warning.warning_300,
  }[toast.type];

  useEffect(() => {
    // The slide starts from wherever the position stands, so a toast that opens while the bar is
    // leaving turns it around without a jump.
    const slide = Animated.timing(position, {
      toValue: isOpen ? 1 : 0,
      duration: 250,
      useNativeDriver: Platform.OS !== 'web',
    });
    // Stopping a slide also calls this, with finished false. Without that check, a close
    // interrupted by a new toast would drop the copy that is being shown.
    slide.start(({finished}) => {
      if (finished && !isOpen) onClosed();
    });
    return () => slide.stop();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- only opening and closing move it
  }, [isOpen]);

  // The color is given up as soon as the closing starts, not at the end of the slide.
  useStatusBarColor(isOpen ? background : undefined);

  // At 0 the bar lies its full height above the edge, at 1 it is in place: with a height of 90, a
  // position of 0.5 gives -45.
  const translateY = position.interpolate({inputRange: [0, 1], outputRange: [-height, 0]});

  return (
    <Animated.View
      style={[styles.overlay, {backgroundColor: background, transform: [{translateY}]}]}
      onLayout={({nativeEvent}) => setHeight(nativeEvent.layout.height)}
    >
      <TopAlert
        // The same text is said again for a second toast.
        key={turn}
        isUrgent
        type={toast.type}
        text={toast.title}
        description={toast.description}
        fontFamily={FontTypes.NunitoSemiBold}
        descriptionFontFamily={FontTypes.Regular}
        containerStyle={{
          minHeight: resPx(56) + top,
          paddingTop: resPx(8) + top,
          paddingBottom: resPx(8),
          paddingLeft: resPx(12),
          paddingRight: resPx(8),
        }}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // It has nothing to press, and must not keep anybody from the back arrow under it.
  overlay: {position: IN_WINDOW, top: 0, left: 0, right: 0, zIndex: 100, pointerEvents: 'none'},
});
