import {useTranslation} from 'react-i18next';
import {OtherStoreTypeId} from '@/data/storeTypes/storeTypeKeys';
import {getStoreType} from '@/data/storeTypes/storeTypes';
import {useStoreTypes} from '@/modules/core/stores/useStoreTypes';
import {useGetStores} from '@/modules/Stores/hooks/useGetStores';

/** One of the user's stores, as its form takes it. It is there once the kinds of business are known. */
export function useStore(storeId: string) {
  const {t} = useTranslation();
  const {stores, isLoading, refetch} = useGetStores({isFresh: true});
  const {storeTypes, isEmpty, isLoading: areTypesLoading} = useStoreTypes();

  const store = stores.find(({id}) => id === storeId);
  const listedType = storeTypes.find(({id}) => id === store?.storeTypeId);
  // Some kinds of business are no longer offered.
  const name = listedType?.description ?? (store && getStoreType(store)?.name) ?? '';
  // Not every country lists it, and the form needs a name for it.
  const storeTypeName = store?.storeTypeId === OtherStoreTypeId ? t('stores.fields.storeTypeOther') : name;

  return {
    store: store && {...store, storeTypeName},
    isLoading: isLoading || (isEmpty && areTypesLoading),
    refetch,
  };
}
