import {useQuery} from '@tanstack/react-query';
import {useEffect} from 'react';
import {useGetContactsByIds} from '@/modules/Contact/hooks/useGetContactsByIds';
import {roundMoney} from '@/modules/core/format/roundMoney';
import {isGone} from '@/modules/core/http/readStatus';
import {getLoadState} from '@/modules/core/query/getLoadState';
import {MEDIUM_CRITICAL_MODULES} from '@/modules/core/reporting/modules';
import {useEmployee} from '@/modules/Employees/hooks/useEmployee';
import {apiTransactionsRepository} from '@/modules/Transactions/repositories/apiTransactionsRepository';
import {getTransactionDetail} from '@/modules/Transactions/repositories/useCases';
import {crashReporter} from '@/platform/crashReporter';
import {useGetTransactionPayment} from './useGetTransactionPayment';

interface TransactionDetailParams {
  transactionId: string;
  /** Picks one of the payments as `payment`. */
  paymentId?: string;
}

/** A sale or an expense with its payments, its contact and the name of who recorded it. */
export function useGetTransactionDetail({transactionId, paymentId}: TransactionDetailParams) {
  const detail = useQuery({
    queryKey: ['get-transaction-detail', transactionId],
    queryFn: () => getTransactionDetail(apiTransactionsRepository)({transactionId}),
    enabled: Boolean(transactionId),
  });
  const {payments: loadedPayments, ...paymentsQuery} = useGetTransactionPayment({transactionId});
  const payments = loadedPayments ?? [];
  const payment = payments.find(({id}) => id === paymentId);
  // The payment may be newer than the list that the device has kept.
  const isUnknown = Boolean(paymentId && loadedPayments && !payment);
  const detailState = getLoadState(detail);
  const {transaction, products, discounts} = detail.data ?? {};
  const {contact} = useGetContactsByIds({contactIds: transaction?.contactId});
  const employee = useEmployee({transactionUserId: transaction?.userId});

  useEffect(() => {
    if (transactionId) return;
    const error = new Error('[useGetTransactionDetail] transactionId undefined');
    crashReporter.captureException(error, {
      level: 'warning',
      tags: {module: MEDIUM_CRITICAL_MODULES.TRANSACTION_DETAIL},
      extra: {stackTrace: error.stack},
    });
  }, [transactionId]);

  return {
    isLoading: detailState.isLoading || paymentsQuery.isLoading || (isUnknown && paymentsQuery.isRefreshing),
    isError: !transactionId || detailState.isError || paymentsQuery.isError || (isUnknown && paymentsQuery.hasFailed),
    /** Deleted, perhaps on another phone. */
    isGone: isGone(detail.error) || (isUnknown && !paymentsQuery.isRefreshing && !paymentsQuery.hasFailed),
    transaction,
    transactionProducts: products,
    discounts,
    hasProducts: Boolean(products?.length),
    payments,
    hasPayments: payments.length > 0,
    payment,
    totalPayments: roundMoney(payments.reduce((sum, {value}) => sum + value, 0)),
    contact,
    employee,
    refetch: async () => {
      if (transactionId) await Promise.all([detail.refetch(), paymentsQuery.refetch()]);
    },
  };
}
