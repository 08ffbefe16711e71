import {useEffect, useState, type ReactNode} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import Svg, {Circle} from 'react-native-svg';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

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
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(progress, {toValue: fill, duration: 500, useNativeDriver: false}).start();
  }, [progress, fill]);

  const radius = (size - lineWidth) / 2;
  const length = 2 * Math.PI * radius;
  const ring = {cx: size / 2, cy: size / 2, r: radius, fill: 'none', strokeWidth: lineWidth};

  return (
    <View style={[styles.place, {width: size, height: size}]}>
      <Svg width={size} height={size} style={styles.ring}>
        <Circle {...ring} stroke={trackColor} />
        <AnimatedCircle
          {...ring}
          stroke={color}
          strokeLinecap="round"
          strokeDasharray={length}
          strokeDashoffset={progress.interpolate({inputRange: [0, 100], outputRange: [length, 0]})}
        />
      </Svg>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  place: {alignItems: 'center', justifyContent: 'center'},
  // It starts at the top.
  ring: {position: 'absolute', transform: [{rotate: '-90deg'}]},
});
