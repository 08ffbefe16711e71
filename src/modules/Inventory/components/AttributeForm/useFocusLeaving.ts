import {useEffect, useEffectEvent, type RefObject} from 'react';
import {Keyboard, type View} from 'react-native';

/** Tells when the user is done with a field and what belongs to it. The field takes the props that it gives. */
export function useFocusLeaving(_container: RefObject<View | null>, onLeave: () => void) {
  const leave = useEffectEvent(onLeave);
  useEffect(() => {
    // On Android the field keeps the focus when the keyboard is closed.
    const listener = Keyboard.addListener('keyboardDidHide', () => leave());
    return () => listener.remove();
  }, []);

  // Here only fields take the focus, so that a press beside one leaves it there.
  return {onBlur: onLeave};
}
