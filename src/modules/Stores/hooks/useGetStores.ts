import {useQuery} from '@tanstack/react-query';
import {useSession} from '@/modules/core/session/SessionContext';
import type {Store} from '@/modules/core/stores/Store';
import {storesQuery} from '@/modules/core/stores/storesQuery';

const NONE: Store[] = [];

interface StoresOptions {
  /** Fetches the list again also when it has just come: another phone may have changed it. */
  isFresh?: boolean;
}

/** The user's stores, in the order of the back end. */
export function useGetStores({isFresh = false}: StoresOptions = {}) {
  const {id: userId} = useSession().user;
  const {data, isLoading, isError, isFetchedAfterMount, refetch} = useQuery({
    ...storesQuery(userId),
    staleTime: 60_000,
    refetchOnMount: isFresh ? 'always' : true,
  });

  const stores = data ?? NONE;
  return {
    stores,
    isEmpty: stores.length === 0,
    isLoading,
    isError,
    /** The list is as the back end had it when the screen opened, or later. */
    isUpToDate: isFetchedAfterMount && !isError,
    refetch,
  };
}
