/*
 * Draws a round icon button for the top bar, with an optional badge in its corner. The outer
 * touchable takes the press and the spoken label, while `wrapperStyle` reaches only the circle
 * inside it.
 */
import {StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle} from 'react-native';
import {Icon, type IconName} from '../icons/Icon';
import {nameIcon} from '../icons/nameIcon';
import {resPx} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {touchTarget} from '../theme/touchTarget';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';

export interface TopBarIcon {
  icon: IconName;
  onPress?: () => void;
  wrapperStyle?: StyleProp<ViewStyle>;
  color?: string;
  /**
   * Used as it stands, like the default of 20, while the circle around it scales with the phone.
   */
  iconSize?: number;
  badge?: boolean;
  accessibilityLabel?: string;
}

export function IconItem({
  icon,
  onPress,
  wrapperStyle,
  color,
  iconSize = 20,
  badge = false,
  accessibilityLabel = nameIcon(icon),
}: TopBarIcon) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <TouchableOpacity accessibilityRole="button" aria-label={accessibilityLabel} onPress={onPress} style={style.target}>
      <View style={[style.circle, wrapperStyle]}>
        <Icon name={icon} fill={color ?? style.icon.color} width={iconSize} height={iconSize} />
        {badge && <View style={style.badge} />}
      </View>
    </TouchableOpacity>
  );
}

function createStyles({colors, corners}: TallimoTheme) {
  // When the circle is 32 wide, `touchTarget` pads 6 on each side and takes 6 back as negative
  // margin: the thumb gets 44, but neighbours stay where 32 would put them. The width passed there
  // has to match the circle's, or the sums no longer fit.
  return StyleSheet.create({
    target: {alignSelf: 'center', ...touchTarget(resPx(32))},
    circle: {
      width: resPx(32),
      height: resPx(32),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: corners.xxl,
      backgroundColor: colors.neutrals.white,
    },
    icon: {color: colors.secondary.secondary_500},
    badge: {
      position: 'absolute',
      top: resPx(6.5),
      right: resPx(6.5),
      zIndex: 2,
      width: resPx(10),
      height: resPx(10),
      borderWidth: resPx(2),
      borderColor: colors.primary.primary_400,
      borderRadius: resPx(9),
      backgroundColor: colors.semantic.danger.danger_500,
    },
  });
}
