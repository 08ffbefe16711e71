/*
 * Searches the debts of the store page by page for the text of the global search, and fetches by
 * itself only while the tab is active and the text isn't empty. The pages go through readPages,
 * and the rows from there through useJoinContacts. handleSearch touches the route param alone; the
 * query reads searchText.
 */
import {useNavigation, type NavigationProp} from '@react-navigation/native';
import {useInfiniteQuery} from '@tanstack/react-query';
import {useJoinContacts} from '@/modules/Contact/hooks/useJoinContacts';
import {apiDebtsRepository} from '@/modules/Contact/repositories/apiDebtsRepository';
import {getContactsDebts} from '@/modules/Contact/repositories/useCases';
import {useGlobalSearch} from '@/modules/core/design/topBar/useGlobalSearch';
import type {Screens} from '@/modules/core/navigation/ScreenProps';
import {readPages} from '@/modules/core/query/readPages';
import {useSession} from '@/modules/core/session/SessionContext';

interface DebtsSearchParams {
  /**
   * Part of the query key, which is compared by value: a new array with the same ids in the same
   * order starts no new search.
   */
  transactionTypeIds: string[];
  isActiveTab: boolean;
}

/** Finds debts by the name of the contact, as typed in the top bar of the screen. */
export function useDebtsSearch({transactionTypeIds, isActiveTab}: DebtsSearchParams) {
  const {store} = useSession();
  const navigation = useNavigation<NavigationProp<Screens, 'Debts'>>();
  const {searchText} = useGlobalSearch();
  const storeId = store.id;
  const query = useInfiniteQuery({
    queryKey: ['debts-search', storeId, searchText, transactionTypeIds],
    queryFn: ({pageParam}) =>
      getContactsDebts(apiDebtsRepository)({
        storeId,
        transactionTypeIds,
        page: pageParam,
        contactName: searchText,
      }),
    initialPageParam: 0,
    // A null or undefined nextPage ends the paging.
    getNextPageParam: ({nextPage}) => nextPage,
    enabled: isActiveTab && searchText !== '',
  });
  // The rows alone can't tell an unanswered search from one without matches, so isEmptyBySearch
  // asks for query.data too.
  const {rows, ...state} = readPages(query, ({contactId}) => contactId);
  const handleSearch = (topbarSearch: string) => navigation.setParams({topbarSearch});

  return {
    ...state,
    searchText,
    debtsBySearch: useJoinContacts(rows),
    isEmptyBySearch: searchText !== '' && query.data !== undefined && rows.length === 0,
    isFetching: query.isFetching,
    loadMoreDebts: state.loadMore,
    handleSearch,
    handleCancelSearch: () => handleSearch(''),
  };
}
