import {TransactionType} from '@/modules/Transactions/transactionEnumerations';
import {usePaginatedMovements} from './usePaginatedMovements';

/** The expenses of the chosen days, with the payments made to suppliers. */
export const useGetPaginatedExpenses = (search = '') =>
  usePaginatedMovements({family: 'get-expenses', transactionTypeId: TransactionType.SPENDING, search});
