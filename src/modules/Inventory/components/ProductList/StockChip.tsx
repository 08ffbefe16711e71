/*
 * Shows a stock text in a small coloured chip, in the success colours above a limit and in the
 * danger colours with an info icon otherwise. The units are compared once and the result goes to
 * `createStyles`, so that background, text and icon change together. The default limit is shared
 * with `QuantityInput`, which marks low quantities by it.
 */
import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet, View} from 'react-native';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';

/** With more units than this, nobody has to buy any soon. */
export const FEW_UNITS = 5;

interface StockChipProps {
  stockText: string;
  stockUnits: number;
  limitToSuccess?: number;
}

export function StockChip({stockText, stockUnits, limitToSuccess = FEW_UNITS}: StockChipProps) {
  // The limit itself still counts as few: with the default of 5, a stock of 5 gets the danger
  // colours and 5.5 the success ones.
  const isPlenty = stockUnits > limitToSuccess;
  const {style} = useThemedStyleAdapter(createStyles, {isPlenty});
  // The icon borrows the colour of the text style, so the two can't drift apart.
  const {color} = style.text;

  return (
    <View style={style.chip} testID="stock-chip">
      {!isPlenty && <AppIcon name="info" size={resPx(12)} color={color} testID="stock-chip-icon" />}
      <Typography variant="xs" fontWeight="800" numberOfLines={1} textStyle={style.text}>
        {stockText}
      </Typography>
    </View>
  );
}

function createStyles({colors, corners, spacing, isPlenty}: TallimoTheme & {isPlenty: boolean}) {
  const {success, danger} = colors.semantic;

  return StyleSheet.create({
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-start',
      gap: spacing.xxxs,
      maxWidth: '100%',
      paddingHorizontal: spacing.xs,
      paddingVertical: resPx(2),
      borderRadius: corners.m,
      backgroundColor: isPlenty ? success.success_100 : danger.danger_100,
    },
    text: {flexShrink: 1, color: isPlenty ? success.success_900 : danger.danger_900},
  });
}
