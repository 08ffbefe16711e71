/*
 * Checks that a missing value brings the placeholder unless another is `true`, and that `0` counts
 * as there.
 */
import {withLoading} from './withLoading';

it.each([
  {values: [{total: 0}, false, undefined], shown: 'skeleton'},
  {values: [{total: 0}, true, undefined], shown: 'view'},
  {values: [{total: 0}, false, 0], shown: 'view'},
])('shows the $shown for $values', ({values, shown}) => {
  expect(withLoading('view', values, 'skeleton')).toBe(shown);
});
