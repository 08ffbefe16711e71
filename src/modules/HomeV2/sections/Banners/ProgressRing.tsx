/*
 * Draws two circles on top of each other, a full track and a dashed arc, with the children in the
 * middle. An animation counts from 0 to the fill and puts each value in state, which redraws the
 * arc.
 */
import {Canvas} from 'native-ui-kit/icons/Canvas';
import {useEffect, useState, type ReactNode} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {Circle} from 'react-native-svg';

interface ProgressRingProps {
  /** In percent. */
  fill: number;
  size: number;
  lineWidth: number;
  color: string;
  trackColor: string;
  children?: ReactNode;
}

/** A ring that fills up to its value when it appears. */
export function ProgressRing({fill, size, lineWidth, color, trackColor, children}: ProgressRingProps) {
  const [shownFill, setShownFill] = useState(0);
  // A new fill stops the running animation and starts again from 0.
  useEffect(() => {
    const progress = new Animated.Value(0);
    progress.addListener(({value}) => setShownFill(value));
    Animated.timing(progress, {toValue: fill, duration: 500, useNativeDriver: false}).start();
    return () => progress.stopAnimation();
  }, [fill]);

  // A stroke is centred on its path, so half a line width on each side has to fit within the size.
  const radius = (size - lineWidth) / 2;
  // One dash as long as the circle, shifted back by the unfilled share: at length 118 and fill 15
  // the shift is about 100, leaving 18 visible.
  const length = 2 * Math.PI * radius;
  const ring = {cx: size / 2, cy: size / 2, r: radius, fill: 'none', strokeWidth: lineWidth};

  return (
    <View style={[styles.place, {width: size, height: size}]}>
      <View style={styles.ring}>
        <Canvas size={[size, size]}>
          <Circle {...ring} stroke={trackColor} />
          <Circle
            {...ring}
            stroke={color}
            strokeLinecap="round"
            strokeDasharray={length}
            strokeDashoffset={length * (1 - shownFill / 100)}
          />
        </Canvas>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  place: {alignItems: 'center', justifyContent: 'center'},
  // It starts at the top.
  ring: {position: 'absolute', transform: [{rotate: '-90deg'}]},
});
