import {StoreTypeKeys, storeTypeRows, type StoreTypeRow} from './storeTypeRows';

export {StoreTypeKeys};

/** A store type of a country, as the session keeps it. */
export interface CountryStoreType extends Omit<StoreTypeRow, 'key'> {
  icon: string;
}

/** Store types by country id. Ids are unique over all countries, names are always Spanish. */
export const storeTypesMap: ReadonlyMap<number, readonly CountryStoreType[]> = new Map(
  Array.from(storeTypeRows, ([countryId, rows]) => [
    countryId,
    rows.map(({key, ...storeType}) => ({...storeType, icon: StoreTypeKeys[key]})),
  ]),
);

/** Name of the store type of people who keep their own books, without a business. */
export const STORE_PERSONAL = 'Personal';

/** The store type of a store; stores without a country are found by their type alone. */
export function getStoreType(
  store: {countryId?: number | null; storeTypeId?: number | null},
  country?: {id?: number} | null,
) {
  const hasStoreType = ({id}: CountryStoreType) => id === store.storeTypeId;
  const countryId = store.countryId || country?.id;
  const storeTypes = countryId
    ? storeTypesMap.get(countryId)
    : Array.from(storeTypesMap.values()).find((types) => types.some(hasStoreType));
  return storeTypes?.find(hasStoreType);
}
