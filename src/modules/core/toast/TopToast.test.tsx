/*
 * Shows the same failure twice and checks that its text is announced both times. The second comes
 * after 2000 ms, while the first, which stays for 5000, is still open.
 */
import {act, render} from '@testing-library/react-native';
import {ThemeProvider} from 'native-ui-kit';
import {AccessibilityInfo} from 'react-native';
import {Toast} from './TopToast';
import {useToastStore} from './useToast';

it('is said again when the same thing fails again', () => {
  jest.useFakeTimers();
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReturnValue();
  render(<Toast />, {wrapper: ThemeProvider});
  const fail = () => act(() => useToastStore.getState().showToast({title: 'No se guardó', type: 'danger'}));
  fail();
  act(() => jest.advanceTimersByTime(2000));
  fail();
  expect(say.mock.calls.map(([text]) => text)).toEqual(['No se guardó', 'No se guardó']);
  jest.useRealTimers();
});
