import {storeTypeRows, type StoreTypeRow} from '@/data/storeTypes/storeTypeRows';
import {COUNTRIES} from '@/modules/core/tables/countries';
import {fold} from '@/modules/core/utils/fold';
import type {Database} from '../data/database';
import {getLanguage} from './languages';
import {storeTypeTexts} from './storeTypeTexts';

const NO_KIND = 4;

const {MÉXICO, ESTADOS_UNIDOS, ESPANA, PORTUGAL, ANGOLA, MOZAMBIQUE} = COUNTRIES;

/** Countries that came after the app's own table choose from what Mexico does, under ids of their own. */
const laterRows = [ESTADOS_UNIDOS, ESPANA, PORTUGAL, ANGOLA, MOZAMBIQUE].map((countryId) => {
  const businesses = storeTypeRows.get(MÉXICO)!.filter(({key}) => key !== 'personal');
  return [countryId, businesses.map((row) => ({...row, id: countryId * 1000 + row.id}))] as const;
});
const rowsByCountry = new Map<number, StoreTypeRow[]>([...storeTypeRows, ...laterRows]);
const rowsById = new Map([...rowsByCountry.values()].flat().map((row) => [row.id, row]));

/** The types that people pick from. "Otros" isn't among them: the app has a field of its own for it. */
export const listStoreTypes = (countryId: number, onlyVisible: boolean) =>
  (rowsByCountry.get(countryId) ?? [])
    .filter(({key, disabled}) => key !== 'other' && !(onlyVisible && disabled))
    .map(({id, name, key}) => {
      const text = getLanguage(countryId) === 'pt' ? storeTypeTexts[key]?.pt.name : undefined;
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
      const description = (getLanguage(countryId) === 'pt' && pt?.description) || es;
      return {id, name, description, type_key: typeKey, sells};
    })
    .filter(({sells}) => suitsAll || sells.some((kind) => kinds.includes(kind)))
    .filter(({name, description}) => fold(`${name} ${description}`).includes(wanted))
    .map(({sells, ...storeType}, index) => ({...storeType, order: index + 1}));
}

export const findStoreType = (countryId: number, storeTypeKey: string) =>
  rowsByCountry.get(countryId)?.find(({key, disabled}) => key === storeTypeKey && !disabled);

export function isRestaurant(db: Database, storeId: string) {
  const store = db.get<{storeTypeId: number}>('SELECT storeTypeId FROM stores WHERE id = :storeId', {storeId});
  return rowsById.get(store?.storeTypeId ?? 0)?.key === 'restaurant';
}
