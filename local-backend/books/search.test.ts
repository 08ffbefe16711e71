import {openDatabase} from '../data/database';
import {byName, toNamePattern, toPattern} from './search';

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
  ['mesa 4', 'Chocolate de mesa, 4 panes', false],
])('"%s" in "%s": %s', (wanted, text, isFound) => {
  expect(db.get('SELECT :text GLOB :pattern AS found', {text, pattern: toPattern(wanted)})).toEqual({
    found: Number(isFound),
  });
});

it('finds a name by parts of it', () => {
  const pattern = toNamePattern('café 250');
  expect(db.get("SELECT 'Café molido 250 g' GLOB :pattern AS found", {pattern})).toEqual({found: 1});
});

it('sorts names as people do', () => {
  const sorted = ['Aceite', 'Ácido', 'almíbar', 'Ángel', 'Nuez', 'Ñame', 'Oca'];
  const names = JSON.stringify([...sorted].reverse());
  const rows = db.all<{value: string}>(`SELECT value FROM json_each(:names) ORDER BY ${byName('value')}`, {names});
  expect(rows.map(({value}) => value)).toEqual(sorted);
});
