import type {DimensionValue, ViewStyle} from 'react-native';
import {useIsKeyboardShown} from '@/modules/core/design/keyboard/useIsKeyboardShown';

/** Makes a sheet this high while the keyboard is up, so that the field being filled in stays in view. */
export function useSetModalHeight(height: DimensionValue): ViewStyle {
  const isKeyboardShown = useIsKeyboardShown();
  return isKeyboardShown ? {height, justifyContent: 'flex-start'} : {};
}
