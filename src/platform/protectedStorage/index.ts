/*
 * Keeps named strings in Expo's SecureStore, with each method handing over to its counterpart.
 */
import {deleteItemAsync, getItemAsync, setItemAsync} from 'expo-secure-store';
import type {ProtectedStorage} from './types';

export const protectedStorage: ProtectedStorage = {
  get: (name) => getItemAsync(name),
  set: (name, value) => setItemAsync(name, value),
  remove: (name) => deleteItemAsync(name),
};
