import {useQueryClient} from '@tanstack/react-query';
import {getStoreType} from '@/data/storeTypes/storeTypes';
import {useWrite} from '@/modules/core/query/useWrite';
import {useSession} from '@/modules/core/session/SessionContext';
import {apiStoresRepository} from './apiStoresRepository';
import type {Store} from './Store';
import {updateStore} from './useCases';

/** Saves changes of the session's store, or of the user's store that the changes name by its id. */
export function useUpdateStore() {
  const {store, user, replaceStore} = useSession();
  const queryClient = useQueryClient();

  const {write, isWriting, isSuccess, isError} = useWrite({
    async run(changes: Partial<Store>, {update}) {
      const id = changes.id ?? store.id;
      const stores = id === store.id ? [store] : queryClient.getQueryData<Store[]>(['get-stores', user.id]);
      const stored = stores?.find((candidate) => candidate.id === id);
      const answer = await update('store', (key) =>
        // The menu's address may have been changed elsewhere, and printed since.
        updateStore(apiStoresRepository)({...stored, ...changes, id, urlName: undefined}, key),
      );

      // The answer may lack what a store write doesn't hold.
      const {userType, createdAt, urlName} = stored ?? {};
      const saved = answer && ({userType, createdAt, urlName, ...answer} as Store);
      replaceStore(id, {store: saved ?? null, storeType: (saved && getStoreType(saved)) ?? null});
      return saved;
    },
    refreshes: 'changeStores',
  });

  return {updateStore: write, isSuccess, isError, isLoading: isWriting};
}
