import {useEffect, useState} from 'react';
import {Keyboard, type DimensionValue, type ViewStyle} from 'react-native';

/** Makes a sheet this high while the keyboard is up, so that the field being filled in stays in view. */
export function useSetModalHeight(height: DimensionValue): ViewStyle {
  const [isTyping, setIsTyping] = useState(false);

  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setIsTyping(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsTyping(false)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);

  return isTyping ? {height, justifyContent: 'flex-start'} : {};
}
