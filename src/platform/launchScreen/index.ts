import {hide, preventAutoHideAsync, setOptions} from 'expo-splash-screen';
import {createHandOver} from './createHandOver';
import type {LaunchScreen} from './types';

export const launchScreen: LaunchScreen = {
  keep() {
    setOptions({fade: true});
    preventAutoHideAsync().catch(() => {});
  },
  hide,
  useHandOver: createHandOver(hide),
};
