/*
 * Draws a pulsing outline of the dashboard in three rows: two half cards, a full one and a single
 * half.
 */
import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {Pulse} from 'native-ui-kit/skeletons/Pulse';
import {StyleSheet, View} from 'react-native';

/** Stands in place of the cards until all of them are there. */
export function StatsDashboardSkeleton() {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <Pulse aria-busy style={style.page} testID="stats-dashboard-skeleton">
      <View style={style.row}>
        <View style={[style.block, style.half]} />
        <View style={[style.block, style.half]} />
      </View>
      <View style={style.block} />
      <View style={[style.block, style.half]} />
    </Pulse>
  );
}

/**
 * The spacings are those of the dashboard, l between the rows and m around them, so a change there
 * belongs here too. Two halves of 48% leave 4% of the row as the space between them.
 */
const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    page: {flex: 1, gap: spacing.l, padding: spacing.m, backgroundColor: colors.neutrals.gray_100},
    row: {flexDirection: 'row', justifyContent: 'space-between'},
    block: {height: resPx(150), borderRadius: 12, backgroundColor: colors.neutrals.gray_300},
    half: {width: '48%'},
  });
