import {mergeLines} from './mergeLines';

const rice = {productId: 'rice', amount: 1, price: 10};
const gift = {productId: 'rice', amount: 1, price: 0};
const oil = {productId: 'oil', amount: 1, price: 20};
const shirt = {productId: 'shirt', variantId: 'M', quantity: 1, price: 30};
const blouse = {productId: 'shirt', variantId: 'L', quantity: 1, price: 30};

type Lines = Parameters<typeof mergeLines>[0]['seen'];

it.each<{case: string; seen: Lines; here: Lines; there: Lines; merged?: Lines}>([
  {case: 'one added by each', seen: [rice], here: [rice, shirt], there: [rice, blouse], merged: [rice, blouse, shirt]},
  {case: 'one removed by each', seen: [rice, oil, shirt], here: [oil, shirt], there: [rice, shirt], merged: [shirt]},
  {
    case: 'one counted here, another there',
    seen: [rice, oil],
    here: [{...rice, amount: 2}, oil],
    there: [rice, {...oil, amount: 3}],
    merged: [
      {...rice, amount: 2},
      {...oil, amount: 3},
    ],
  },
  {case: 'the same added by both', seen: [], here: [oil], there: [oil], merged: [oil]},
  {
    case: 'a product that stands there twice',
    seen: [rice, gift],
    here: [rice, gift, oil],
    there: [rice, gift],
    merged: [rice, gift, oil],
  },
  {case: 'one counted differently', seen: [rice], here: [{...rice, amount: 2}], there: [{...rice, amount: 3}]},
  {case: 'one counted here and removed there', seen: [rice], here: [{...rice, amount: 2}], there: []},
])('joins $case', ({seen, here, there, merged}) => {
  expect(mergeLines({seen, here, there})).toEqual(merged);
});
