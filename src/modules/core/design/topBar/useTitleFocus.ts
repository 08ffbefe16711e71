import {useNavigation, type ParamListBase} from '@react-navigation/native';
import type {StackNavigationProp} from '@react-navigation/stack';
import {useEffect, useRef} from 'react';
import {AccessibilityInfo, Platform, TextInput, type Text} from 'react-native';

/** Leads the screen reader of a phone to the title of a page that has opened, unless a field has taken the focus. */
export function useTitleFocus() {
  const title = useRef<Text>(null);
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();

  useEffect(() => {
    if (Platform.OS === 'web') return;
    return navigation.addListener('transitionEnd', ({data}) => {
      // Tabs have the event too, without its data; there the reader stays on what was pressed.
      const hasOpened = (data as typeof data | undefined)?.closing === false;
      if (!hasOpened || !title.current || TextInput.State.currentlyFocusedInput()) return;
      AccessibilityInfo.sendAccessibilityEvent(title.current, 'focus');
    });
  }, [navigation]);

  return title;
}
