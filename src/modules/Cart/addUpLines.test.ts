import {addUpLines} from './addUpLines';

it.each([
  {
    what: 'products and combinations',
    lines: [
      {price: 1_000, amount: 2.5},
      {price: 900, variantId: 'M', quantity: 2},
    ],
    sum: 4_300,
  },
  {
    what: 'a combination whose quantity was changed',
    lines: [{price: 5, variantId: 'M', amount: 1, quantity: 3}],
    sum: 15,
  },
  {what: 'what has no price or amount', lines: [{amount: 2}, {price: 7}], sum: 7},
  {what: 'half a cent', lines: [{price: 4.05, amount: 0.5}], sum: 2.03},
  {what: 'many small prices', lines: Array(3).fill({price: 0.1, amount: 1}), sum: 0.3},
])('adds up $what', ({lines, sum}) => {
  expect(addUpLines('price', lines)).toBe(sum);
});
