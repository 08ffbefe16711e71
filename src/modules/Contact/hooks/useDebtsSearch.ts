import {useNavigation, useRoute, type NavigationProp, type RouteProp} from '@react-navigation/native';
import {useInfiniteQuery} from '@tanstack/react-query';
import {useEffect, useState} from 'react';
import type {ContactParamList} from '@/modules/Contact/contactRoutes';
import {apiDebtsRepository} from '@/modules/Contact/repositories/apiDebtsRepository';
import {getContactsDebts} from '@/modules/Contact/repositories/useCases';
import {useSession} from '@/modules/core/session/SessionContext';

const TYPING_PAUSE = 500;

interface DebtsSearchParams {
  transactionTypeIds: string[];
  isActiveTab: boolean;
}

/** Finds debts by the name of the contact, as typed in the top bar of the screen. */
export function useDebtsSearch({transactionTypeIds, isActiveTab}: DebtsSearchParams) {
  const {store} = useSession();
  const navigation = useNavigation<NavigationProp<ContactParamList, 'Debts'>>();
  const searchText = useRoute<RouteProp<ContactParamList, 'Debts'>>().params?.topbarSearch ?? '';
  const [settledText, setSettledText] = useState(searchText);

  useEffect(() => {
    const pending = setTimeout(setSettledText, TYPING_PAUSE, searchText);
    return () => clearTimeout(pending);
  }, [searchText]);

  const storeId = store.id;
  const {data, isLoading, isFetching, isError, hasNextPage, fetchNextPage, refetch} = useInfiniteQuery({
    queryKey: ['debts-search', storeId, settledText, transactionTypeIds],
    queryFn: ({pageParam}) =>
      getContactsDebts(apiDebtsRepository)({
        storeId,
        transactionTypeIds,
        page: pageParam,
        contactName: settledText,
      }),
    initialPageParam: 0,
    getNextPageParam: ({nextPage}) => nextPage,
    enabled: isActiveTab && settledText !== '',
  });
  const debtsBySearch = data?.pages.flatMap(({result}) => result) ?? [];
  const handleSearch = (topbarSearch: string) => navigation.setParams({topbarSearch});

  return {
    searchText,
    debtsBySearch,
    isEmptyBySearch: settledText !== '' && !isError && debtsBySearch.length === 0,
    isLoading,
    isFetching,
    isError,
    refetch,
    loadMoreDebts: () => {
      if (hasNextPage && !isFetching) void fetchNextPage();
    },
    handleSearch,
    handleCancelSearch: () => handleSearch(''),
  };
}
