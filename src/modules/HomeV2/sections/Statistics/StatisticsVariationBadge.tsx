import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {FittingText} from 'native-ui-kit/calculator/FittingText';
import {BarChartIcon} from 'native-ui-kit/icons/outlines';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {useFormatQuantity} from '@/modules/core/format/useFormatQuantity';

interface StatisticsVariationBadgeProps {
  value: number;
  isPositive?: boolean;
  styles?: StyleProp<ViewStyle>;
}

export function StatisticsVariationBadge({value, isPositive = false, styles}: StatisticsVariationBadgeProps) {
  const {style} = useThemedStyleAdapter(badgeStyles, {isPositive});
  const {color} = style.text;
  const {formatQuantity} = useFormatQuantity();

  return (
    <View style={[style.badge, styles]}>
      <BarChartIcon width={resPx(12)} height={resPx(12)} color={color} fill={color} />
      <FittingText variant="s" fontWeight="800" textStyle={style.text}>
        {`${isPositive ? '+' : '-'}${formatQuantity(value)}%`}
      </FittingText>
    </View>
  );
}

function badgeStyles({colors, corners, spacing, isPositive}: TallimoTheme & {isPositive: boolean}) {
  const {success, danger} = colors.semantic;
  const [ground, ink] = isPositive
    ? [success.success_100, success.success_900]
    : [danger.danger_100, danger.danger_900];

  return StyleSheet.create({
    badge: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-start',
      gap: spacing.xxxs,
      maxWidth: '100%',
      paddingHorizontal: spacing.xs,
      paddingVertical: spacing.xxxs,
      borderRadius: corners.l,
      backgroundColor: ground,
    },
    text: {flexShrink: 1, color: ink},
  });
}
