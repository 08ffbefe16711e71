/*
 * Gives browsers the same pulse as CSS keyframes, where the alternate direction plays the way back
 * from 0.5 to 1.
 */
import {View, type ViewProps, type ViewStyle} from 'react-native';

const pulsing = {
  animationKeyframes: {from: {opacity: 1}, to: {opacity: 0.5}},
  animationDuration: '0.8s',
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
} as ViewStyle;

export function Pulse({style, ...viewProps}: ViewProps) {
  return <View {...viewProps} style={[style, pulsing]} />;
}
