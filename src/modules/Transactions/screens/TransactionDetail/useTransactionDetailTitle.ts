/*
 * Sets the title in the navigation options from three flags; while none of them is true the title
 * stays as it is.
 */
import {useNavigation} from '@react-navigation/native';
import {useLayoutEffect} from 'react';
import {titled} from '@/modules/core/navigation/routes';
import type {DetailedTransaction} from '@/modules/Transactions/types';

interface ShownTransaction {
  transaction?: Pick<DetailedTransaction, 'isExpense' | 'isSale'>;
  isPayment?: boolean;
}

/** Names the page after what it shows, once that is known. */
export function useTransactionDetailTitle({transaction, isPayment}: ShownTransaction) {
  const navigation = useNavigation();
  const {isExpense, isSale} = transaction ?? {};

  // The payment goes first, since its transaction is a sale or an expense too. Depending on the
  // flags and not on the object avoids a new run when equal data is reloaded.
  useLayoutEffect(() => {
    if (isPayment) navigation.setOptions(titled('transactions.paymentTitle'));
    else if (isExpense) navigation.setOptions(titled('transactions.expenseTitle'));
    else if (isSale) navigation.setOptions(titled('transactions.saleTitle'));
  }, [navigation, isPayment, isExpense, isSale]);
}
