import {
  documentTypesMap as appDocumentTypesMap,
  storeDocumentTypesMap as appStoreDocumentTypesMap,
  type Choice,
} from '@/data/documents/documents';
import {COUNTRIES} from './countries';

export {accountTypesMap, banksMap, documentTypesToPaymentMap} from '@/data/documents/documents';

type ChoicesByCountry = ReadonlyMap<number, readonly Choice[]>;

// The embedded modules serve the first eighteen countries.
const inFirstCountries = (table: ChoicesByCountry) =>
  Array.from(table).filter(([countryId]) => countryId <= COUNTRIES.BRASIL);

export const storeDocumentTypesMap: ChoicesByCountry = new Map(inFirstCountries(appStoreDocumentTypesMap));

export const documentTypesMap: ChoicesByCountry = new Map([
  ...inFirstCountries(appDocumentTypesMap).map(([countryId, types]): [number, Choice[]] => [
    countryId,
    types.map(({id, name}) => ({id, name: name.trim()})),
  ]),
  [
    COUNTRIES.COLOMBIA,
    [
      {id: 1, name: 'CC'},
      {id: 2, name: 'CE'},
      {id: 6, name: 'NIT'},
      {id: 3, name: 'Otro'},
      {id: 63, name: 'PEP'},
    ],
  ],
]);
