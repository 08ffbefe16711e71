import {useInfiniteQuery} from '@tanstack/react-query';
import {useMovementsQueryOptions} from '@/modules/Movements/hooks/useMovementsQueryOptions';
import {TransactionPaymentType, TransactionType} from '@/modules/Transactions/transactionEnumerations';
import type {Transaction} from '@/modules/Transactions/types';

const isByTerminal = ({paymentTypeId}: Transaction) => paymentTypeId === TransactionPaymentType.M_POS;

/** Whether a sale that is loaded so far was paid on the card terminal. */
export function useHasPOSTransactions() {
  const {data: hasPOSTransactions = false} = useInfiniteQuery({
    ...useMovementsQueryOptions(TransactionType.SALE),
    select: ({pages}) => pages.some(({result}) => result.some(isByTerminal)),
  });
  return {hasPOSTransactions};
}
