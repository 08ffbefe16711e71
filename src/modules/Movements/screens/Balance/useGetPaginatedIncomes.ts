import {usePaginatedMovements} from '@/modules/Movements/hooks/usePaginatedMovements';
import {TransactionType} from '@/modules/Transactions/transactionEnumerations';

/** The sales of the chosen days, with the payments received on credit sales. */
export const useGetPaginatedIncomes = (search?: string) => usePaginatedMovements(TransactionType.SALE, search);
