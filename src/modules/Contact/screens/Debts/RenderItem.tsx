/*
 * Turns the debts of one contact into a row with a name, a formatted amount and a day, and hands
 * the whole group to the detail screen on a press.
 */
import {useNavigation} from '@react-navigation/native';
import {memo} from 'react';
import type {ContactDebtsGroup} from '@/modules/Contact/types';
import {toNumber} from '@/modules/Contact/utils/toNumber';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {useFormatStoreDay} from '@/modules/core/format/useFormatStoreDay';
import {DebtItem} from './DebtItem';

interface RenderItemProps {
  debt: ContactDebtsGroup;
  /**
   * Runs after the navigation call, not in its place. A new function on each render would defeat
   * the memo.
   */
  onPress?: () => void;
  isIncome?: boolean;
}

/** A row of the list; a press opens the debts of the contact. */
export const RenderItem = memo(function RenderItem({debt, onPress, isIncome = false}: RenderItemProps) {
  const navigation = useNavigation();
  const {formatCurrency} = useFormatCurrency();
  const formatDay = useFormatStoreDay();
  // contactName wins over the name in contact; just null or undefined falls through, so an empty
  // contactName is used as it is.
  const {contactName, contact, amount, date, transactionCount} = debt;

  return (
    <DebtItem
      name={contactName ?? contact?.name}
      amount={formatCurrency(toNumber(amount))}
      date={date === undefined ? undefined : formatDay(date)}
      debtQuantity={transactionCount}
      isIncome={isIncome}
      onPress={() => {
        navigation.navigate('DebtDetail', {debt});
        onPress?.();
      }}
    />
  );
});
