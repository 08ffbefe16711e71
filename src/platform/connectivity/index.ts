import {addEventListener, fetch} from '@react-native-community/netinfo';
import type {Connectivity} from './types';

let isConnected = true;
addEventListener((state) => {
  isConnected = state.isConnected ?? true;
});

export const connectivity: Connectivity = {
  isConnected: () => isConnected,
  fetch: async () => (await fetch()).isConnected ?? true,
  addListener: (listener) =>
    addEventListener((state) => {
      if (state.isConnected !== null) listener(state.isConnected);
    }),
};
