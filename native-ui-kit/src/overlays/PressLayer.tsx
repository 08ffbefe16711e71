import {Pressable, StyleSheet} from 'react-native';
import {forgetLastPress} from './guardLastPress';
import type {PressLayerProps} from './PressLayerProps';

/** Fills its parent and answers presses beside a sheet or bubble; screen readers and keyboards pass it by. */
export function PressLayer({onPress, style, testID}: PressLayerProps) {
  const press = () => {
    forgetLastPress();
    onPress?.();
  };
  return (
    <Pressable
      accessible={false}
      focusable={false}
      onPress={press}
      style={[StyleSheet.absoluteFill, style]}
      testID={testID}
    />
  );
}
