/*
 * Draws a pulsing outline of a detail screen, with a card, a title and rows below it, while the
 * real one loads.
 */
import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {Pulse} from 'native-ui-kit/skeletons/Pulse';
import {StyleSheet, View} from 'react-native';

/**
 * With margins, the card, the title and six rows come to 150 + 70 + 600 = 820 before scaling.
 * Blocks don't shrink and the page hides its overflow, so a short window cuts the last rows off.
 */
const ROWS = [0, 1, 2, 3, 4, 5];

/** Stands in place of a detail until it is there. */
export function StatisticsDetailSkeleton() {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <Pulse aria-busy style={style.page} testID="statistics-detail-skeleton">
      <View style={[style.block, style.card]} />
      <View style={[style.block, style.title]} />
      {ROWS.map((row) => (
        <View key={row} style={[style.block, style.row]} />
      ))}
    </Pulse>
  );
}

const createStyles = ({colors}: TallimoTheme) =>
  StyleSheet.create({
    page: {flex: 1, overflow: 'hidden'},
    block: {flexShrink: 0, backgroundColor: colors.neutrals.gray_300},
    card: {height: resPx(150), borderRadius: 12},
    title: {width: '60%', height: resPx(20), marginTop: resPx(40), marginBottom: resPx(10), borderRadius: 4},
    row: {height: resPx(80), marginBottom: resPx(20), borderRadius: 8},
  });
