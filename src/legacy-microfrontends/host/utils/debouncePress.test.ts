import {debouncePress} from './debouncePress';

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
