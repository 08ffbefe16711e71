import {useRef} from 'react';
import type {NativeSyntheticEvent, View, ViewProps} from 'react-native';
import {elementOf} from '../layout/elementOf';

const STEPS: Record<string, 1 | -1 | undefined> = {
  ArrowLeft: -1,
  ArrowUp: -1,
  PageUp: -1,
  ArrowRight: 1,
  ArrowDown: 1,
  PageDown: 1,
};

/** For the days of one month: an arrow key that finds no further day turns to the next month and goes on there. */
export function useMonthKeys(turn: (step: 1 | -1) => void) {
  const daysRef = useRef<View>(null);

  const onKeyDown = (event: NativeSyntheticEvent<{key: string}>) => {
    const step = STEPS[event.nativeEvent.key];
    if (!step || event.isDefaultPrevented()) return;
    event.preventDefault();
    turn(step);
    requestAnimationFrame(() => {
      const grid = daysRef.current && elementOf(daysRef.current);
      const days = grid ? [...grid.querySelectorAll<HTMLElement>('[role=button]')] : [];
      days.at(step > 0 ? 0 : -1)?.focus();
    });
  };

  return {ref: daysRef, onKeyDown} as ViewProps;
}
