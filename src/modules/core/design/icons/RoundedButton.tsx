import {Loader, resPx, Typography, TypographyFontWeight, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactElement} from 'react';
import {StyleSheet, TouchableOpacity, View, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';
import {AppIcon} from './AppIcon';
import type {AppIconName} from './Icons';

interface RoundedButtonProps extends Partial<ButtonLook> {
  icon?: AppIconName | ReactElement;
  iconSize?: number;
  iconColor?: string;
  label?: string | ReactElement;
  isLoading?: boolean;
  onPress?: () => void;
  /** Names a button that has no label. */
  accessibilityLabel?: string;
  containerStyle?: StyleProp<ViewStyle>;
  iconContainerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A round button with an icon and, below it, a short label. */
export function RoundedButton({
  icon,
  iconSize,
  iconColor,
  label,
  size = 48,
  bgColor,
  borderWidth,
  borderColor,
  disabled = false,
  isLoading = false,
  onPress,
  accessibilityLabel,
  containerStyle,
  iconContainerStyle,
  textStyle,
}: RoundedButtonProps) {
  const {style} = useThemedStyleAdapter(createStyles, {size, bgColor, borderWidth, borderColor, disabled});

  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      aria-busy={isLoading}
      disabled={disabled}
      onPress={onPress}
      testID="rounded-button"
    >
      <View style={[style.column, containerStyle]}>
        {isLoading ? (
          <View style={style.circle}>
            <Loader size="m" />
          </View>
        ) : (
          <View style={[style.circle, iconContainerStyle]}>
            {typeof icon === 'string' ? (
              <AppIcon
                name={icon}
                size={iconSize}
                color={disabled ? style.disabledText.color : iconColor}
                testID="icon"
              />
            ) : (
              icon
            )}
          </View>
        )}
        {typeof label === 'string' ? (
          <Typography
            variant="s"
            fontWeight={TypographyFontWeight.Bold}
            numberOfLines={1}
            textStyle={[style.label, textStyle, disabled && style.disabledText]}
          >
            {label}
          </Typography>
        ) : (
          label
        )}
      </View>
    </TouchableOpacity>
  );
}

interface ButtonLook {
  /** Diameter in the design's units. */
  size: number;
  bgColor: string;
  borderWidth: number;
  borderColor: string;
  disabled: boolean;
}

function createStyles({
  colors: {neutrals},
  spacing,
  size,
  bgColor = neutrals.white,
  borderWidth = 2,
  borderColor = neutrals.gray_900,
  disabled,
}: TallimoTheme & Partial<ButtonLook> & {size: number}) {
  const diameter = resPx(size);

  return StyleSheet.create({
    column: {alignItems: 'center'},
    circle: {
      width: diameter,
      height: diameter,
      borderRadius: diameter / 2,
      borderWidth: disabled ? 0 : borderWidth,
      borderColor,
      backgroundColor: disabled ? neutrals.gray_400 : bgColor,
      alignItems: 'center',
      justifyContent: 'center',
    },
    label: {marginTop: spacing.xxxs, color: neutrals.gray_900},
    disabledText: {color: neutrals.gray_600},
  });
}
