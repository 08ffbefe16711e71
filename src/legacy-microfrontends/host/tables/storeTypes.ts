import {
  StoreTypeKeys as allStoreTypeKeys,
  storeTypesMap as appStoreTypesMap,
  STORE_PERSONAL,
} from '@/data/storeTypes/storeTypes';

export {STORE_PERSONAL};

/** Names of store types that screens treat in their own way. */
export const STORE_TYPES = {Personal: STORE_PERSONAL} as const;

const {papeleriaMicelanea, ...storeTypeKeys} = allStoreTypeKeys;

// The embedded modules know stationery shops by another icon than the app does.
export const StoreTypeKeys = storeTypeKeys;

export const storeTypesMap: typeof appStoreTypesMap = new Map(
  Array.from(appStoreTypesMap, ([countryId, storeTypes]) => [
    countryId,
    storeTypes.map((storeType) =>
      storeType.icon === papeleriaMicelanea ? {...storeType, icon: StoreTypeKeys.stationery} : storeType,
    ),
  ]),
);

export const PersonalStoresIds = Array.from(storeTypesMap.values())
  .flat()
  .filter(({name}) => name === STORE_PERSONAL)
  .map(({id}) => id);
