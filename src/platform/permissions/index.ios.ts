/*
 * Answers permission questions on iPhones through two tables of Expo functions with the same keys:
 * `checks` only reads the state, `requests` may show the system's dialog. Either way the raw
 * response goes through `toPermissionAnswer`, so callers get one of the shared words.
 */
import {getPermissionsAsync, requestPermissionsAsync} from 'expo-contacts';
import {getCameraPermissionsAsync, requestCameraPermissionsAsync} from 'expo-image-picker';
import {getForegroundPermissionsAsync, requestForegroundPermissionsAsync} from 'expo-location';
import {getTrackingPermissionsAsync, requestTrackingPermissionsAsync} from 'expo-tracking-transparency';
import {toPermissionAnswer} from './toPermissionAnswer';
import type {Permissions} from './types';

const checks = {
  camera: getCameraPermissionsAsync,
  contacts: getPermissionsAsync,
  position: getForegroundPermissionsAsync,
  tracking: getTrackingPermissionsAsync,
};

const requests = {
  camera: requestCameraPermissionsAsync,
  contacts: requestPermissionsAsync,
  position: requestForegroundPermissionsAsync,
  tracking: requestTrackingPermissionsAsync,
};

export const permissions: Permissions = {
  async check(name) {
    // Neither table has these two names, so they must leave before the lookup; this also narrows
    // `name` to the keys that exist.
    if (name === 'writeStorage' || name === 'bluetooth') return 'unavailable';
    return toPermissionAnswer(await checks[name]());
  },
  async request(name) {
    if (name === 'writeStorage' || name === 'bluetooth') return 'unavailable';
    return toPermissionAnswer(await requests[name]());
  },
};
