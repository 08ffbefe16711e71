import type {StoreEmployee} from '@/modules/Employees/types';
import {shareTips} from './shareTips';

it.each([
  {own: [undefined, undefined, undefined], parts: [30, 30, 30]},
  {own: [0.6, undefined], parts: [54, 36]},
  {own: [0.2, 0, null, 0.5], parts: [18, 13.5, 13.5, 45]},
  {own: [0.7, 0.3, undefined], parts: [63, 27, 0]},
  {own: [], parts: []},
])('shares 90 among employees with the shares $own as $parts', ({own, parts}) => {
  const employees = own.map((tipPercentage) => ({tipPercentage}) as StoreEmployee);
  expect(shareTips(90, employees).map(({tipAmount}) => Number(tipAmount.toFixed(2)))).toEqual(parts);
});
