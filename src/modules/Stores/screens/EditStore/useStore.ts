import {useTranslation} from 'react-i18next';
import {getStoreType, StoreTypeKeys} from '@/data/storeTypes/storeTypes';
import {useStoreTypes} from '@/modules/core/stores/useStoreTypes';
import {useGetStores} from '@/modules/Stores/hooks/useGetStores';

/** One of the user's stores, as its form takes it. It is there once the kinds of business are known. */
export function useStore(storeId: string) {
  const {t} = useTranslation();
  const {stores, isLoading, refetch} = useGetStores({isFresh: true});
  const {storeTypes, isEmpty, isLoading: areTypesLoading} = useStoreTypes();

  const store = stores.find(({id}) => id === storeId);
  const listedType = storeTypes.find(({id}) => id === store?.storeTypeId);
  // Some kinds of business are no longer offered, and those in the user's own words never are.
  const formerType = store && getStoreType(store);
  const formerName = formerType?.icon === StoreTypeKeys.other ? undefined : formerType?.name;
  const storeTypeName = listedType?.description ?? formerName ?? t('stores.fields.storeTypeOther');

  return {
    store: store && {...store, storeTypeName},
    isLoading: isLoading || (isEmpty && areTypesLoading),
    refetch,
  };
}
