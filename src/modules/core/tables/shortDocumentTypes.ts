import {documentTypesMap, type Choice} from '@/data/documents/documents';
import {COUNTRIES} from './countries';

const firstCountries = Array.from(documentTypesMap).filter(([countryId]) => countryId <= COUNTRIES.BRASIL);

/** The identity documents of the first eighteen countries, those of Colombia by their initials. */
export const shortDocumentTypesMap: ReadonlyMap<number, readonly Choice[]> = new Map([
  ...firstCountries.map(([countryId, types]): [number, Choice[]] => [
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
