/*
 * Supplies the shared first-store hook with the request that creates a store.
 */
import {apiStoresRepository, type NewStore} from '@/modules/core/stores/apiStoresRepository';
import {createStore} from '@/modules/core/stores/useCases';
import {useCreateFirstStore} from '@/modules/Onboarding/hooks/useCreateFirstStore';

/** Creates the first store from the one form. */
export const useCreateInitialStore = () =>
  useCreateFirstStore<NewStore>({
    mutationKey: 'create-initial-store',
    create: createStore(apiStoresRepository),
    // The form's store already has the request's shape and passes unchanged.
    toChanges: (store) => store,
  });
