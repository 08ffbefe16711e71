import {StyleSheet, TouchableOpacity, type StyleProp, type TouchableOpacityProps, type ViewStyle} from 'react-native';
import {Icon, type IconName} from '../icons/Icon';
import {nameIcon} from '../icons/nameIcon';
import {dropShadow} from '../theme/dropShadow';
import {resPx} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {FontTypes} from '../typography/tables';
import {Typography} from '../typography/Typography';

interface FloatButtonProps extends Omit<TouchableOpacityProps, 'style'> {
  icon?: IconName;
  label?: string;
  size?: number;
  bgColor?: string;
  iconColor?: string;
  iconWidth?: number;
  iconHeight?: number;
  borderColor?: string;
  borderWidth?: number;
  widthShadow?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

export function FloatButton({
  icon,
  label,
  size = 48,
  bgColor,
  iconColor,
  iconWidth = 20,
  iconHeight = 20,
  borderColor = 'transparent',
  borderWidth = 0,
  widthShadow = false,
  containerStyle,
  testID = 'float-button',
  ...touchableProps
}: FloatButtonProps) {
  const {style} = useThemedStyleAdapter(createStyles, {
    size,
    bgColor,
    iconColor,
    borderColor,
    borderWidth,
    widthShadow,
    hasLabel: Boolean(label),
  });
  const {color} = style.label;

  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={label || nameIcon(icon)}
      testID={testID}
      {...touchableProps}
      style={[style.button, containerStyle]}
    >
      <Icon name={icon} width={iconWidth} height={iconHeight} fill={color} color={color} testID={`${testID}-icon`} />
      {label ? (
        <Typography variant="m" fontFamily={FontTypes.Bold} numberOfLines={1} textStyle={style.label}>
          {label}
        </Typography>
      ) : null}
    </TouchableOpacity>
  );
}

interface StyleValues {
  size: number;
  bgColor?: string;
  iconColor?: string;
  borderColor: string;
  borderWidth: number;
  widthShadow: boolean;
  hasLabel: boolean;
}

function createStyles({colors, spacing, size, hasLabel, ...values}: TallimoTheme & StyleValues) {
  return StyleSheet.create({
    button: {
      position: 'absolute',
      bottom: spacing.s,
      right: spacing.s,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      minWidth: size,
      maxWidth: '92%',
      minHeight: size,
      paddingHorizontal: resPx(12),
      paddingVertical: resPx(hasLabel ? 10 : 12),
      borderRadius: size / 2,
      borderColor: values.borderColor,
      borderWidth: values.borderWidth,
      backgroundColor: values.bgColor ?? colors.tertiary.tertiary_600,
      ...(values.widthShadow && dropShadow(spacing.l)),
    },
    label: {color: values.iconColor ?? colors.neutrals.white, marginLeft: spacing.xs, flexShrink: 1},
  });
}
