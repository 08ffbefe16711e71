/*
 * Loads groups of debts page by page and puts beside each the contact record with the same id. The
 * records come from a separate query over the store's contacts, so a group can be listed before
 * its contact is known. The loading and error flags tell of the groups alone.
 */
import {useInfiniteQuery} from '@tanstack/react-query';
import {apiDebtsRepository} from '@/modules/Contact/repositories/apiDebtsRepository';
import {getContactsDebts} from '@/modules/Contact/repositories/useCases';
import type {ContactDebtsGroup} from '@/modules/Contact/types';
import {useSession} from '@/modules/core/session/SessionContext';
import {useGetContactsByIds} from './useGetContactsByIds';

/** What is owed, by contact: the newest debts first, page by page. */
export function useGetPaginatedContactsDebts({transactionTypeIds}: {transactionTypeIds: string[]}) {
  const {store} = useSession();
  const storeId = store.id;
  const {data, isLoading, isError, isSuccess, isFetching, hasNextPage, fetchNextPage, refetch} = useInfiniteQuery({
    queryKey: ['debts-group-by-contact', storeId, transactionTypeIds],
    queryFn: ({pageParam}) => getContactsDebts(apiDebtsRepository)({storeId, transactionTypeIds, page: pageParam}),
    initialPageParam: 0,
    getNextPageParam: ({nextPage}) => nextPage,
  });
  const groups = data?.pages.flatMap(({result}) => result) ?? [];
  const {contacts} = useGetContactsByIds({contactIds: groups.map(({contactId}) => contactId)});
  // Looking up by id keeps the order of the groups; one without a matching record stays in the
  // list with contact undefined.
  const contactsById = new Map(contacts.map((contact) => [contact.id, contact]));

  return {
    debts: groups.map((group): ContactDebtsGroup => ({...group, contact: contactsById.get(group.contactId)})),
    isLoading,
    isError,
    isEmpty: isSuccess && groups.length === 0,
    refetch,
    loadMoreDebts: () => {
      if (hasNextPage && !isFetching) void fetchNextPage();
    },
  };
}
