import {Pressable, StyleSheet} from 'react-native';
import type {PressLayerProps} from './PressLayerProps';

/** Fills its parent and answers presses beside a sheet or bubble; screen readers and keyboards pass it by. */
export function PressLayer({style, ...pressProps}: PressLayerProps) {
  return <Pressable accessible={false} focusable={false} {...pressProps} style={[StyleSheet.absoluteFill, style]} />;
}
