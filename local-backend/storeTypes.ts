import {storeTypeRows} from '@/data/storeTypes/storeTypeRows';
import type {Database} from './database';

const rowsById = new Map([...storeTypeRows.values()].flat().map((row) => [row.id, row]));

export const listStoreTypes = (countryId: number, onlyVisible: boolean) =>
  (storeTypeRows.get(countryId) ?? [])
    .filter(({disabled}) => !(onlyVisible && disabled))
    .map(({id, name, key}) => ({id, description: name, typeKey: key}));

export const findStoreType = (countryId: number, storeTypeKey: string) =>
  storeTypeRows.get(countryId)?.find(({key, disabled}) => key === storeTypeKey && !disabled);

export function isRestaurant(db: Database, storeId: string) {
  const store = db.get<{storeTypeId: number}>('SELECT storeTypeId FROM stores WHERE id = :storeId', {storeId});
  return rowsById.get(store?.storeTypeId ?? 0)?.key === 'restaurant';
}
