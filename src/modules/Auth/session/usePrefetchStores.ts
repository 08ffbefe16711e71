import {useQueryClient} from '@tanstack/react-query';
import {apiStoresRepository} from '@/modules/core/stores/apiStoresRepository';
import type {Store} from '@/modules/core/stores/Store';
import {getStores} from '@/modules/core/stores/useCases';
import {STORAGE_KEYS} from '@/modules/core/storage/storageKeys';
import {keyValueStorage} from '@/platform/keyValueStorage';
import {askOrRecall} from './askOrRecall';

/** An older list may lack the store that was just created, and somebody without any may have one by now. */
async function holdsSelection(stores: Store[]) {
  const selected = await keyValueStorage.getItem(STORAGE_KEYS.selectedStore);
  return stores.some(({id}, index) => !selected || [id, String(index)].includes(selected));
}

/** Fetches the user's stores and leaves them in the cache for the store screens. */
export function usePrefetchStores() {
  const queryClient = useQueryClient();

  return (userId: string) =>
    askOrRecall(queryClient, {
      queryKey: ['get-stores', userId],
      queryFn: () => getStores(apiStoresRepository)({userId}),
      isUsable: holdsSelection,
    });
}
