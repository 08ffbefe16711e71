import {useStoreTypes} from '@/modules/core/stores/useStoreTypes';
import {getIconByTypeKey} from '@/modules/Stores/components/StoreTypes/getIconByTypeKey';

/** What a kind of store is called, if the user's country offers it, and its drawing. */
export function useGetStoreTypeProps({storeTypeId}: {storeTypeId: number}) {
  const {storeTypes} = useStoreTypes();
  const storeType = storeTypes.find(({id}) => id === storeTypeId);

  return {storeTypeDescription: storeType?.description, StoreTypeIcon: getIconByTypeKey(storeType?.typeKey)};
}
