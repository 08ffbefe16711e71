/*
 * Checks that the keys run from 1 to 18 in order and that country 1 keeps its short names in the
 * table's order.
 */
import {shortDocumentTypesMap} from './shortDocumentTypes';

test('names the documents of the first countries, those of Colombia by their initials', () => {
  expect(Array.from(shortDocumentTypesMap.keys())).toEqual(Array.from({length: 18}, (_, index) => index + 1));
  expect(shortDocumentTypesMap.get(1)?.map(({name}) => name)).toEqual(['CC', 'CE', 'NIT', 'Otro', 'PEP']);
});
