/*
 * Rotates its children by looping one animated value from 0 to 1 and mapping it to degrees. The
 * loop starts on mount and stops on unmount.
 */
import {useEffect, useState, type ReactNode} from 'react';
import {Animated, Easing} from 'react-native';

const TURN_MS = 900;

/** Turns its content for as long as it is shown. */
export function Spin({children}: {children: ReactNode}) {
  const [turn] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // 0 and 360 degrees look alike, so the restart of each round can't be seen.
    const spinning = Animated.loop(
      Animated.timing(turn, {toValue: 1, duration: TURN_MS, easing: Easing.linear, useNativeDriver: true}),
    );
    spinning.start();
    return () => spinning.stop();
  }, [turn]);

  const rotate = turn.interpolate({inputRange: [0, 1], outputRange: ['0deg', '360deg']});
  return <Animated.View style={{flex: 1, transform: [{rotate}]}}>{children}</Animated.View>;
}
