import {CommonActions} from '@react-navigation/native';
import type {AppNavigation} from '@/modules/core/navigation/ScreenProps';
import {findPreviousRoute} from './findPreviousRoute';

/** Goes back to the screen below, with something for it. Its other params stay. */
export function returnToPrevious(navigation: Pick<AppNavigation, 'getState' | 'dispatch'>, params: object) {
  const previous = findPreviousRoute(navigation.getState());
  if (previous) navigation.dispatch(CommonActions.navigate(previous.name, params, {merge: true, pop: true}));
}
