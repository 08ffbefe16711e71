/*
 * Draws an icon in the first form that applies: an empty view without a drawing, a centred flag,
 * the bare drawing, or a round button that can be pressed. The first three return early, so
 * `onPress`, the label, the test id and the container style count only for the button.
 */
import type {DrawingProps} from 'native-ui-kit/icons/Canvas';
import type {ComponentType} from 'react';
import {StyleSheet, TouchableHighlight, View, type StyleProp, type ViewStyle} from 'react-native';
import {theme} from './theme';

const {HEIGHT, PALETTE} = theme.TallimoTheme;

export interface IconButtonProps {
  icon?: ComponentType<DrawingProps>;
  /**
   * Only compared with `Mexico`; any other name changes nothing.
   */
  name?: string;
  color?: string;
  /** Diameter of the button, or the size of the bare drawing. */
  height?: number;
  /**
   * Width of the drawing inside the button; the bare drawing takes `height` for both sides.
   */
  iconWidth?: number;
  padding?: number;
  border?: boolean;
  backgroundColor?: string;
  /** False draws the icon without its button. */
  container?: boolean;
  /** Places the button; its size and look stay as the other values say. */
  containerStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
  onPress?: () => void;
  testId?: string;
  accessibilityLabel?: string;
}

export function IconButton({
  icon: Drawing,
  name,
  color,
  height = HEIGHT.l * 1.5,
  iconWidth,
  padding,
  border = false,
  backgroundColor = 'rgba(0, 0, 0, 0)',
  container = true,
  containerStyle,
  disabled = false,
  onPress,
  testId,
  accessibilityLabel,
}: IconButtonProps) {
  if (!Drawing) return <View />;

  // A flag is only looked at.
  if (name === 'Mexico') {
    return (
      <View style={styles.centred}>
        <Drawing height={height} fill={color} color={color} />
      </View>
    );
  }

  if (!container) return <Drawing width={height} height={height} fill={color} color={color} />;

  // Half the height is enough for a circle and the padding only adds to it: 40 with a padding of 4
  // gives 24.
  const ownStyle: ViewStyle = {
    borderWidth: border ? 1.7 : 0,
    borderColor: color,
    width: height,
    height,
    borderRadius: height / 2 + (padding ?? 0),
    backgroundColor,
    padding,
    zIndex: 1,
  };

  // `ownStyle` comes last, so that a caller's style cannot change the size or the round shape. The
  // drawing gets 0.47 of the diameter, 18.8 for a button of 40.
  return (
    <TouchableHighlight
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      underlayColor={PALETTE.transparent}
      disabled={disabled}
      onPress={onPress}
      testID={testId}
      style={[styles.centred, containerStyle, ownStyle]}
    >
      <Drawing width={iconWidth} height={height * 0.47} fill={color} color={color} />
    </TouchableHighlight>
  );
}

const styles = StyleSheet.create({centred: {alignItems: 'center', justifyContent: 'center'}});
