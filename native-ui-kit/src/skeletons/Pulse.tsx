/*
 * Runs an endless fade of a wrapper view, from 1 to 0.5 and back at 800 ms each way, until it
 * unmounts.
 */
import {useEffect, useState} from 'react';
import {Animated, type ViewProps} from 'react-native';

const BEAT_MS = 800;

/** Fades its content a little and back while something loads. */
export function Pulse({style, ...viewProps}: ViewProps) {
  // Made once in state, so re-renders keep the value that the loop drives.
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    const fadeTo = (toValue: number) => Animated.timing(opacity, {toValue, duration: BEAT_MS, useNativeDriver: true});
    const pulsing = Animated.loop(Animated.sequence([fadeTo(0.5), fadeTo(1)]));
    pulsing.start();
    return () => pulsing.stop();
  }, [opacity]);

  return <Animated.View {...viewProps} style={[style, {opacity}]} />;
}
