import {createNavigationContainerRef} from '@react-navigation/native';
import type {Screens} from './ScreenProps';

export const navigationRef = createNavigationContainerRef<Screens>();

/** True once the container can take links. */
export const isNavigationReadyRef = {current: false};
