import {TransactionPaymentType} from '@/modules/Transactions/transactionEnumerations';
import {useGetPaginatedIncomes} from './useGetPaginatedIncomes';

/** Whether a sale that is loaded so far was paid on the card terminal. */
export function useHasPOSTransactions() {
  const {transactions} = useGetPaginatedIncomes();
  return {hasPOSTransactions: transactions.some(({paymentTypeId}) => paymentTypeId === TransactionPaymentType.M_POS)};
}
