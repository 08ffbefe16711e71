import {calculateDiscount} from './calculateDiscount';

it.each([
  {of: 'a free sale', totalAmount: 90, fraction: 0.1, taken: 10},
  {of: 'lines', totalAmount: 100, hasProducts: true, fraction: 0.1, taken: 10},
  {of: 'money typed on a free sale', totalAmount: 20_000, fraction: 0.333333, taken: 10_000},
  {of: 'money typed on a large sale', totalAmount: 1_400_000, fraction: 0.066667, taken: 100_000},
  {of: 'money typed on lines', totalAmount: 30_000, hasProducts: true, fraction: 0.333333, taken: 10_000},
  {of: 'an odd amount', totalAmount: 12_345_678, hasProducts: true, fraction: 0.1, taken: 1_234_567.8},
  {of: 'a fraction of a cent', totalAmount: 99.99, hasProducts: true, fraction: 0.125, taken: 12.5},
  {of: 'a large free sale', totalAmount: 39_969_038.37, fraction: 0.125, taken: 5_709_862.63},
  {of: 'money that looks like a percentage', totalAmount: 1_134_567, fraction: 0.081, taken: 100_000},
  {of: 'a free sale with cents', totalAmount: 18.59, fraction: 0.07, taken: 1.4},
  {
    of: 'cents on a large sale',
    totalAmount: 1_234_500,
    hasProducts: true,
    charged: 1_222_153.5,
    fraction: 0.010001,
    taken: 12_346.5,
  },
  {of: 'lines with a tip', totalAmount: 100, hasProducts: true, charged: 95, fraction: 0.1, taken: 10},
  {of: 'a sale given away', totalAmount: 0, fraction: 1, taken: 0},
])('finds $taken taken off $of', ({totalAmount, hasProducts = false, charged, fraction, taken}) => {
  const discounts = [{id: 'd1', name: 'discount', value: fraction}];
  const {discountAmount, discountPercentage} = calculateDiscount({discounts, totalAmount, hasProducts, charged});
  expect([discountAmount, discountPercentage]).toEqual([taken, fraction]);
});
