/*
 * Draws one row of the tips list: an employee's name and the amount due, where a missing amount is
 * shown as 0.
 */
import {Typography} from 'native-ui-kit';
import {memo} from 'react';
import {StyleSheet} from 'react-native';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {StatRow, StatRowTitle} from '@/modules/Statistics/components/StatRow';

interface TipCardProps {
  /**
   * Asks for just the two fields it draws, so richer employee objects fit as well.
   */
  item: {name: string; tipAmount?: number};
  testID?: string;
}

/** What one employee is to receive. */
export const TipCard = memo(function TipCard({item, testID = 'tip-card'}: TipCardProps) {
  const {formatCurrency} = useFormatCurrency();

  return (
    <StatRow testID={testID}>
      <StatRowTitle>
        <Typography fontWeight="800" textStyle={styles.name} testID={`${testID}-name`}>
          {item.name}
        </Typography>
        <Typography numberOfLines={1} testID={`${testID}-tip-amount`}>
          {formatCurrency(item.tipAmount ?? 0)}
        </Typography>
      </StatRowTitle>
    </StatRow>
  );
});

/**
 * The name takes the free width, leaving the amount the room it needs.
 */
const styles = StyleSheet.create({name: {flex: 1}});
