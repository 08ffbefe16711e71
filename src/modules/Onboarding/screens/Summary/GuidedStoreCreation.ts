import {createContext} from 'react';
import {OtherStoreTypeId, StoreTypeKey} from '@/data/storeTypes/storeTypeKeys';
import {storeTypeRows} from '@/data/storeTypes/storeTypeRows';
import {apiStoresRepository, type NewStoreV1} from '@/modules/core/stores/apiStoresRepository';
import {createStoreV1} from '@/modules/core/stores/useCases';
import {useCreateFirstStore} from '@/modules/Onboarding/hooks/useCreateFirstStore';

/** Nothing for a type that only the back end knows, so that the created store keeps its own. */
const findStoreTypeId = ({countryId, storeTypeKey}: NewStoreV1) =>
  storeTypeKey === StoreTypeKey.other
    ? OtherStoreTypeId
    : storeTypeRows.get(countryId)?.find(({key}) => key === storeTypeKey)?.id;

/** Creates the first store from what the guided set-up has collected. */
export const useCreateGuidedStore = () =>
  useCreateFirstStore<NewStoreV1>({
    mutationKey: 'create-store-v1',
    create: createStoreV1(apiStoresRepository),
    toChanges: (store) => ({name: store.name, storeTypeId: findStoreTypeId(store)}),
  });

/** Lives as long as the set-up, so that it still knows what it has begun when the user comes back to the last step. */
export const GuidedStoreCreation = createContext({} as ReturnType<typeof useCreateGuidedStore>);
