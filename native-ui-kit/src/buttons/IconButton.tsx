import {
  StyleSheet,
  TouchableOpacity,
  View,
  type StyleProp,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native';
import {Icon, type IconName} from '../icons/Icon';
import {nameIcon} from '../icons/nameIcon';
import {TouchArea} from '../layout/TouchArea';
import {colors} from '../theme/colors';
import {NEARBY_PRESS, SMALLEST_TARGET} from '../theme/touchTarget';
import {Typography} from '../typography/Typography';

interface IconButtonProps extends Omit<TouchableOpacityProps, 'style'> {
  icon?: IconName;
  width?: number;
  iconWidth?: number;
  iconHeight?: number;
  iconColor?: string;
  backgroundColor?: string;
  borderColor?: string;
  borderWidth?: number;
  borderRadius?: number;
  containerStyle?: StyleProp<ViewStyle>;
  /** Shown in a red badge when above 0. */
  quantity?: number;
  dataTestId?: string;
  counterTestId?: string;
}

export function IconButton({
  icon,
  width = 44,
  iconWidth,
  iconHeight,
  iconColor,
  backgroundColor = colors.neutrals.white,
  borderColor = backgroundColor,
  borderWidth = 1,
  borderRadius = 22,
  containerStyle,
  quantity = 0,
  dataTestId = 'icon-button-test-id',
  counterTestId = 'icon-button-counter-test-id',
  accessibilityLabel = nameIcon(icon),
  ...touchableProps
}: IconButtonProps) {
  const isLargeCount = quantity > 99;

  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.6}
      testID={dataTestId}
      accessibilityLabel={[accessibilityLabel, quantity > 0 && quantity].filter(Boolean).join(' ') || undefined}
      hitSlop={width < SMALLEST_TARGET ? NEARBY_PRESS : undefined}
      {...touchableProps}
      style={[
        styleIconButton.button,
        {width, height: width, backgroundColor, borderColor, borderWidth, borderRadius},
        containerStyle,
      ]}
    >
      <TouchArea />
      {quantity > 0 && (
        <View style={[styleIconButton.badge, isLargeCount && styleIconButton.wideBadge]} testID={counterTestId}>
          <Typography variant="xxs" color="white" textStyle={styleIconButton.count}>
            {isLargeCount ? '+99' : quantity}
          </Typography>
        </View>
      )}
      <Icon name={icon} width={iconWidth || undefined} height={iconHeight || undefined} fill={iconColor} />
    </TouchableOpacity>
  );
}

const styleIconButton = StyleSheet.create({
  button: {alignItems: 'center', justifyContent: 'center'},
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    zIndex: 2,
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.semantic.danger.danger_500,
    backgroundColor: colors.semantic.danger.danger_500,
  },
  wideBadge: {width: 27, right: -5},
  count: {fontSize: 10},
});
