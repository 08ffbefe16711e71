/*
 * Draws a themed check box that keeps no state of its own: a press just calls onPress, and the
 * tick and colours change once the parent passes a new checked value.
 */
import {Pressable, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {Icon} from '../icons/Icon';
import type {TallimoTheme} from '../theme/theme';
import {touchTarget} from '../theme/touchTarget';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';

interface CheckBoxProps {
  checked?: boolean;
  onPress?: () => void;
  /**
   * Sizes the tick alone; the box stays 16 by 16, so a larger tick outgrows it.
   */
  iconSize?: number;
  /**
   * Applied before the checked or unchecked style, so a border width or colour given here is
   * overridden, and so is a background while checked.
   */
  checkBoxStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  testId?: string;
  accessibilityLabel?: string;
}

export function CheckBox({
  checked = false,
  onPress,
  iconSize = 16,
  checkBoxStyle,
  containerStyle,
  testId = 'checkbox-test-id',
  accessibilityLabel,
}: CheckBoxProps) {
  const {style} = useThemedStyleAdapter(styleCheckBox);

  return (
    <Pressable
      role="checkbox"
      aria-checked={checked}
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      style={touchTarget(16)}
      testID={testId}
    >
      <View style={containerStyle}>
        <View style={[style.box, checkBoxStyle, checked ? style.checked : style.unchecked]}>
          {checked && <Icon name="WhiteCheckIcon" width={iconSize} height={iconSize} />}
        </View>
      </View>
    </Pressable>
  );
}

/**
 * Both states have a border of the same width, so ticking the box doesn't shift what is inside it.
 */
function styleCheckBox({colors, corners, spacing}: TallimoTheme) {
  const {tertiary_600} = colors.tertiary;

  return StyleSheet.create({
    box: {
      width: 16,
      height: 16,
      alignItems: 'center',
      justifyContent: 'center',
      marginTop: spacing.xxxs,
      marginRight: spacing.xs,
      borderRadius: corners.s,
    },
    checked: {borderWidth: 1, borderColor: tertiary_600, backgroundColor: tertiary_600},
    unchecked: {borderWidth: 1, borderColor: colors.neutrals.gray_600},
  });
}
