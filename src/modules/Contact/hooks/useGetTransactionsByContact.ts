import {useInfiniteQuery} from '@tanstack/react-query';
import {apiDebtsRepository} from '@/modules/Contact/repositories/apiDebtsRepository';
import {getTransactionsByContact} from '@/modules/Contact/repositories/useCases';
import {ContactTransactionType} from '@/modules/Contact/types';
import {useSession} from '@/modules/core/session/SessionContext';

interface ContactTransactionsParams {
  contactId: string;
  type: ContactTransactionType;
}

/** A contact's pending debts, or the payments made on its debts, page by page. */
export function useGetTransactionsByContact({contactId, type}: ContactTransactionsParams) {
  const {store} = useSession();
  const isPayment = type === ContactTransactionType.PAYMENTS;
  const {
    data,
    isLoading,
    isError,
    isFetching,
    isRefetching,
    isFetchingNextPage,
    hasNextPage,
    fetchNextPage,
    refetch,
  } = useInfiniteQuery({
    queryKey: [`${type}-by-contact`, store.id, contactId],
    queryFn: ({pageParam}) =>
      getTransactionsByContact(apiDebtsRepository)({storeId: store.id, page: pageParam, contactId, isPayment}),
    initialPageParam: 1,
    getNextPageParam: ({nextPage}) => nextPage,
    enabled: Boolean(contactId),
  });

  return {
    transactions: data?.pages.flatMap(({result}) => result) ?? [],
    isLoading,
    isRefetching,
    isFetchingNextPage,
    isError: isError || !contactId,
    refetch,
    loadMore: () => {
      if (hasNextPage && !isFetching) void fetchNextPage();
    },
  };
}
