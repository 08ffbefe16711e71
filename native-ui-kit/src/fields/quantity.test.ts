import {readTyped, stepQuantity} from './quantity';

it.each([
  {typed: '2,5', text: '2.5'},
  {typed: '-3', text: '3'},
  {typed: '12 500 ', text: '12500'},
  {typed: '007.', text: '007.'},
  {typed: '', text: ''},
  {typed: ',', text: '0.'},
  {typed: '1e9', text: undefined},
  {typed: 'Infinity', text: undefined},
  {typed: '1.2.3', text: undefined},
  {typed: '5a', text: undefined},
])('reads "$typed" as $text', ({typed, text}) => {
  expect(readTyped(typed)).toBe(text);
});

it('steps without leaving a remainder or passing the lowest quantity', () => {
  expect(stepQuantity(1.3, -1, 0)).toBe(0.3);
  expect(stepQuantity(0.5, -1, 0)).toBe(0);
});
