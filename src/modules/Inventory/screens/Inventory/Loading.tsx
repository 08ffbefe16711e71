import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {Pulse} from 'native-ui-kit/skeletons/Pulse';
import {StyleSheet, View} from 'react-native';
import {BottomActionsContainer} from '@/modules/core/design/BottomActionsContainer';

interface LoadingProps {
  testID?: string;
}

/** Stands in place of a shop's inventory until its first products are there. */
export function Loading({testID = 'inventory-loading'}: LoadingProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <Pulse aria-busy style={style.page} testID={testID}>
      <View style={style.row}>
        <View style={[style.block, style.icon]} />
        <View style={[style.block, style.wideButton]} />
      </View>
      <View style={[style.block, style.summary]} />
      <ChipsAndRows chipWidths={[40, 40, 150, 90]} />
    </Pulse>
  );
}

/** The same for a restaurant, which counts no stock. */
export function RestaurantInventoryLoading({testID = 'inventory-loading'}: LoadingProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <Pulse aria-busy style={style.page} testID={testID}>
      <ChipsAndRows chipWidths={[40, 150, 90]} />
      <BottomActionsContainer containerStyle={style.footer}>
        <View style={[style.block, style.button]} />
        <View style={[style.block, style.button]} />
      </BottomActionsContainer>
    </Pulse>
  );
}

function ChipsAndRows({chipWidths}: {chipWidths: number[]}) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <>
      <View style={style.row}>
        {chipWidths.map((width, index) => (
          <View key={index} style={[style.block, style.chip, {width: resPx(width)}]} />
        ))}
      </View>
      {Array.from({length: 6}, (_, index) => (
        <View key={index} style={[style.block, style.card]} />
      ))}
    </>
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
    icon: {width: resPx(42), height: resPx(42)},
    wideButton: {flex: 1, height: resPx(42)},
    summary: {height: resPx(80)},
    chip: {height: resPx(40), borderRadius: corners.xl},
    card: {height: resPx(72)},
    footer: {position: 'absolute', left: 0, right: 0, bottom: 0, width: 'auto', paddingVertical: spacing.s},
    button: {height: resPx(48)},
  });
