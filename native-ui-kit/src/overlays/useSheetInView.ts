import type {RefObject} from 'react';
import type {View} from 'react-native';

/** On phones the app is as high as the window. */
export function useSheetInView(_sheet: RefObject<View | null>) {}
