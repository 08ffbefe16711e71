import {StyleSheet, View, type ViewProps} from 'react-native';
import {forgetLastPress} from './guardLastPress';
import type {PressLayerProps} from './PressLayerProps';

/** A pressable would take the focus of a sheet that opens, and the next Enter would close it again. */
export function PressLayer({onPress, style, testID}: PressLayerProps) {
  const press = () => {
    forgetLastPress();
    onPress?.();
  };
  const clickProps = {onClick: press} as ViewProps;
  return <View {...clickProps} style={[StyleSheet.absoluteFill, style]} testID={testID} />;
}
