import {resPx, useTheme} from 'native-ui-kit';
import {useEffect, useState} from 'react';
import {Animated, Platform, StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {statusBar} from '@/platform/statusBar';
import {getToastColors, ToastCard} from './ToastCard';
import {useToastStore, type ToastState} from './useToast';

/** Draws the app's toast above every screen. */
export function Toast() {
  const toast = useToastStore((store) => store.toast);
  const [lastToast, setLastToast] = useState<ToastState>();

  // The toast that closes is still drawn while it slides out.
  if (toast.isOpen && toast !== lastToast) setLastToast(toast);

  return lastToast ? (
    <SlidingToast toast={lastToast} isOpen={toast.isOpen} onClosed={() => setLastToast(undefined)} />
  ) : null;
}

interface SlidingToastProps {
  toast: ToastState;
  isOpen: boolean;
  onClosed: () => void;
}

function SlidingToast({toast, isOpen, onClosed}: SlidingToastProps) {
  const {colors} = useTheme().theme;
  const {top} = useSafeAreaInsets();
  const [position] = useState(() => new Animated.Value(0));
  const {background} = getToastColors(colors, toast.type);
  const height = resPx(56) + top;

  useEffect(() => {
    const slide = Animated.timing(position, {
      toValue: isOpen ? 1 : 0,
      duration: 250,
      useNativeDriver: Platform.OS !== 'web',
    });
    slide.start(({finished}) => {
      if (finished && !isOpen) onClosed();
    });
    return () => slide.stop();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- only opening and closing move it
  }, [isOpen]);

  useEffect(() => {
    if (isOpen) statusBar.set({backgroundColor: background, content: 'dark'});
  }, [isOpen, background]);

  const translateY = position.interpolate({inputRange: [0, 1], outputRange: [-height, 0]});

  return (
    <Animated.View style={[styles.overlay, {transform: [{translateY}]}]}>
      <ToastCard
        type={toast.type}
        title={toast.title}
        description={toast.description}
        cardStyle={{minHeight: height, paddingTop: top, paddingLeft: resPx(12), paddingRight: resPx(8)}}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({overlay: {position: 'absolute', top: 0, left: 0, right: 0, zIndex: 100}});
