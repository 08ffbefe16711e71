import {isEmbeddedLaunch, isEnabled, reloadAsync, updateId} from 'expo-updates';
import {createElement, useEffect} from 'react';
import {followUpdates} from './followUpdates';
import type {Updates} from './types';

export const updates: Updates = {
  getRunningUpdate: async () => (isEnabled && !isEmbeddedLaunch && updateId ? {label: updateId} : null),
  // The app carries all its scripts.
  canStillArrive: async () => false,
  restart: () => reloadAsync(),
  wrapRoot:
    ({minimumBackgroundSeconds}) =>
    (Root) => {
      if (!isEnabled) return Root;
      return function UpdatedRoot(props) {
        useEffect(() => followUpdates(minimumBackgroundSeconds), []);
        return createElement(Root, props);
      };
    },
};
