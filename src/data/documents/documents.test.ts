import {documentTypesMap} from './documents';

test('no two identity documents share an id', () => {
  const ids = Array.from(documentTypesMap.values()).flatMap((types) => types.map(({id}) => id));
  expect(new Set(ids).size).toBe(93);
});

test('keeps the order of countries and of documents', () => {
  expect(Array.from(documentTypesMap.keys()).slice(-3)).toEqual([21, 23, 22]);
  expect(documentTypesMap.get(1)?.at(-1)).toEqual({id: 3, name: 'Otro'});
});
