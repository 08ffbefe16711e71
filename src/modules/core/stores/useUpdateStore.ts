import {getStoreType} from '@/data/storeTypes/storeTypes';
import {useWrite} from '@/modules/core/query/useWrite';
import {useSession} from '@/modules/core/session/SessionContext';
import {apiStoresRepository} from './apiStoresRepository';
import type {Store} from './Store';
import {updateStore} from './useCases';

/** Saves changes of the session's store, or of the user's store that the changes name by its id. */
export function useUpdateStore() {
  const {store, replaceStore} = useSession();

  const {write, isWriting, isSuccess, isError} = useWrite({
    async run(changes: Partial<Store>, {update}) {
      const id = changes.id ?? store.id;
      // The rest may have been changed on another phone, as the menu's address, which is then printed.
      const answer = await update('store', (key) => updateStore(apiStoresRepository)({...changes, id}, key));

      if (id === store.id) {
        // The answer may lack what a store write doesn't hold.
        const saved = answer ? {...store, ...answer} : null;
        replaceStore(id, {store: saved, storeType: (saved && getStoreType(saved)) ?? null});
      }
      return answer;
    },
    refreshes: 'changeStores',
  });

  return {updateStore: write, isSuccess, isError, isLoading: isWriting};
}
