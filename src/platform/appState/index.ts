import {AppState as NativeAppState, type AppStateStatus} from 'react-native';
import type {AppActivity, AppState} from './types';

const toActivity = (status: AppStateStatus): AppActivity =>
  status === 'active' || status === 'background' ? status : 'inactive';

export const appState: AppState = {
  current: () => toActivity(NativeAppState.currentState),
  addListener(listener) {
    const subscription = NativeAppState.addEventListener('change', (status) => listener(toActivity(status)));
    return () => subscription.remove();
  },
};
