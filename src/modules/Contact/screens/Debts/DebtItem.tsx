import {useNavigation} from '@react-navigation/native';
import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {memo} from 'react';
import {StyleSheet, TouchableOpacity, View} from 'react-native';
import {QuantityCircle} from '@/modules/Contact/components/QuantityCircle';
import type {ContactDebtsGroup} from '@/modules/Contact/types';
import {toNumber} from '@/modules/Contact/utils/toNumber';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {useFormatStoreDay} from '@/modules/Contact/hooks/useFormatStoreDay';

interface DebtItemProps {
  debt: ContactDebtsGroup;
  isIncome: boolean;
}

/** Somebody with debts; a press opens them. */
export const DebtItem = memo(function DebtItem({debt, isIncome}: DebtItemProps) {
  const {style} = useThemedStyleAdapter(createStyles);
  const navigation = useNavigation();
  const {formatCurrency} = useFormatCurrency();
  const formatDay = useFormatStoreDay();
  const {contactName, contact, amount, date, transactionCount} = debt;

  return (
    <TouchableOpacity
      accessibilityRole="button"
      testID="debt-item"
      style={style.card}
      onPress={() => navigation.navigate('DebtDetail', {debt})}
    >
      <View style={style.texts}>
        <Typography fontWeight="800" numberOfLines={1}>
          {contactName ?? contact?.name}
        </Typography>
        <Typography numberOfLines={1}>{formatCurrency(toNumber(amount))}</Typography>
        {date !== undefined && (
          <Typography variant="s" textStyle={style.date}>
            {formatDay(date)}
          </Typography>
        )}
      </View>
      <QuantityCircle quantity={transactionCount} isIncome={isIncome} />
      <AppIcon name="arrowRight" size={resPx(18)} />
    </TouchableOpacity>
  );
});

const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.s,
      marginBottom: spacing.s,
      padding: spacing.m,
      borderRadius: corners.l,
      backgroundColor: colors.neutrals.white,
    },
    texts: {flex: 1},
    date: {color: colors.neutrals.gray_700},
  });
