import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {Pulse} from 'native-ui-kit/skeletons/Pulse';
import {StyleSheet, View} from 'react-native';

interface LoadingProps {
  /** Restaurants see no summary of the stock. */
  hasSummary: boolean;
  testID?: string;
}

/** Stands in place of the whole inventory until its first products are there. */
export function Loading({hasSummary, testID = 'inventory-loading'}: LoadingProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <Pulse aria-busy style={style.page} testID={testID}>
      {hasSummary && (
        <>
          <View style={style.row}>
            <View style={[style.block, style.button]} />
            <View style={[style.block, style.wideButton]} />
          </View>
          <View style={[style.block, style.summary]} />
        </>
      )}
      <View style={style.row}>
        {[40, 40, 150, 90].map((width, index) => (
          <View key={index} style={[style.block, style.chip, {width: resPx(width)}]} />
        ))}
      </View>
      {Array.from({length: 6}, (_, index) => (
        <View key={index} style={[style.block, hasSummary ? style.card : style.dish]} />
      ))}
    </Pulse>
  );
}

const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    page: {
      flex: 1,
      gap: spacing.m,
      paddingHorizontal: spacing.m,
      paddingTop: spacing.m,
      backgroundColor: colors.neutrals.gray_100,
      overflow: 'hidden',
    },
    block: {borderRadius: corners.l, backgroundColor: '#E0E0E0'},
    row: {flexDirection: 'row', gap: spacing.xs},
    button: {width: resPx(42), height: resPx(42)},
    wideButton: {flex: 1, height: resPx(42)},
    summary: {height: resPx(80)},
    chip: {height: resPx(40), borderRadius: corners.xl},
    card: {height: resPx(106)},
    dish: {height: resPx(68)},
  });
