import Constants from 'expo-constants';
import {isEmbeddedLaunch, isEnabled, reloadAsync, updateId} from 'expo-updates';
import {createElement, useEffect} from 'react';
import {followUpdates} from './followUpdates';
import type {Updates} from './types';

// A downloaded script can do all that the app can, so only signed ones may run.
const areSigned = isEnabled && Boolean(Constants.expoConfig?.updates?.codeSigningCertificate);

export const updates: Updates = {
  getRunningUpdate: async () => (areSigned && !isEmbeddedLaunch && updateId ? {label: updateId} : null),
  // The app carries all its scripts.
  canStillArrive: async () => false,
  restart: () => reloadAsync(),
  wrapRoot:
    ({minimumBackgroundSeconds}) =>
    (Root) => {
      if (!areSigned) return Root;
      return function UpdatedRoot(props) {
        useEffect(() => followUpdates(minimumBackgroundSeconds), []);
        return createElement(Root, props);
      };
    },
};
