import {useQuery} from '@tanstack/react-query';
import {apiPaymentsRepository} from '@/modules/Contact/repositories/apiPaymentsRepository';
import {getPaymentByTransactionId} from '@/modules/Contact/repositories/useCases';

export function useGetTransactionPayment({transactionId}: {transactionId: string}) {
  const {data, isLoading, isError, refetch} = useQuery({
    queryKey: ['get-transaction-payment', transactionId],
    queryFn: () => getPaymentByTransactionId(apiPaymentsRepository)(transactionId),
    enabled: Boolean(transactionId),
  });

  return {payments: data, isLoading, isError, refetch};
}
