/*
 * Lays out one line of a breakdown, with a label at the start and an amount at the end. The amount
 * arrives as finished text, so currency format and minus sign are up to the caller.
 */
import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {FittingText} from 'native-ui-kit/calculator/FittingText';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

interface AmountRowProps {
  label: string;
  amount: string;
  /**
   * Colours the amount alone; the label keeps its own colour.
   */
  color?: string;
  isBold?: boolean;
  /** Stands after the label. */
  children?: ReactNode;
}

/** A label and its amount at the ends of a line. */
export function AmountRow({label, amount, color, isBold = false, children}: AmountRowProps) {
  const {style} = useThemedStyleAdapter(createStyles);
  const fontWeight = isBold ? '800' : '400';

  return (
    <View style={style.row}>
      <View style={style.label}>
        <FittingText variant="s" fontWeight={fontWeight} textStyle={style.text}>
          {label}
        </FittingText>
        {children}
      </View>
      <Typography variant="s" fontWeight={fontWeight} color={color}>
        {amount}
      </Typography>
    </View>
  );
}

/**
 * The label side may shrink and the amount may not, since flexShrink is 0 by default in React
 * Native. A long label therefore gives way before any digit of the amount is squeezed.
 */
const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.s},
    label: {flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.xxs},
    text: {flexShrink: 1},
  });
