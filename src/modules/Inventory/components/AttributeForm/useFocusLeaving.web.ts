import {elementOf} from 'native-ui-kit/layout/elementOf';
import {useEffect, useEffectEvent, type RefObject} from 'react';
import type {View} from 'react-native';

/** The same for browsers, where the focus can go on from the field to the buttons around it. */
export function useFocusLeaving(container: RefObject<View | null>, onLeave: () => void): {onBlur?: () => void} {
  const leave = useEffectEvent(onLeave);
  useEffect(() => {
    const element = elementOf(container.current);
    const check = ({relatedTarget}: FocusEvent) => {
      if (!element.contains(relatedTarget as Node | null)) leave();
    };
    element.addEventListener('focusout', check);
    return () => element.removeEventListener('focusout', check);
  }, [container]);

  return {};
}
