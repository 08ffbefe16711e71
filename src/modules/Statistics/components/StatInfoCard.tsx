/*
 * Shows an amount with an optional title above it and an optional trend and description below. The
 * content is built once and then goes into a plain View or, when onPress is given, into a
 * Pressable. Both frames share the same card style and test id.
 */
import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {FittingText} from 'native-ui-kit/calculator/FittingText';
import {Pressable, StyleSheet, View, type PressableProps, type StyleProp, type ViewStyle} from 'react-native';
import type {Stat, StatsEnum} from '@/modules/Statistics/types';
import {StatTrend} from './StatTrend';

/**
 * These two reach the Pressable only; a card without onPress drops them.
 */
interface StatInfoCardProps extends Pick<PressableProps, 'role' | 'aria-checked'> {
  title?: string;
  description?: string;
  /** Money as it is written. */
  amount: string;
  statTrend?: Stat['statTrend'];
  /**
   * Goes on to StatTrend for the choice of the icon, and counts as Sales there when left out.
   */
  statType?: StatsEnum;
  onPress?: () => void;
  /**
   * Laid over the card's own style, so it wins: StatsDetailHeader lowers minHeight from resPx(130)
   * to resPx(100) this way.
   */
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A total with what it is, how it has changed and since when. */
export function StatInfoCard({
  title,
  description,
  amount,
  statTrend,
  statType,
  onPress,
  containerStyle,
  testID = 'stat-info-card',
  ...pressableProps
}: StatInfoCardProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  // Empty texts count as missing, so that they leave no blank line and no extra gap.
  const content = (
    <>
      {title ? (
        <Typography variant="s" fontWeight="800" testID={`${testID}-title`}>
          {title}
        </Typography>
      ) : null}
      <FittingText variant="xl" fontWeight="800" textStyle={style.amount} testID={`${testID}-amount`}>
        {amount}
      </FittingText>
      {statTrend && <StatTrend {...statTrend} statType={statType} />}
      {description ? (
        <Typography variant="s" textStyle={style.description} testID={`${testID}-description`}>
          {description}
        </Typography>
      ) : null}
    </>
  );

  if (!onPress) {
    return (
      <View style={[style.card, containerStyle]} testID={testID}>
        {content}
      </View>
    );
  }
  // The spread stands after role, so that a caller can replace 'button', and before onPress, style
  // and testID, so that it can't replace those.
  return (
    <Pressable
      role="button"
      {...pressableProps}
      onPress={onPress}
      style={({pressed}) => [style.card, containerStyle, pressed && style.pressed]}
      testID={testID}
    >
      {content}
    </Pressable>
  );
}

function createStyles({colors, corners, spacing}: TallimoTheme) {
  const {white, gray_300, gray_700, gray_900} = colors.neutrals;

  return StyleSheet.create({
    card: {
      minHeight: resPx(130),
      gap: spacing.xxs,
      padding: spacing.s,
      borderWidth: 2,
      borderColor: gray_300,
      borderRadius: corners.l,
      backgroundColor: white,
    },
    pressed: {opacity: 0.6},
    amount: {color: gray_900},
    description: {color: gray_700},
  });
}
