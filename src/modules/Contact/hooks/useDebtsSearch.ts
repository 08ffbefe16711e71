/*
 * Looks up groups of debts by contact name and hands them out as one flat list that grows page by
 * page. The name is read through useGlobalSearch, while handleSearch writes the topbarSearch param
 * of the route. A request runs only while the tab is active and the text is not empty, and each
 * text has its own cache entry.
 */
import {useNavigation, type NavigationProp} from '@react-navigation/native';
import {useInfiniteQuery} from '@tanstack/react-query';
import type {ContactParamList} from '@/modules/Contact/contactRoutes';
import {apiDebtsRepository} from '@/modules/Contact/repositories/apiDebtsRepository';
import {getContactsDebts} from '@/modules/Contact/repositories/useCases';
import {useSession} from '@/modules/core/session/SessionContext';
import {useGlobalSearch} from '@/modules/Movements/hooks/useGlobalSearch';

interface DebtsSearchParams {
  transactionTypeIds: string[];
  isActiveTab: boolean;
}

/** Finds debts by the name of the contact, as typed in the top bar of the screen. */
export function useDebtsSearch({transactionTypeIds, isActiveTab}: DebtsSearchParams) {
  const {store} = useSession();
  const navigation = useNavigation<NavigationProp<ContactParamList, 'Debts'>>();
  const {searchText} = useGlobalSearch();
  const storeId = store.id;
  const {data, isLoading, isFetching, isError, hasNextPage, fetchNextPage, refetch} = useInfiniteQuery({
    queryKey: ['debts-search', storeId, searchText, transactionTypeIds],
    queryFn: ({pageParam}) =>
      getContactsDebts(apiDebtsRepository)({
        storeId,
        transactionTypeIds,
        page: pageParam,
        contactName: searchText,
      }),
    initialPageParam: 0,
    // A page of fewer than 20 groups comes without nextPage; the undefined then turns hasNextPage
    // false.
    getNextPageParam: ({nextPage}) => nextPage,
    enabled: isActiveTab && searchText !== '',
  });
  const debtsBySearch = data?.pages.flatMap(({result}) => result) ?? [];
  const handleSearch = (topbarSearch: string) => navigation.setParams({topbarSearch});

  return {
    searchText,
    debtsBySearch,
    isEmptyBySearch: searchText !== '' && !isError && debtsBySearch.length === 0,
    isLoading,
    isFetching,
    isError,
    refetch,
    // By default fetchNextPage cancels a fetch that is under way, so a call during one is dropped.
    loadMoreDebts: () => {
      if (hasNextPage && !isFetching) void fetchNextPage();
    },
    handleSearch,
    handleCancelSearch: () => handleSearch(''),
  };
}
