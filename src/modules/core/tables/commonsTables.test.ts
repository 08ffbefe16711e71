import {documentTypesMap} from './commonsDocuments';
import {PersonalStoresIds} from './commonsStoreTypes';

test('names the documents of the first countries, those of Colombia by their initials', () => {
  expect(Array.from(documentTypesMap.keys())).toEqual(Array.from({length: 18}, (_, index) => index + 1));
  expect(documentTypesMap.get(1)?.map(({name}) => name)).toEqual(['CC', 'CE', 'NIT', 'Otro', 'PEP']);
});

test('knows the store types of people who keep their own books', () => {
  expect(PersonalStoresIds).toEqual([
    27, 28, 41, 55, 69, 83, 97, 111, 125, 139, 153, 167, 181, 195, 209, 223, 237, 404,
  ]);
});
