import {useQuery} from '@tanstack/react-query';
import {apiPaymentsRepository} from '@/modules/Contact/repositories/apiPaymentsRepository';
import {getPaymentByTransactionId} from '@/modules/Contact/repositories/useCases';
import {getLoadState} from '@/modules/core/query/getLoadState';

export function useGetTransactionPayment({transactionId}: {transactionId: string}) {
  const query = useQuery({
    queryKey: ['get-transaction-payment', transactionId],
    queryFn: () => getPaymentByTransactionId(apiPaymentsRepository)(transactionId),
    enabled: Boolean(transactionId),
  });

  return {
    payments: query.data,
    ...getLoadState(query),
    isRefreshing: query.isFetching,
    // Without a connection a browser doesn't even try.
    hasFailed: query.isError || query.isPaused,
    refetch: query.refetch,
  };
}
