/*
 * Draws one pressable card: name, amount and an optional date on the left, the number of debts and
 * an arrow on the right. Everything arrives through props, with the amount already formatted, so
 * the card knows nothing of the contact behind it. What a press does is up to the caller.
 */
import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, TouchableOpacity, View} from 'react-native';
import {QuantityCircle} from '@/modules/Contact/components/QuantityCircle';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';

interface DebtItemProps {
  name?: string;
  amount: string;
  /**
   * Undefined leaves the line out; an empty string would still take up a line.
   */
  date?: string;
  /**
   * Used twice: as the number in the circle and as the count that chooses the plural of its label.
   */
  debtQuantity: number;
  isIncome: boolean;
  onPress: () => void;
}

/** Somebody with debts. */
export function DebtItem({name, amount, date, debtQuantity, isIncome, onPress}: DebtItemProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'debts'});
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <TouchableOpacity accessibilityRole="button" testID="debt-item" style={style.card} onPress={onPress}>
      <View style={style.texts}>
        <Typography fontWeight="800" numberOfLines={1}>
          {name}
        </Typography>
        <Typography numberOfLines={1}>{amount}</Typography>
        {date !== undefined && (
          <Typography variant="s" textStyle={style.date}>
            {date}
          </Typography>
        )}
      </View>
      <QuantityCircle quantity={debtQuantity} label={t('debtsCount', {count: debtQuantity})} isIncome={isIncome} />
      <AppIcon name="arrowRight" size={resPx(18)} />
    </TouchableOpacity>
  );
}

/**
 * flex: 1 gives the texts all the width that the circle and the arrow leave. Together with
 * numberOfLines, a long name is cut off and the right side keeps its place.
 */
const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.s,
      padding: spacing.m,
      borderRadius: corners.l,
      backgroundColor: colors.neutrals.white,
    },
    texts: {flex: 1},
    date: {color: colors.neutrals.gray_700},
  });
