import {TransactionType} from '@/modules/Transactions/transactionEnumerations';
import {usePaginatedMovements} from './usePaginatedMovements';

/** The expenses of the chosen days, with the payments made to suppliers. */
export const useGetPaginatedExpenses = (search?: string) => usePaginatedMovements(TransactionType.SPENDING, search);
