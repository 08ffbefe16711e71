/*
 * Checks the finished tables through storeTypesMap and getStoreType, since the ids are computed
 * from group positions and a moved or added row would shift them without a type error. One test
 * covers the whole id range, one the order in two countries, and one the lookup of a store's type.
 */
import {getStoreType, storeTypesMap} from './storeTypes';

const ids = (countryId: number) => storeTypesMap.get(countryId)?.map(({id}) => id);

test('uses each id from 1 to 597 once', () => {
  // The sort needs its comparator, as the default one compares numbers as strings and puts 10
  // before 2.
  const all = Array.from(storeTypesMap.keys())
    .flatMap(ids)
    .sort((a, b) => a! - b!);
  // 18 countries with 33 rows each make 594, and the three Colombian markets bring it to 597. A
  // gap or a duplicate breaks the equality.
  expect(all).toEqual(Array.from({length: 597}, (_, index) => index + 1));
});

test('offers the store types of a country in order', () => {
  expect(ids(1)).toEqual([
    577, 578, 579, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 27, 13, 239, 240, 241, 242, 243, 244, 245, 246, 247, 415, 416,
    417, 418, 419, 420, 421, 422, 423, 580,
  ]);
  // The first run, 392 to 414, spans four groups whose ids happen to follow one another here:
  // goods, personal, others and the closed rows.
  expect(ids(18)).toEqual([
    ...Array.from({length: 23}, (_, index) => 392 + index),
    ...Array.from({length: 9}, (_, index) => 568 + index),
    597,
  ]);
});

// Id 14 belongs to country 2, so country 1 does not find it and no other country is tried. A
// countryId of 0 counts as none and gives way to the country argument. With neither, 404 is found
// in country 18 by its id alone. Country 19 has no table, which gives undefined and no exception.
test.each([
  {store: {countryId: 1, storeTypeId: 14}, name: undefined},
  {store: {countryId: 1, storeTypeId: 1}, name: 'Supermercado o tienda de conveniencia'},
  {store: {countryId: 0, storeTypeId: 28}, country: {id: 2}, name: 'Personal'},
  {store: {storeTypeId: 404}, name: 'Personal'},
  {store: {countryId: 19, storeTypeId: 1}, name: undefined},
])('the store $store is of type $name', ({store, country, name}) => {
  expect(getStoreType(store, country)?.name).toBe(name);
});
