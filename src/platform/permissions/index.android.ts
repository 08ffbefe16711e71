import {PermissionsAndroid, Platform, type Permission, type PermissionStatus} from 'react-native';
import type {PermissionAnswer, PermissionName, Permissions} from './types';

const {CAMERA, READ_CONTACTS, ACCESS_COARSE_LOCATION, WRITE_EXTERNAL_STORAGE, BLUETOOTH_CONNECT} =
  PermissionsAndroid.PERMISSIONS;

const ANDROID_11 = 30;
const ANDROID_12 = 31;

/** A text is the permission to ask for, a word of the answers settles the matter. */
function getPermission(name: PermissionName): Permission | 'granted' | 'unavailable' {
  const version = Number(Platform.Version);
  switch (name) {
    case 'camera':
      return CAMERA;
    case 'contacts':
      return READ_CONTACTS;
    case 'position':
      return ACCESS_COARSE_LOCATION;
    case 'writeStorage':
      return version < ANDROID_11 ? WRITE_EXTERNAL_STORAGE : 'granted';
    case 'bluetooth':
      return version < ANDROID_12 ? 'granted' : BLUETOOTH_CONNECT;
    case 'tracking':
      return 'unavailable';
  }
}

const answers: Record<PermissionStatus, PermissionAnswer> = {
  granted: 'granted',
  denied: 'denied',
  never_ask_again: 'blocked',
};

// Android tells only in answer to a request that it won't ask the user again.
const blocked = new Set<PermissionName>();

export const permissions: Permissions = {
  async check(name) {
    const permission = getPermission(name);
    if (permission === 'granted' || permission === 'unavailable') return permission;
    if (await PermissionsAndroid.check(permission)) return 'granted';
    return blocked.has(name) ? 'blocked' : 'denied';
  },
  async request(name, explanation) {
    const permission = getPermission(name);
    if (permission === 'granted' || permission === 'unavailable') return permission;
    const answer = answers[await PermissionsAndroid.request(permission, explanation)];
    if (answer === 'blocked') blocked.add(name);
    return answer;
  },
};
