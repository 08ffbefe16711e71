import {useRef} from 'react';
import type {View} from 'react-native';

/** On phones the system itself keeps its reader in a sheet and its back button closes it. */
export function useSheetFocus(_onClose?: () => void) {
  return useRef<View>(null);
}
