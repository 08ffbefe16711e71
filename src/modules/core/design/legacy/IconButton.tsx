import type {DrawingProps} from 'native-ui-kit/icons/Canvas';
import type {ComponentType} from 'react';
import {StyleSheet, TouchableHighlight, type StyleProp, type ViewStyle} from 'react-native';

interface IconButtonProps {
  icon: ComponentType<DrawingProps>;
  color?: string;
  /** Diameter of the button. */
  height: number;
  padding?: number;
  backgroundColor?: string;
  /** Places the button; its size and look stay as the other values say. */
  containerStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
  accessibilityLabel?: string;
}

/** The round icon button of the older screens. */
export function IconButton({
  icon: Drawing,
  color,
  height,
  padding = 0,
  backgroundColor,
  containerStyle,
  onPress,
  accessibilityLabel,
}: IconButtonProps) {
  const look: ViewStyle = {
    width: height,
    height,
    borderRadius: height / 2 + padding,
    backgroundColor,
    padding,
    zIndex: 1,
  };

  return (
    <TouchableHighlight
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      underlayColor="transparent"
      onPress={onPress}
      style={[styles.centred, containerStyle, look]}
    >
      <Drawing height={height * 0.47} fill={color} color={color} />
    </TouchableHighlight>
  );
}

const styles = StyleSheet.create({centred: {alignItems: 'center', justifyContent: 'center'}});
