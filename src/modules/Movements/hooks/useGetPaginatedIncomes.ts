import {TransactionType} from '@/modules/Transactions/transactionEnumerations';
import {usePaginatedMovements} from './usePaginatedMovements';

/** The sales of the chosen days, with the payments received on credit sales. */
export const useGetPaginatedIncomes = (search?: string) => usePaginatedMovements(TransactionType.SALE, search);
