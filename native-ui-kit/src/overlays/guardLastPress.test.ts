import type {GestureResponderEvent} from 'react-native';
import {forgetLastPress, guardLastPress, guardSecondHalf, pressGuard} from './guardLastPress';

const BUTTON = {pageX: 195, pageY: 790};

/** Whether a touch that was made some time ago reaches what lies there. */
function touch({pageX, pageY} = BUTTON, timestamp = performance.now()) {
  const stopPropagation = jest.fn();
  const event = {nativeEvent: {pageX, pageY, timestamp}, stopPropagation};
  pressGuard.onStartShouldSetResponderCapture!(event as unknown as GestureResponderEvent);
  return stopPropagation.mock.calls.length === 0;
}

const pass = (time: number) => jest.advanceTimersByTime(time);

beforeEach(() => {
  jest.useFakeTimers();
  expect(touch({pageX: 0, pageY: 0})).toBe(true);
  expect(touch()).toBe(true);
});
afterEach(() => jest.useRealTimers());

it('lets no second half of a double press through to what came up, however late a phone tells of it', () => {
  const secondHalf = performance.now() + 250;
  pass(900);
  guardLastPress();
  pass(400);
  expect(touch({pageX: 200, pageY: 785}, secondHalf)).toBe(false);
  expect(touch()).toBe(false);
  pass(300);
  expect(touch()).toBe(true);
});

it('takes a press on the page below as soon as it is no second half', () => {
  pass(200);
  guardSecondHalf();
  expect(touch()).toBe(false);
  pass(300);
  guardSecondHalf();
  expect(touch()).toBe(true);
});

it('loses no press that is meant', () => {
  expect([touch(), touch()]).toEqual([true, true]);

  // Pressed elsewhere, what is new was looked at.
  guardLastPress();
  const plus = {pageX: 60, pageY: 790};
  expect([touch(plus), touch(plus), touch()]).toEqual([true, true, true]);

  guardLastPress();
  forgetLastPress();
  expect(touch()).toBe(true);
});
