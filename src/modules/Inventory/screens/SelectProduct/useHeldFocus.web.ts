import {elementOf} from 'native-ui-kit/layout/elementOf';
import {useEffect, useRef} from 'react';
import type {View} from 'react-native';

/** Hands the focus on when the control that had it gives way to another one in the same frame. */
export function useHeldFocus(shownControl: string) {
  const frameRef = useRef<View>(null);
  const holder = useRef<Element>(null);

  useEffect(() => {
    const frame = elementOf(frameRef.current);
    const isLost = holder.current?.isConnected === false && document.activeElement === document.body;
    if (isLost) [...frame.querySelectorAll('button')].at(-1)?.focus();

    const remember = () => (holder.current = document.activeElement);
    frame.addEventListener('focusin', remember);
    return () => frame.removeEventListener('focusin', remember);
  }, [shownControl]);

  return frameRef;
}
