import {createNavigationContainerRef} from '@react-navigation/native';
import type {RootParamList} from './RootParamList';

export const navigationRef = createNavigationContainerRef<RootParamList>();

/** True once the container can take links. */
export const isNavigationReadyRef = {current: false};
