import type {RefObject} from 'react';
import type {View} from 'react-native';

/** Phones have no tab key. */
export function useFocusInside(_sheet: RefObject<View | null>) {}
