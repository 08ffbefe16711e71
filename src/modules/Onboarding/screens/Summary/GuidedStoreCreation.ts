import {createContext} from 'react';
import {OtherStoreTypeId, StoreTypeKey} from '@/data/storeTypes/storeTypeKeys';
import {queryClient} from '@/modules/core/query/queryClient';
import {apiStoresRepository, type NewStoreV1} from '@/modules/core/stores/apiStoresRepository';
import {createStoreV1} from '@/modules/core/stores/useCases';
import {storeTypesQuery} from '@/modules/core/stores/useStoreTypes';
import {useCreateFirstStore} from '@/modules/Onboarding/hooks/useCreateFirstStore';

async function findStoreTypeId({countryId, storeTypeKey}: NewStoreV1) {
  if (storeTypeKey === StoreTypeKey.other) return OtherStoreTypeId;
  const storeTypes = await queryClient.fetchQuery(storeTypesQuery(countryId));
  return storeTypes.find(({typeKey}) => typeKey === storeTypeKey)?.id;
}

/** Creates the first store from what the guided set-up has collected. */
export const useCreateGuidedStore = () =>
  useCreateFirstStore<NewStoreV1>({
    mutationKey: 'create-store-v1',
    create: createStoreV1(apiStoresRepository),
    toChanges: async (store) => ({name: store.name, storeTypeId: await findStoreTypeId(store)}),
  });

/** Lives as long as the set-up, so that it still knows what it has begun when the user comes back to the last step. */
export const GuidedStoreCreation = createContext({} as ReturnType<typeof useCreateGuidedStore>);
