import {device} from '@/platform/device';

/** What `useOSPlatform` tells, for values that are made once. */
export const isIOS = device.platformName === 'ios';
export const isAndroid = device.platformName === 'android';
