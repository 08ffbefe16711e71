import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Platform, Text} from 'react-native';
import {SystemModal} from './SystemModal';

// The stand-in for tests doesn't keep its content until the system has taken it away.
jest.mock('react-native/Libraries/Modal/Modal', () => jest.requireActual('react-native/Libraries/Modal/Modal'));

const draw = (open: 'question' | 'answer' | 'none') => (
  <>
    <SystemModal visible={open === 'answer'} testID="answer">
      <Text>Listo</Text>
    </SystemModal>
    <SystemModal visible={open === 'question'} testID="question">
      <Text>¿Seguro?</Text>
    </SystemModal>
  </>
);

/** What the system was asked to show. */
const isOpen = (modal: string) => screen.queryByTestId(modal, {includeHiddenElements: true})?.props.visible === true;

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

it.each([
  {os: 'ios' as const, opensAtOnce: false},
  {os: 'android' as const, opensAtOnce: true},
])('one that follows another opens on $os while that is going away: $opensAtOnce', ({os, opensAtOnce}) => {
  jest.replaceProperty(Platform, 'OS', os);
  render(draw('question'));
  expect(isOpen('question')).toBe(true);

  screen.rerender(draw('answer'));
  expect([isOpen('question'), isOpen('answer')]).toEqual([false, opensAtOnce]);
  if (os === 'ios') fireEvent(screen.getByTestId('question', {includeHiddenElements: true}), 'dismiss');
  expect(isOpen('answer')).toBe(true);
});

it('opens again only after it has gone itself, and not when nobody wants it any more', () => {
  render(draw('question'));
  screen.rerender(draw('none'));
  screen.rerender(draw('question'));
  expect(isOpen('question')).toBe(false);
  fireEvent(screen.getByTestId('question', {includeHiddenElements: true}), 'dismiss');
  expect(isOpen('question')).toBe(true);

  screen.rerender(draw('answer'));
  screen.rerender(draw('none'));
  fireEvent(screen.getByTestId('question', {includeHiddenElements: true}), 'dismiss');
  expect(isOpen('answer')).toBe(false);
});

it('waits a second at most for one that is never reported as gone', () => {
  render(draw('question'));
  screen.rerender(draw('answer'));
  act(() => jest.advanceTimersByTime(999));
  expect(isOpen('answer')).toBe(false);
  act(() => jest.advanceTimersByTime(1));
  expect(isOpen('answer')).toBe(true);
});
