/*
 * Draws one row of the earnings list: the day with its margin beside it, then the amount sold and
 * the profit, each behind its label. Both amounts go through one local helper, and the margin
 * through a function that decides on its decimals.
 */
import {Typography} from 'native-ui-kit';
import {memo} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {useFormatDate} from '@/modules/core/format/useFormatDate';
import {StatRow, StatRowTitle} from '@/modules/Statistics/components/StatRow';
import {StatTrend} from '@/modules/Statistics/components/StatTrend';
import {StatsTrends, type DailyProfit} from '@/modules/Statistics/types';

interface EarningsItemProps {
  item: DailyProfit;
  testID?: string;
}

/** What one day earned. */
export const EarningsItem = memo(function EarningsItem({item, testID = 'earnings-item'}: EarningsItemProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'statistics.earningsTable'});
  const {formatCurrency} = useFormatCurrency();
  const {formatDate} = useFormatDate();
  // Missing amounts count as 0, whereas a missing margin stays undefined and is shown without a
  // figure. The trend follows isProfitable and not the sign of the margin.
  const {date, totalSold = 0, profit = 0, marginPercentage, isProfitable} = item;

  // Nests the amount in the label's text so that the two flow as one. Label and amount have their
  // own test ids: 'total' with 'total-sold' gives earnings-item-total-label and
  // earnings-item-total-sold.
  const renderAmount = (label: string, amount: number, name: string, amountName = name) => (
    <Typography variant="s" testID={`${testID}-${name}-label`}>
      {label}
      {': '}
      <Typography variant="s" testID={`${testID}-${amountName}`}>
        {formatCurrency(amount)}
      </Typography>
    </Typography>
  );

  return (
    <StatRow testID={testID}>
      <StatRowTitle>
        <Typography fontWeight="800" textStyle={styles.date} testID={`${testID}-date`}>
          {formatDate({date, formatStr: "dd 'de' MMMM"})}
        </Typography>
        <StatTrend
          withIcon={false}
          percentage={describeMargin(marginPercentage)}
          trend={isProfitable ? StatsTrends.Positive : StatsTrends.Negative}
          testID={`${testID}-margin`}
        />
      </StatRowTitle>
      {renderAmount(t('totalLabel'), totalSold, 'total', 'total-sold')}
      {renderAmount(t('earningLabel'), profit, 'earning', 'profit')}
    </StatRow>
  );
});

/**
 * Pads positive fractions to two decimals and leaves whole numbers alone: 12.5 becomes '12.50' and
 * 12 stays '12'.
 */
function describeMargin(margin?: number) {
  if (margin === undefined) return '';
  return margin > 0 && !Number.isInteger(margin) ? margin.toFixed(2) : String(margin);
}

const styles = StyleSheet.create({date: {flex: 1}});
