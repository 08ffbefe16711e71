/*
 * Draws a check box whose tick icon can be swapped and which can be disabled. It holds no state:
 * the parent passes checked, which picks the colours in the style factory and decides whether the
 * icon is drawn.
 */
import {Pressable, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {Icon, type IconV2Name} from '../icons/secondSet/Icon';
import type {TallimoTheme} from '../theme/theme';
import {touchTarget} from '../theme/touchTarget';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';

export interface CheckBoxV2Props {
  checked?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Comes after the themed box style, so it can override the colours of either state.
   */
  checkBoxStyle?: StyleProp<ViewStyle>;
  iconName?: IconV2Name;
  iconSize?: number;
  iconColor?: string;
  iconStyle?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
  'aria-labelledby'?: string;
}

export function CheckBoxV2({
  checked = false,
  containerStyle,
  checkBoxStyle,
  iconName = 'CheckIcon',
  iconSize = 10,
  iconColor = 'white',
  iconStyle,
  testID = 'checkbox-test-id',
  ...touchProps
}: CheckBoxV2Props) {
  // The colours depend on checked, so it is handed to the factory beside the theme.
  const {style} = useThemedStyleAdapter(createStyles, {checked});

  return (
    <Pressable role="checkbox" aria-checked={checked} style={touchTarget(BOX)} testID={testID} {...touchProps}>
      <View style={containerStyle}>
        <View style={[style.box, checkBoxStyle]}>
          {checked && <Icon name={iconName} width={iconSize} height={iconSize} fill={iconColor} style={iconStyle} />}
        </View>
      </View>
    </Pressable>
  );
}

/**
 * Shared by the touch target and the drawn box, so that both change together. It may stand below
 * the component because it is read when that renders, after the module has loaded.
 */
const BOX = 20;

function createStyles({colors, corners, spacing, checked}: TallimoTheme & {checked: boolean}) {
  const {tertiary_600} = colors.tertiary;

  return StyleSheet.create({
    box: {
      width: BOX,
      height: BOX,
      alignItems: 'center',
      justifyContent: 'center',
      marginTop: spacing.xxxs,
      marginRight: spacing.xs,
      borderWidth: 2,
      borderRadius: corners.s,
      borderColor: checked ? tertiary_600 : colors.neutrals.gray_600,
      backgroundColor: checked ? tertiary_600 : undefined,
    },
  });
}
