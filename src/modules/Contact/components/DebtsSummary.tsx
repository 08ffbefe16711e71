/*
 * Shows a total with a counting circle beside it and, if given, a line below that says whose debts
 * they are. It calculates nothing: the amounts and labels arrive as finished text.
 */
import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {FittingText} from 'native-ui-kit/calculator/FittingText';
import {StyleSheet, View} from 'react-native';
import {QuantityCircle} from './QuantityCircle';

interface DebtsSummaryProps {
  /**
   * Shown as it comes, so the caller has to format the currency.
   */
  totalAmount: string;
  quantity: number;
  /** With what it counts, such as "8 deudas". */
  quantityLabel: string;
  /** Whose debts these are, such as "3 Clientes". */
  entityCount?: string;
  /**
   * Left out, it reaches `QuantityCircle` as undefined, where the default of false gives the red
   * colors.
   */
  isIncome?: boolean;
}

/** What all debts or payments of a list come to. */
export function DebtsSummary({totalAmount, quantity, quantityLabel, entityCount, isIncome}: DebtsSummaryProps) {
  const {style} = useThemedStyleAdapter(debtsSummaryStyles);

  return (
    <View style={style.card}>
      <View style={style.total}>
        <View style={style.amount}>
          <FittingText variant="xxl" fontWeight="800">
            {totalAmount}
          </FittingText>
        </View>
        <QuantityCircle quantity={quantity} label={quantityLabel} isIncome={isIncome} />
      </View>
      {entityCount && <Typography variant="s">{entityCount}</Typography>}
    </View>
  );
}

/**
 * `total` can't grow wider than the card, and only `amount` may shrink in it. A long total
 * therefore gives way to the circle, which keeps its size.
 */
const debtsSummaryStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    card: {alignItems: 'center', padding: spacing.m, borderRadius: corners.l, backgroundColor: colors.neutrals.white},
    total: {maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: spacing.xs},
    amount: {flexShrink: 1},
  });
