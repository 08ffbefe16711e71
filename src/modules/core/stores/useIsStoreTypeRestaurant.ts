import {useStartingSession} from '@/modules/core/session/SessionContext';
import {useStoreTypes} from './useStoreTypes';

/** Restaurants have forms of their own for tabs, menu, inventory and sales. */
export function useIsStoreTypeRestaurant() {
  const {store} = useStartingSession();
  const {storeTypes} = useStoreTypes();
  const storeTypeKey = storeTypes.find(({id}) => id === store?.storeTypeId)?.typeKey;

  return {isRestaurant: storeTypeKey === 'restaurant', storeTypeKey};
}
