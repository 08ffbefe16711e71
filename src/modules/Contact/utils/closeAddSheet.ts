import {CommonActions} from '@react-navigation/native';
import type {AppNavigation} from '@/modules/core/navigation/ScreenProps';

/** Takes the sheet that led to the open screen away from below it, so that the way back skips it. */
export function closeAddSheet(navigation: Pick<AppNavigation, 'getState' | 'dispatch'>) {
  const state = navigation.getState();
  const routes = state.routes.filter(({name}) => name !== 'AddContactBottomSheetV2');
  if (routes.length === state.routes.length) return;
  navigation.dispatch(CommonActions.reset({...state, routes, index: routes.length - 1}));
}
