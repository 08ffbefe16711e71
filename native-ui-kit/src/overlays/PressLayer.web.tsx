import {StyleSheet, View, type ViewProps} from 'react-native';
import type {PressLayerProps} from './PressLayerProps';

/** A pressable would take the focus of a sheet that opens, and the next Enter would close it again. */
export function PressLayer({onPress, style, testID}: PressLayerProps) {
  const clickProps = {onClick: () => onPress?.()} as ViewProps;
  return <View {...clickProps} style={[StyleSheet.absoluteFill, style]} testID={testID} />;
}
