/*
 * Checks the top and height of placed blocks, with rows counted from 1 without their spacers.
 */
import {gap, placeRows, repeat} from './tracks';

// For row 5 of the repeat, 4 × 16 + 4 × 8 = 96.
it.each([
  {rows: [14, gap(4), 26], row: 2, span: 1, place: {top: 18, height: 26}},
  {rows: repeat(16, 5, 8), row: 5, span: 1, place: {top: 96, height: 16}},
  {rows: [18, 3, 1, 14], row: 1, span: 2, place: {top: 0, height: 21}},
  {rows: [180, gap(24), ...repeat(56, 3, 4)], row: 2, span: 2, place: {top: 204, height: 116}},
])('places a block on row $row over $span rows', ({rows, row, span, place}) => {
  expect(placeRows(rows, row, span)).toEqual(place);
});
