import {useEffect, useRef} from 'react';
import type {KeyPress} from './KeyPress';
import {DOUBLE_PRESS_MS} from '../overlays/secondPress';

/** Enter both opens and closes the calculator. Held or pressed twice, it does so once. */
export function useSingleEnter(isOpen: boolean) {
  const turnedAt = useRef(0);

  // At each change, but not at the start.
  useEffect(
    () => () => {
      turnedAt.current = Date.now();
    },
    [isOpen],
  );

  return (event: KeyPress) => {
    const {key, repeat} = event.nativeEvent;
    if (key !== 'Enter') turnedAt.current = 0;
    else if (repeat || Date.now() - turnedAt.current < DOUBLE_PRESS_MS) {
      event.preventDefault();
      event.stopPropagation();
    }
  };
}
