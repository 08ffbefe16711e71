import {useNavigation} from '@react-navigation/native';
import type {Transaction} from '@/modules/Transactions/types';

/** Opens the page that tells more of an expense, or of a payment made on one. */
export function useOpenExpense() {
  const navigation = useNavigation();

  return ({id, transactionId = id, isPartialPayment}: Transaction) =>
    navigation.navigate('TransactionDetail', {
      transactionId,
      isPayment: isPartialPayment,
      paymentId: id,
      isExpense: true,
    });
}
