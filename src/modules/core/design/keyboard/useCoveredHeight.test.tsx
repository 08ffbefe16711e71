import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Keyboard, type View} from 'react-native';
import {AboveKeyboardContext, useCoveredHeight} from './useCoveredHeight';

const endCoordinates = {screenX: 0, screenY: 500, width: 390, height: 344};

function openKeyboard({top, height, isInSheet = false}: {top: number; height: number; isInSheet?: boolean}) {
  const listeners = jest.spyOn(Keyboard, 'addListener');
  const view = {measureInWindow: (report: (...frame: number[]) => void) => report(0, top, 390, height)};
  const wrapper = ({children}: {children: ReactNode}) => (
    <AboveKeyboardContext value={isInSheet}>{children}</AboveKeyboardContext>
  );
  const {result} = renderHook(() => useCoveredHeight({current: view as unknown as View}, true), {wrapper});

  const report = (name: string) =>
    act(async () => {
      for (const [event, listener] of listeners.mock.calls) {
        if (event === name) listener({duration: 0, easing: 'keyboard', endCoordinates});
      }
    });
  return {result, report};
}

afterEach(() => jest.restoreAllMocks());

it.each([
  {place: 'reaches the foot of the screen', top: 100, height: 744, covered: 344},
  {place: 'has a footer below it', top: 100, height: 644, covered: 244},
  {place: 'ends above the keyboard', top: 100, height: 300, covered: 0},
  {place: 'is still sliding in', top: 900, height: 744, covered: 344},
  {place: 'stands in a sheet', top: 100, height: 744, isInSheet: true, covered: 0},
])('a view that $place gives up $covered to the keyboard', async ({covered, ...place}) => {
  const {result, report} = openKeyboard(place);
  await report('keyboardWillShow');
  expect(result.current.coveredHeight).toBe(covered);

  await report('keyboardWillHide');
  expect(result.current.coveredHeight).toBe(0);
});
