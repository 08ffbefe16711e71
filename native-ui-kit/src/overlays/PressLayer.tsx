import {Pressable, StyleSheet} from 'react-native';
import type {PressLayerProps} from './PressLayerProps';

/** Fills its parent and answers presses beside a sheet or bubble; screen readers and keyboards pass it by. */
export function PressLayer({style, ...pressableProps}: PressLayerProps) {
  return <Pressable accessible={false} focusable={false} {...pressableProps} style={[StyleSheet.absoluteFill, style]} />;
}
