import {useQueryClient} from '@tanstack/react-query';
import {isRefused} from '@/modules/core/http/readStatus';
import type {Store} from '@/modules/core/stores/Store';
import {STORAGE_KEYS} from '@/modules/core/storage/storageKeys';
import {connectivity} from '@/platform/connectivity';
import {keyValueStorage} from '@/platform/keyValueStorage';
import {inTime} from '@/platform/shared/inTime';
import {isAccountGone} from './isAccountGone';
import {sessionStoresQuery} from './sessionQueries';

/** Over a weak line the next store opens with what was seen last; without one there is nothing to wait for. */
const getPatience = () => (connectivity.isConnected() ? 4000 : 300);

/** An older list may lack the store that was just created, and somebody without any may have one by now. */
async function holdsSelection(stores: Store[]) {
  const selected = await keyValueStorage.getItem(STORAGE_KEYS.selectedStore);
  return stores.some(({id}, index) => !selected || [id, String(index)].includes(selected));
}

interface PrefetchOptions {
  /** Takes the list of the last run without asking. */
  isOpening: boolean;
}

/** Fetches the user's stores and leaves them in the cache for the store screens. */
export function usePrefetchStores() {
  const queryClient = useQueryClient();

  return async (userId: string, {isOpening}: PrefetchOptions) => {
    const query = sessionStoresQuery(userId);
    const recall = async () => {
      const known = queryClient.getQueryData(query.queryKey);
      return known && (await holdsSelection(known)) ? known : undefined;
    };

    // What an earlier version left may not be readable.
    const kept = isOpening ? await recall().catch(() => undefined) : undefined;
    if (kept) return kept;

    const asking = queryClient.fetchQuery(query);
    const recallAfter = async (error: unknown) => {
      const known = isRefused(error) || isAccountGone(error) ? undefined : await recall();
      if (known) return known;
      throw error;
    };
    return inTime(asking, getPatience())
      .catch(recallAfter)
      .catch(() => asking.catch(recallAfter));
  };
}
