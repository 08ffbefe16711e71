import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {BackHandler, Platform} from 'react-native';

/**
 * Takes the hardware back button of Android while the screen has focus. The handler tells whether
 * that was all (true) or the screen closes as usual (false); without one the button does nothing.
 */
export function useBackPress(handler: () => boolean = () => true) {
  const isFocused = useIsFocused();
  const handlePress = useEffectEvent(handler);

  useEffect(() => {
    if (!isFocused || Platform.OS !== 'android') return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => handlePress());
    return () => subscription.remove();
  }, [isFocused]);
}
