import {NavigationContext} from '@react-navigation/native';
import {elementOf} from 'native-ui-kit/layout/elementOf';
import {useContext, useEffect, type RefObject} from 'react';
import type {View} from 'react-native';

const CONTROLS = 'a[href], button, input, textarea, [tabindex="0"]';

/** Lets the tab key go round in a sheet that is a page of the stack: the page below it is still there. */
export function useFocusInside(sheetRef: RefObject<View | null>) {
  const navigation = useContext(NavigationContext);

  useEffect(() => {
    const sheet = elementOf(sheetRef.current);

    const bringBack = ({target, relatedTarget}: FocusEvent) => {
      const isElsewhere = !sheet.contains(target as Element) && !(target as Element).closest('[role=dialog]');
      if (!isElsewhere || !navigation?.isFocused()) return;
      const controls = sheet.querySelectorAll<HTMLElement>(CONTROLS);
      const wentBack = relatedTarget === controls[0];
      controls[wentBack ? controls.length - 1 : 0]?.focus();
    };
    document.addEventListener('focusin', bringBack);
    return () => document.removeEventListener('focusin', bringBack);
  }, [navigation, sheetRef]);
}
