import type {ReactNode} from 'react';
import {View, type ViewStyle} from 'react-native';

// The style sheet turns it, so it keeps moving while a script is busy.
const turning = {
  flex: 1,
  animationKeyframes: {from: {transform: 'rotate(0deg)'}, to: {transform: 'rotate(360deg)'}},
  animationDuration: '0.9s',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as ViewStyle;

export function Spin({children}: {children: ReactNode}) {
  return <View style={turning}>{children}</View>;
}
