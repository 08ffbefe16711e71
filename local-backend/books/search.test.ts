import {openDatabase} from '../data/database';
import {toPattern} from './search';

const db = openDatabase(':memory:');
afterAll(db.close);

it.each([
  ['cafe', 'Café Luna', true],
  ['CAFÉ', 'un cafe', true],
  ['nunez', 'Marta NÚÑEZ', true],
  ['', 'anything', true],
  ['50%', 'Oferta 50% menos', true],
  ['*', 'no star', false],
  ['[a]', 'lista [a]', true],
  ['a-b^', 'a-b^c', true],
  ['te', 'leche', false],
])('"%s" in "%s": %s', (wanted, text, isFound) => {
  expect(db.get('SELECT :text GLOB :pattern AS found', {text, pattern: toPattern(wanted)})).toEqual({
    found: Number(isFound),
  });
});
