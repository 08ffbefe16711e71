import {isMotionReduced} from 'native-ui-kit/overlays/reducedMotion';
import {useEffect, useRef} from 'react';
import {Animated, type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView} from 'react-native';

const PAUSE_MS = 3000;
const MOVE_MS = 1000;

/** Moves a strip that holds its items twice on by one after the other, without ever reaching its end. */
export function useAutoPlay({step, count}: {step: number; count: number}) {
  const ref = useRef<ScrollView>(null);
  const offset = useRef(0);
  const isHeld = useRef(false);

  useEffect(() => {
    if (isMotionReduced()) return;
    const position = new Animated.Value(0);
    position.addListener(({value}) => ref.current?.scrollTo({x: value, animated: false}));

    const timer = setInterval(() => {
      if (isHeld.current) return;
      const place = Math.round(offset.current / step) % count;
      position.setValue(place * step);
      Animated.timing(position, {toValue: (place + 1) * step, duration: MOVE_MS, useNativeDriver: false}).start();
    }, PAUSE_MS);

    return () => {
      clearInterval(timer);
      position.stopAnimation();
      position.removeAllListeners();
    };
  }, [step, count]);

  const hold = () => {
    isHeld.current = true;
  };
  const release = () => {
    isHeld.current = false;
  };

  return {
    ref,
    snapToInterval: step,
    decelerationRate: 'fast' as const,
    scrollEventThrottle: 16,
    onScroll({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) {
      offset.current = nativeEvent.contentOffset.x;
    },
    onTouchStart: hold,
    onTouchEnd: release,
    // Android takes the touch away when a drag begins.
    onTouchCancel: release,
    onScrollBeginDrag: hold,
    onScrollEndDrag: release,
  };
}
