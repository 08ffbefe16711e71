/*
 * Shows one payment as two labelled halves, the date at the left and the amount at the right. Both
 * values arrive as finished text and are shown as they come.
 */
import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

export interface PaymentHistoryItemProps {
  date: string;
  amount: string;
}

export function PaymentHistoryItem({date, amount}: PaymentHistoryItemProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions.transactionDetail'});
  const {style} = useThemedStyleAdapter(createStyles);

  // Puts a label over its value. `isEnd` aligns both to the right for the half at that edge;
  // without it the style is `false`, which React Native skips.
  const renderHalf = (label: string, value: string, isEnd = false) => (
    <View style={style.half}>
      <Typography variant="s" fontWeight="800" textStyle={[style.label, isEnd && style.end]}>
        {label}
      </Typography>
      <Typography variant="s" textStyle={isEnd && style.end}>
        {value}
      </Typography>
    </View>
  );

  return (
    <View style={style.row}>
      {renderHalf(t('paymentDate'), date)}
      {renderHalf(t('paymentAmount'), amount, true)}
    </View>
  );
}

/**
 * Both halves may shrink, so a long text wraps in its own half and doesn't push the other out of
 * the row.
 */
const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', justifyContent: 'space-between', gap: spacing.xs},
    half: {flexShrink: 1},
    label: {color: colors.neutrals.gray_700},
    end: {textAlign: 'right'},
  });
