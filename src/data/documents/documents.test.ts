import {documentTypesMap as commonsDocumentTypesMap} from '@/modules/core/tables/commonsDocuments';
import {documentTypesMap} from './documents';

test('no two identity documents share an id', () => {
  const ids = Array.from(documentTypesMap.values()).flatMap((types) => types.map(({id}) => id));
  expect(new Set(ids).size).toBe(93);
});

test('keeps the order of countries and of documents', () => {
  expect(Array.from(documentTypesMap.keys()).slice(-3)).toEqual([21, 23, 22]);
  expect(documentTypesMap.get(1)?.at(-1)).toEqual({id: 3, name: 'Otro'});
  expect(Array.from(commonsDocumentTypesMap.keys())).toEqual(Array.from({length: 18}, (_, index) => index + 1));
  expect(commonsDocumentTypesMap.get(1)?.map(({name}) => name)).toEqual(['CC', 'CE', 'NIT', 'Otro', 'PEP']);
});
