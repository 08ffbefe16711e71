/*
 * Draws one row of the expenses list: the category with its trend, the amount spent, and its share
 * of the whole as a bar with the percentage below. The name and the colour are looked up
 * beforehand and arrive with the item.
 */
import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {useFormatQuantity} from '@/modules/core/format/useFormatQuantity';
import {StatRow, StatRowTitle} from '@/modules/Statistics/components/StatRow';
import {StatTrend} from '@/modules/Statistics/components/StatTrend';
import {StatsEnum, type CategoryExpenses} from '@/modules/Statistics/types';
import {calculateExpenseTrend} from '@/modules/Statistics/utils/trends';
import {LinearProgress} from './LinearProgress';

/**
 * The row doesn't need the category's id, so the type leaves it out; an item that still carries it
 * fits all the same.
 */
interface ExpenseItemProps extends Omit<CategoryExpenses, 'spendCategory'> {
  /** The name and the colour of the category, if it is one that the app offers. */
  spendCategoryDescription?: string;
  spendCategoryColor?: string;
}

/** What one category cost, and its share of all expenses. */
export const ExpenseItem = memo(function ExpenseItem({item}: {item: ExpenseItemProps}) {
  const {style} = useThemedStyleAdapter(createStyles);
  const {formatCurrency} = useFormatCurrency();
  const {formatQuantity} = useFormatQuantity();
  // The trend is hidden for a margin of 0 as well as for a missing one. A missing percentage
  // counts as 0 and leaves the bar empty. LinearProgress keeps its bar within 0 to 100, but the
  // text beside it prints the percentage without that limit.
  const {totalExpenses = 0, totalSpentMargin, percentage = 0, spendCategoryDescription, spendCategoryColor} = item;

  return (
    <StatRow>
      <StatRowTitle>
        <Typography fontWeight="800" textStyle={style.name}>
          {spendCategoryDescription}
        </Typography>
        {totalSpentMargin ? (
          <StatTrend
            percentage={String(totalSpentMargin)}
            trend={calculateExpenseTrend(totalSpentMargin)}
            statType={StatsEnum.Expenses}
          />
        ) : null}
      </StatRowTitle>
      <Typography>{formatCurrency(totalExpenses)}</Typography>
      <View style={style.share}>
        <LinearProgress progress={percentage} color={spendCategoryColor} testID="expense-progress-bar" />
        <Typography variant="xs" textStyle={style.percentage}>
          {formatQuantity(percentage)}%
        </Typography>
      </View>
    </StatRow>
  );
});

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    name: {flex: 1},
    share: {gap: spacing.xxxs},
    percentage: {color: colors.neutrals.gray_800},
  });
