/*
 * Checks when the native hook speaks on iOS and when its region turns live on Android, partly
 * through the components that use it. A spy records what would be spoken, and fake timers move
 * both the hook's delays and the clock by which it recognises repeats.
 */
import {act, render, renderHook} from '@testing-library/react-native';
import type {ReactElement} from 'react';
import {AccessibilityInfo, Platform} from 'react-native';
import {Alert} from '../banners/Alert';
import {TopAlert} from '../banners/TopAlert';
import {InputV2} from '../fields/InputV2';
import {ThemeProvider} from '../theme/ThemeProvider';
import {useAnnouncement} from './useAnnouncement';

const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReturnValue();

// Clearing forgets the calls but keeps the mocked return value.
beforeEach(() => {
  say.mockClear();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

// Rendering a second time with the same text must not speak again, hence exactly one call for each
// element.
it.each<{element: ReactElement; said: unknown[]}>([
  {element: <InputV2 label="Precio" error="Escribe un precio" />, said: ['Escribe un precio', {queue: true}]},
  {
    element: <TopAlert isUrgent text="No se guardó" description="Intenta de nuevo" />,
    said: ['No se guardó. Intenta de nuevo', {priority: 'high'}],
  },
  {element: <Alert label="Tu vendedor ve menos" />, said: ['Tu vendedor ve menos', {queue: true}]},
])('an iPhone says once what appears: $said.0', ({element, said}) => {
  const {rerender} = render(element, {wrapper: ThemeProvider});
  rerender(element);
  expect(say.mock.calls).toEqual([said]);
});

// The second hook shows the same text at the same moment and stays silent. After 3000 ms, well
// past the 500 ms in which repeats are dropped, a new hook with the last text is heard again,
// which makes three calls.
it('an iPhone says what changes, and once what two lists show together', () => {
  const show = (text: string) => renderHook(useAnnouncement, {initialProps: text});
  const {rerender} = show('Sin conexión');
  show('Sin conexión');
  rerender('Otra vez en línea');
  jest.advanceTimersByTime(3000);
  show('Otra vez en línea');
  expect(say.mock.calls.map(([text]) => text)).toEqual(['Sin conexión', 'Otra vez en línea', 'Otra vez en línea']);
});

it('a region on Android becomes live once its text is in sight, which is what makes it heard', () => {
  const platform = jest.replaceProperty(Platform, 'OS', 'android');
  const {result, rerender} = renderHook(useAnnouncement, {initialProps: 'Sin conexión' as string | undefined});
  const region = () => result.current.accessibilityLiveRegion;
  // Exactly the hook's opening delay; `act` is needed because the timer sets state.
  const wait = () => act(() => jest.advanceTimersByTime(400));
  expect(region()).toBe('none');
  wait();
  expect(region()).toBe('polite');
  // Without it the view isn't there for Android, nor is its region.
  expect(result.current.collapsable).toBe(false);

  // Losing the text makes the region silent, so its return has to wait out the delay again.
  rerender(undefined);
  rerender('Sin conexión');
  expect(region()).toBe('none');
  wait();
  expect(region()).toBe('polite');
  expect(say).not.toHaveBeenCalled();
  platform.restore();
});

// '$ 0' counts as heard from the start. '$ 12' cancels the timer of '$ 1' before its 700 ms are
// over, so only the last sum is spoken.
it('an iPhone says a sum that is typed once it rests, and not the first one', () => {
  const {rerender} = renderHook((sum: string) => useAnnouncement(sum, {onlyChanges: true}), {initialProps: '$ 0'});
  jest.advanceTimersByTime(3000);
  rerender('$ 1');
  rerender('$ 12');
  jest.advanceTimersByTime(3000);
  expect(say.mock.calls).toEqual([['$ 12', {queue: true}]]);
});
