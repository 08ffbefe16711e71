import {debouncePress} from './debouncePress';
import {withLoading} from './withLoading';

it('lets one of several rapid calls through', () => {
  jest.useFakeTimers();
  const save = jest.fn();
  const press = debouncePress(save);

  press(1);
  press(2);
  jest.advanceTimersByTime(500);
  press(3);
  expect(save.mock.calls).toEqual([[1], [3]]);
  jest.useRealTimers();
});

it.each([
  {values: [{total: 0}, false, undefined], shown: 'skeleton'},
  {values: [{total: 0}, true, undefined], shown: 'view'},
  {values: [{total: 0}, false, 0], shown: 'view'},
])('shows the $shown for $values', ({values, shown}) => {
  expect(withLoading('view', values, 'skeleton')).toBe(shown);
});
