import {useRef} from 'react';
import type {View} from 'react-native';

/** Phones have no keyboard focus to hold. */
export const useHeldFocus = (_shownControl: string) => useRef<View>(null);
