import {usePaginatedMovements} from '@/modules/Movements/hooks/usePaginatedMovements';
import {TransactionType} from '@/modules/Transactions/transactionEnumerations';

/** The expenses of the chosen days, with the payments made to suppliers. */
export const useGetPaginatedExpenses = (search?: string) => usePaginatedMovements(TransactionType.SPENDING, search);
