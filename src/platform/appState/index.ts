import {AppState as NativeAppState, type AppStateStatus} from 'react-native';
import {createListeners} from '../shared/createListeners';
import type {AppActivity, AppState} from './types';

const toActivity = (status: AppStateStatus): AppActivity =>
  status === 'active' || status === 'background' ? status : 'inactive';

const listeners = createListeners<AppActivity>();

// One for all, as each row of a list may listen.
NativeAppState.addEventListener('change', (status) => listeners.notify(toActivity(status)));

export const appState: AppState = {
  current: () => toActivity(NativeAppState.currentState),
  addListener: listeners.add,
};
