import {Pressable, StyleSheet, type StyleProp, type ViewStyle} from 'react-native';
import {noFocusRing} from '../theme/noFocusRing';

interface PressLayerProps {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Fills its parent and answers presses beside a sheet or bubble; screen readers and the tab key pass it by. */
export function PressLayer({style, ...pressableProps}: PressLayerProps) {
  return <Pressable accessible={false} focusable={false} {...pressableProps} style={[styles.layer, style]} />;
}

const styles = StyleSheet.create({
  // A browser gives a modal's first element the focus, and the whole screen would get a ring.
  layer: {...StyleSheet.absoluteFill, ...noFocusRing},
});
