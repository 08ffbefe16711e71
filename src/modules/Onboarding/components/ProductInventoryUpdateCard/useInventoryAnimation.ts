/*
 * Plays one sequence of about 1.8 seconds for a change of stock: swell in 300 ms, pause for 400,
 * slide over 800, shrink in 300. One animated value drives size and shadow, the other the numbers,
 * and the returned styles are derived from them.
 */
import {useEffect, useState} from 'react';
import {Animated, Easing, Platform} from 'react-native';

interface StockChange {
  previousQuantity: number;
  newQuantity: number;
  /** How far the column of numbers moves up. */
  distance: number;
}

/**
 * The native driver doesn't exist on web, so there the animation runs in JavaScript.
 */
const useNativeDriver = Platform.OS !== 'web';

/** Swells the badge with the stock, counts down in it, and lets it shrink again. */
export function useInventoryAnimation({previousQuantity, newQuantity, distance}: StockChange) {
  const [pulse] = useState(() => new Animated.Value(0));
  const [slide] = useState(() => new Animated.Value(0));

  // A new pair of quantities runs the effect again; the cleanup stops the running sequence first,
  // so two never drive the same values.
  useEffect(() => {
    const animation = Animated.sequence([
      Animated.timing(pulse, {toValue: 1, duration: 300, useNativeDriver}),
      Animated.delay(400),
      Animated.timing(slide, {toValue: 1, duration: 800, easing: Easing.out(Easing.cubic), useNativeDriver}),
      Animated.timing(pulse, {toValue: 0, duration: 300, useNativeDriver}),
    ]);
    animation.start();
    return () => animation.stop();
  }, [pulse, slide, previousQuantity, newQuantity]);

  return {
    animatedStyle: {transform: [{scale: pulse.interpolate({inputRange: [0, 1], outputRange: [1, 1.1]})}]},
    shadowStyle: {opacity: pulse.interpolate({inputRange: [0, 1], outputRange: [0.2, 0.4]})},
    slideStyle: {
      opacity: slide.interpolate({inputRange: [0, 0.1, 0.9, 1], outputRange: [1, 0.8, 0.8, 1]}),
      transform: [{translateY: slide.interpolate({inputRange: [0, 1], outputRange: [0, -distance]})}],
    },
  };
}
