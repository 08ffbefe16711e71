/*
 * Renders one row of the list and opens its detail on a press. The texts and colours come from
 * transactionAdapter; this component renames a few of them to fit TransactionInfo and passes the
 * others through. memo skips a render when the item and both flags are unchanged.
 */
import {useNavigation} from '@react-navigation/native';
import {TransactionInfo} from 'native-ui-kit';
import {memo} from 'react';
import type {ContactTransaction} from '@/modules/Contact/types';
import {useTransactionItemAdapter} from './useTransactionItemAdapter';

interface TransactionItemProps {
  item: ContactTransaction;
  isIncome: boolean;
  isProvider: boolean;
}

/** A debt, or a payment on one; a press opens it. */
export const TransactionItem = memo(function TransactionItem({item, isIncome, isProvider}: TransactionItemProps) {
  const navigation = useNavigation();
  const {transactionAdapter} = useTransactionItemAdapter();
  // The named fields are those whose prop has another name or is set explicitly below; row holds
  // the amount, title, icon and colours.
  const {paymentLabel, formattedDate, transactionStatus, ...row} = transactionAdapter({
    transaction: item,
    isIncome,
    isProvider,
  });

  return (
    <TransactionInfo
      {...row}
      paymentType={paymentLabel}
      time={formattedDate}
      transactionStatus={transactionStatus}
      onPress={() =>
        navigation.navigate('TransactionDetail', {
          transactionId: item.transactionId,
          isPayment: isIncome,
          paymentId: item.id,
        })
      }
    />
  );
});
