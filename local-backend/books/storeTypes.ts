import {storeTypeRows} from '@/data/storeTypes/storeTypeRows';
import {COUNTRIES} from '@/modules/core/tables/countries';
import type {Database} from '../data/database';
import {fold} from './search';
import {storeTypeTexts} from './storeTypeTexts';

const NO_KIND = 4;

const rowsById = new Map([...storeTypeRows.values()].flat().map((row) => [row.id, row]));

/** The types that people pick from. "Otros" isn't among them: the app has a field of its own for it. */
export const listStoreTypes = (countryId: number, onlyVisible: boolean) =>
  (storeTypeRows.get(countryId) ?? [])
    .filter(({key, disabled}) => key !== 'other' && !(onlyVisible && disabled))
    .map(({id, name, key}) => {
      const text = countryId === COUNTRIES.BRASIL ? storeTypeTexts[key]?.pt.name : undefined;
      return {id, description: text ?? name, typeKey: key};
    });

interface Search {
  countryId: number;
  query: string;
  /** What the business sells; one that fits none of them may be of any type. */
  kinds: number[];
}

export function searchStoreTypes({countryId, query, kinds}: Search) {
  const wanted = fold(query.trim());
  const suitsAll = kinds.length === 0 || kinds.includes(NO_KIND);
  return listStoreTypes(countryId, true)
    .map(({id, description: name, typeKey}) => {
      const {sells = [], es = '', pt} = storeTypeTexts[typeKey] ?? {};
      const description = (countryId === COUNTRIES.BRASIL && pt?.description) || es;
      return {id, name, description, type_key: typeKey, sells};
    })
    .filter(({sells}) => suitsAll || sells.some((kind) => kinds.includes(kind)))
    .filter(({name, description}) => fold(`${name} ${description}`).includes(wanted))
    .map(({sells, ...storeType}, index) => ({...storeType, order: index + 1}));
}

export const findStoreType = (countryId: number, storeTypeKey: string) =>
  storeTypeRows.get(countryId)?.find(({key, disabled}) => key === storeTypeKey && !disabled);

export function isRestaurant(db: Database, storeId: string) {
  const store = db.get<{storeTypeId: number}>('SELECT storeTypeId FROM stores WHERE id = :storeId', {storeId});
  return rowsById.get(store?.storeTypeId ?? 0)?.key === 'restaurant';
}
