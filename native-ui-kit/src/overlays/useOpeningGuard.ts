import {useLayoutEffect} from 'react';
import {guardLastPress, guardSecondHalf} from './guardLastPress';

/** For what lies over a page while it is open: the second half of a double press neither closes nor passes it. */
export function useOpeningGuard(isOpen = true) {
  useLayoutEffect(() => {
    if (!isOpen) return;
    guardLastPress();
    return guardSecondHalf;
  }, [isOpen]);
}
